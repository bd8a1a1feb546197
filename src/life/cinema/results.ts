import { uniform } from '../../core/chance';
import { sameId } from '../../core/ids';
import { count, orZero, within } from '../../core/numbers';
import type { Distribution, Film, FilmProduction } from '../../core/record/film';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { FILM_BUZZ } from '../../music/release/release-date';
import { CIN_ROLES } from './roles.data';

/** What a film earns with this way of release, compared to others, and how much of it reaches its maker. */
const RELEASES: Readonly<Record<Distribution, { gross: number; makerGets: number }>> = {
  theatrical: { gross: 1.18, makerGets: 0.36 },
  hybrid: { gross: 0.95, makerGets: 0.45 },
  streaming: { gross: 0.42, makerGets: 1 },
};

/** The player's own series shoots half as long again as a film, so it has to earn more. */
const OWN_SERIES = 1.04;

/** No film is made for less. If the player has less, a backer pays the rest. */
export const FULL_BUDGET = 1_000_000;
/** What an acting job counts for its production, whose quality the player doesn't know. */
const USUAL_QUALITY = 65;
/** The most new fans for a film with a long shoot, as a part of those that the player has. */
const MOST_FANS = 0.1;
const LONG_SHOOT = 9;
const FEWEST_FANS = 100;

export const roleOf = ({ roleType }: Pick<FilmProduction, 'roleType'>) =>
  CIN_ROLES[roleType] ?? CIN_ROLES.supporting;

export const soundtrackOf = ({ soundtrackSongId: id }: Pick<FilmProduction, 'soundtrackSongId'>) =>
  id ? state.songs.find((song) => sameId(song.id, id)) : undefined;

const impactOf = (song: Song | undefined): number =>
  song ? within(4, Math.round(song.quality * 0.12 + Math.log10(count(song.streams) + 10) * 4), 22) : 0;

/** How many people have heard of the film, from 10 to 100. */
export const awarenessOf = (marketing: number, impact = 0): number =>
  within(
    10,
    Math.log10(count(state.fans) + 10) * 8 +
      Math.log10(count(state.buzz) + 10) * 7 +
      Math.log10(marketing + 10) * 4 +
      impact,
    100,
  );

/** What the film becomes if it comes out now. This changes nothing yet. */
export function resultsOf(shoot: FilmProduction) {
  const { scriptQuality: script, directorQuality: director, backend, isOwnProduction } = shoot;
  const marketing = count(shoot.marketingBudget);
  const { gross, makerGets } = RELEASES[shoot.distribution] ?? RELEASES.streaming;

  const performance = score(state.actingSkill * 0.72 + script * 0.12 + director * 0.16 + uniform(-6, 6));
  const produced = shoot.productionQuality ?? USUAL_QUALITY;
  const quality = score(script * 0.28 + director * 0.22 + produced * 0.3 + performance * 0.2);
  const impact = impactOf(soundtrackOf(shoot));
  const awareness = awarenessOf(marketing, impact);
  const budget = Math.max(FULL_BUDGET, count(shoot.budget));
  const appeal = (0.18 + quality / 62 + awareness / 90) * (0.72 + uniform(0, 0.65));
  const byTheWeek = isOwnProduction && shoot.type === 'Series' ? OWN_SERIES : 1;
  const worldwide = Math.max(250_000, Math.round(budget * appeal * gross * byTheWeek));
  const domestic = Math.round(worldwide * (0.36 + uniform(0, 0.13)));
  const critics = score(quality + uniform(-6, 7));
  const audience = score(quality * 0.7 + awareness * 0.3 + uniform(-7, 8));

  const backendPay = isOwnProduction ? 0 : Math.max(0, Math.round(((worldwide - budget) * backend) / 100));
  const seen = Math.sqrt(worldwide) * 42 * roleOf(shoot).weight;
  const most = count(state.fans) * MOST_FANS * Math.min(1, shoot.weeks / LONG_SHOOT);
  const agentKeeps = within(0, orZero(state.agent?.cut), 50);
  return {
    performance,
    quality,
    impact,
    awareness,
    budget,
    worldwide,
    domestic,
    critics,
    audience,
    backendPay,
    pay: Math.round(
      isOwnProduction
        ? (worldwide * makerGets * backend) / 100
        : ((shoot.salary + backendPay) * (100 - agentKeeps)) / 100,
    ),
    buzz: within(4, Math.round(Math.log10(worldwide) * 24 + audience * 0.45 - 130), FILM_BUZZ),
    fans: Math.round(Math.max(FEWEST_FANS, Math.min(seen, 2_000_000, most))),
  };
}

/** What the player has won or lost with a film of their own: their payout without the money that they put in. */
export const leftForMaker = ({ playerPay, budget, backendPercent, marketingBudget }: Film): number =>
  playerPay - Math.round((budget * backendPercent) / 100) - count(marketingBudget);

const score = (points: number): number => within(1, Math.round(points), 100);
