import { pick, uniform } from '../../core/chance';
import { sameId } from '../../core/ids';
import { count, orZero, within } from '../../core/numbers';
import type { Distribution, FilmProduction } from '../../core/record/film';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { FILM_BUZZ } from '../../music/release/release-date';
import { CIN_REVIEW_LINES } from './reviews.data';
import { CIN_ROLES } from './roles.data';

/** What a film earns with this way of release, compared to others. */
const RELEASES: Readonly<Record<Distribution, number>> = { theatrical: 1.18, hybrid: 0.95, streaming: 0.42 };

/** Cheaper films count as if they had cost this. */
const LEAST_BUDGET = 1_000_000;
/** What an acting job counts for its production, whose quality the player doesn't know. */
const USUAL_QUALITY = 65;

export const roleOf = ({ roleType }: Pick<FilmProduction, 'roleType'>) =>
  CIN_ROLES[roleType] ?? CIN_ROLES.supporting;

export function soundtrackOf({ soundtrackSongId, soundtrack }: FilmProduction): Song | undefined {
  const id = soundtrackSongId || soundtrack?.[0];
  return id ? state.songs.find((song) => sameId(song.id, id)) : undefined;
}

const impactOf = (song: Song | undefined): number =>
  song ? within(4, Math.round(song.quality * 0.12 + Math.log10(count(song.streams) + 10) * 4), 22) : 0;

/** How many people have heard of the film, from 10 to 100. */
const awarenessOf = (marketing: number, impact: number): number =>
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
  const gross = RELEASES[shoot.distribution] ?? RELEASES.streaming;

  const performance = score(state.actingSkill * 0.72 + script * 0.12 + director * 0.16 + uniform(-6, 6));
  const produced = shoot.productionQuality ?? USUAL_QUALITY;
  const quality = score(script * 0.28 + director * 0.22 + produced * 0.3 + performance * 0.2);
  const impact = impactOf(soundtrackOf(shoot));
  const awareness = awarenessOf(marketing, impact);
  const budget = Math.max(LEAST_BUDGET, count(shoot.budget));
  const appeal = (0.18 + quality / 62 + awareness / 90) * (0.72 + uniform(0, 0.65));
  const worldwide = Math.max(250_000, Math.round(budget * appeal * gross));
  const domestic = Math.round(worldwide * (0.36 + uniform(0, 0.13)));
  const critics = score(quality + uniform(-6, 7));
  const audience = score(quality * 0.7 + awareness * 0.3 + uniform(-7, 8));

  const backendPay = Math.max(0, Math.round(((worldwide - budget) * backend) / 100));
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
    pay: isOwnProduction ? worldwide : Math.round(((shoot.salary + backendPay) * (100 - agentKeeps)) / 100),
    buzz: within(4, Math.round(Math.log10(worldwide) * 24 + audience * 0.45 - 130), FILM_BUZZ),
    fans: within(100, Math.round(Math.sqrt(worldwide) * 42 * roleOf(shoot).weight), 2_000_000),
  };
}

const score = (points: number): number => within(1, Math.round(points), 100);

/** What the press writes about a film with this score. */
export const reviewFor = (score: number): string =>
  pick(CIN_REVIEW_LINES[score >= 78 ? 'high' : score >= 58 ? 'mid' : 'low'])!;
