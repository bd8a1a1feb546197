import { count, within } from '../../core/numbers';
import { wasInTop } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { lettersOf } from '../../data/genres';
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
  const charted = state.songs.filter((song) => isReleased(song) && wasInTop(40, song)).length;
  const labelT = state.label.signed ? state.label.tier || 1 : 0;
  const lvl = getLevelCeilings().level;
  const score =
    ((Math.log10(fans + 10) - 1) / 7) * 45 +
    ((Math.log10(buzz + 10) - 1) / 4) * 20 +
    Math.min(15, charted * 1.5) +
    labelT * 2.5 +
    (lvl / 15) * 10;
  return { fans, buzz, charted, labelT, lvl, score: Math.min(105, score) };
}

/** The chance in percent that the festival would book the player now. */
export function fesOdds(festival: Festival): number {
  const bar = festival.prestige * 1.264 - 46.1;
  const leaning =
    standingWith(festival.id) * 4 + (suits(festival) ? 10 : 0) + (takesEverything(festival) ? 6 : 0);
  return within(3, Math.round(50 + (fesPull().score - bar) * 1.667 + leaning), 92);
}

/** The festival's genre matches the player's. */
function suits({ genre }: Festival): boolean {
  const mine = lettersOf(state.genre);
  return lettersOf(genre).includes(mine) || mine.includes(lettersOf(genre.split(' ')[0]!));
}

const takesEverything = ({ genre }: Festival): boolean => genre === 'Multi-Genre' || genre === 'Discovery';

/** The place on the bill for an act with this score. */
export function slotFor({ prestige }: Festival, pull: number): FestivalSlot {
  if (pull >= 80 + (prestige - 70) * 0.35) return 'Headline';
  return pull >= 58 + (prestige - 70) * 0.3 ? 'Main Stage' : 'Undercard';
}
