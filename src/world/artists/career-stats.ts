import { handleOf } from '../../common/accounts';
import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import { state } from '../../core/state';
import { names } from '../../data/names';
import { untilChange } from '../../shell/until-change';
import { npcDraw, npcHandleHash } from './artist-name';
import { streamsOfSingles } from './discography';
import { fortuneOf } from './fortune';
import { FAKE_ARTISTS, firstNameOf } from './pool';
import { NPC_VERIFIED_TIER1 } from './profile.data';
import { npcReachTier, type Range } from './reach-tier';

/**
 * The career of an invented artist in figures. What they had before the player's career began is worked out from their
 * first name and their music, and what they have achieved since is added. No figure is lower than another app shows.
 */
export interface NpcGameStats {
  name: string;
  handle: string;
  isTier1: boolean;
  isVerified: boolean;
  catalogStreams: number;
  bestSingleStreams: number;
  peakWeeklyStreams: number;
  weeksAtNo1: number;
  no1Singles: number;
  consecutiveNo1: number;
  fans: number;
  weeksTo1MFans: number;
  chirpFollowers: number;
  /** Dollars. So are the revenues. */
  netWorth: number;
  tourRevenue: number;
  tourShows: number;
  soldOutShows: number;
  awardsWon: number;
  collabs: number;
  merchRevenue: number;
  topPostLikes: number;
  /** How many weeks the fastest song needed. Null for artists with few songs. */
  fastestTo100M: number | null;
  hasBig100M: boolean;
}

/** The awards that artists have won in the seasons that are still stored. */
const awardsWonSince = untilChange((): ReadonlyMap<string, number> => {
  const won = new Map<string, number>();
  for (const season of Object.values(state.awardSeason)) {
    for (const { artist, winner } of Object.values(season ?? {}).flat()) {
      if (winner) won.set(artist, (won.get(artist) ?? 0) + 1);
    }
  }
  return won;
});

const total = (figures: readonly number[]): number => figures.reduce((sum, figure) => sum + figure, 0);

export function getNPCGameStats(name: string): NpcGameStats {
  const handle = handleOf(name);
  const firstHandle = handleOf(firstNameOf(name));
  const seed = npcHandleHash(firstHandle);
  // Divided by the highest possible number, so that the result can reach exactly 1.
  const share = (index: number): number => npcDraw(seed, index) / 2_147_483_647;
  const between = (index: number, [low, high]: Range): number =>
    Math.floor(share(index) * (high - low + 1)) + low;

  const isTier1 = NPC_VERIFIED_TIER1.has(firstHandle) || npcReachTier(name) === 'superstar';
  const isVerified = isTier1 || share(0) < 0.35;
  /** A figure within a range. Artists at the top, other verified ones and all others have different ranges. */
  const figure = (index: number, top: Range, verified: Range, rest: Range): number =>
    between(index, isTier1 ? top : isVerified ? verified : rest);

  const today = CHART_DATA.artists.find((artist) => artist.name === name);
  const { achieved } = today ?? {};
  const { old, charted } = streamsOfSingles(name);
  const drawnStreams = figure(1, [15e9, 90e9], [500e6, 15e9], [10e6, 500e6]);
  const catalogStreams =
    Math.max(drawnStreams, total(old)) + Math.max(count(achieved?.streams), total(charted));
  const bestSingleStreams = Math.max(count(achieved?.bestSong), ...old, ...charted);
  const fans = today ? count(today.totalFans) : figure(6, [50e6, 900e6], [1e6, 50e6], [50_000, 1e6]);
  const tourShows = figure(10, [50, 200], [10, 60], [1, 20]);
  const tourRevenue = tourShows * figure(11, [500_000, 5e6], [50_000, 500_000], [5_000, 50_000]);
  const hasBig100M = catalogStreams > 2e9;

  return {
    name,
    handle,
    isTier1,
    isVerified,
    catalogStreams,
    bestSingleStreams,
    peakWeeklyStreams: Math.max(
      Math.floor(bestSingleStreams * (0.08 + 0.12 * share(3))),
      count(achieved?.bestWeek),
      count(today?.weeklyStreams),
    ),
    weeksAtNo1: figure(4, [8, 95], [1, 20], [0, 5]) + count(achieved?.weeksAtNo1),
    no1Singles: figure(5, [3, 32], [1, 8], [0, 2]),
    consecutiveNo1: isVerified ? figure(17, [3, 22], [1, 8], [0, 0]) : 0,
    fans,
    weeksTo1MFans: figure(7, [4, 20], [12, 60], [40, 200]),
    chirpFollowers: Math.floor(fans * (0.4 + 0.6 * share(8))),
    netWorth: fortuneOf(name),
    tourRevenue,
    tourShows,
    soldOutShows: figure(18, [40, 180], [5, 50], [0, 10]),
    awardsWon:
      figure(12, [5, 40], [1, 10], [0, 3]) + count(achieved?.awards) + (awardsWonSince().get(name) ?? 0),
    collabs: figure(13, [20, 80], [5, 30], [1, 10]),
    merchRevenue: Math.floor(tourRevenue * (0.15 + 0.3 * share(14))),
    topPostLikes: figure(16, [500_000, 8e6], [10_000, 500_000], [1_000, 50_000]),
    fastestTo100M: hasBig100M ? between(15, [2, 12]) : null,
    hasBig100M,
  };
}

export interface NpcBoardEntry {
  name: string;
  score: number;
  label: string;
  isPlayer: false;
}

const NOBODY_ELSE = names`Elliot Marchetti, Scarlet Ardane, Grand Marshal Tee, Femzo, Don Malecon`;

/** The best invented artists by one figure. Those with a value of 0 are left out. */
export function buildNPCBoard(
  figure: keyof NpcGameStats,
  count = 10,
  lowerIsBetter = false,
  label?: (stats: NpcGameStats) => string,
  accepts?: (stats: NpcGameStats) => boolean,
): NpcBoardEntry[] {
  const everybody = new Set(FAKE_ARTISTS.length > 0 ? FAKE_ARTISTS : NOBODY_ELSE);
  const board: NpcBoardEntry[] = [];
  for (const name of everybody) {
    const stats = getNPCGameStats(name);
    const score = Number(stats[figure]);
    if (score > 0 && (accepts?.(stats) ?? true)) {
      board.push({ name, score, label: label?.(stats) ?? '', isPlayer: false });
    }
  }
  const direction = lowerIsBetter ? 1 : -1;
  return board.sort((one, other) => direction * (one.score - other.score)).slice(0, count || 10);
}
