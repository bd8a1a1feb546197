import { count, within } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import type { Festival } from './catalogue.data';
import { type FestivalSlot, standingWith } from './record';

/** How attractive the player is for festivals. */
export interface FestivalPull {
  fans: number;
  buzz: number;
  /** The number of songs that reached the top 40. */
  charted: number;
  /** The size of the player's label, or 0. */
  labelT: number;
  lvl: number;
  /** The total, from 0 to 105. */
  score: number;
}

export function fesPull(): FestivalPull {
  const [fans, buzz] = [count(state.fans), count(state.buzz)];
  const charted = state.songs.filter(
    (song) => isReleased(song) && song.peakRank && song.peakRank <= 40,
  ).length;
  const labelT = state.label.signed ? state.label.tier || 1 : 0;
  const draw = { fans, buzz, charted, labelT, lvl: getLevelCeilings().level };
  return { ...draw, score: scoreOf(draw) };
}

export type Draw = Omit<FestivalPull, 'score'>;

/** The points for each part. Only fans can bring more than this. */
export const PULL_POINTS = { fans: 45, buzz: 20, charted: 15, labelT: 12.5, lvl: 10 } as const;

export const pullPoints = ({ fans, buzz, charted, labelT, lvl }: Draw): Record<keyof Draw, number> => ({
  fans: ((Math.log10(fans + 10) - 1) / 7) * PULL_POINTS.fans,
  buzz: ((Math.log10(buzz + 10) - 1) / 4) * PULL_POINTS.buzz,
  charted: Math.min(PULL_POINTS.charted, charted * 1.5),
  labelT: labelT * 2.5,
  lvl: (lvl / 15) * PULL_POINTS.lvl,
});

export const scoreOf = (draw: Draw): number =>
  Math.min(
    105,
    Object.values(pullPoints(draw)).reduce((sum, points) => sum + points, 0),
  );

/** The chance in percent that the festival would book the player now. */
export const fesOdds = (festival: Festival): number =>
  within(3, Math.round(50 + (fesPull().score - barOf(festival)) * PERCENT_A_POINT + leaningOf(festival)), 92);

const PERCENT_A_POINT = 1.667;
const barOf = ({ prestige }: Festival): number => prestige * 1.264 - 46.1;

/** The score that gives the player a chance of 50%. */
export const evenPull = (festival: Festival): number =>
  barOf(festival) - leaningOf(festival) / PERCENT_A_POINT;

/** The bonus or penalty in percent that doesn't depend on the score. */
const leaningOf = (festival: Festival): number =>
  standingWith(festival.id) * 4 + (suits(festival) ? 10 : 0) + (takesEverything(festival) ? 6 : 0);

/** The festival's genre matches the player's. */
export function suits({ genre }: Festival): boolean {
  const [mine, theirs] = [state.genre.toLowerCase(), genre.toLowerCase()];
  return theirs.includes(mine) || mine.includes(theirs.split(' ')[0]!);
}

const takesEverything = ({ genre }: Festival): boolean => genre === 'Multi-Genre' || genre === 'Discovery';

/** The place on the poster for an act with this score. */
export const slotFor = (festival: Festival, pull: number): FestivalSlot =>
  slotsOf(festival).findLast(({ from }) => pull >= from)!.slot;

/** The next better place, and the score it needs. */
export const slotAbove = (festival: Festival, pull: number): Slot | undefined =>
  slotsOf(festival).find(({ from }) => pull < from);

interface Slot {
  slot: FestivalSlot;
  from: number;
}

const slotsOf = ({ prestige }: Festival): Slot[] => [
  { slot: 'Undercard', from: Number.NEGATIVE_INFINITY },
  { slot: 'Main Stage', from: 58 + (prestige - 70) * 0.3 },
  { slot: 'Headline', from: 80 + (prestige - 70) * 0.35 },
];
