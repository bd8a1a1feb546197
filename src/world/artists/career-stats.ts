import { handleOf } from '../../common/accounts';
import { names } from '../../data/names';
import { npcDraw, npcHandleHash } from './artist-name';
import { FAKE_ARTISTS } from './pool';
import { NPC_VERIFIED_TIER1 } from './profile.data';
import type { Range } from './reach-tier';

/** The career of an invented artist in figures. All are worked out from the name, so every career has the same ones. */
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

export function getNPCGameStats(name: string): NpcGameStats {
  const handle = handleOf(name);
  const seed = npcHandleHash(handle);
  // Divided by the highest possible number, so that the result can reach exactly 1.
  const share = (index: number): number => npcDraw(seed, index) / 2_147_483_647;
  const between = (index: number, [low, high]: Range): number =>
    Math.floor(share(index) * (high - low + 1)) + low;

  const isTier1 = NPC_VERIFIED_TIER1.has(handle);
  const isVerified = isTier1 || share(0) < 0.35;
  /** A figure within a range. The most successful artists, other verified ones and all others have different ranges. */
  const figure = (index: number, top: Range, verified: Range, rest: Range): number =>
    between(index, isTier1 ? top : isVerified ? verified : rest);

  const catalogStreams = figure(1, [15e9, 90e9], [500e6, 15e9], [10e6, 500e6]);
  const bestSingleStreams = Math.floor(catalogStreams * (0.04 + 0.12 * share(2)));
  const fans = figure(6, [50e6, 900e6], [1e6, 50e6], [50_000, 1e6]);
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
    peakWeeklyStreams: Math.floor(bestSingleStreams * (0.08 + 0.12 * share(3))),
    weeksAtNo1: figure(4, [8, 95], [1, 20], [0, 5]),
    no1Singles: figure(5, [3, 32], [1, 8], [0, 2]),
    consecutiveNo1: isVerified ? figure(17, [3, 22], [1, 8], [0, 0]) : 0,
    fans,
    weeksTo1MFans: figure(7, [4, 20], [12, 60], [40, 200]),
    chirpFollowers: Math.floor(fans * (0.4 + 0.6 * share(8))),
    netWorth: figure(9, [100e6, 3e9], [5e6, 100e6], [100_000, 5e6]),
    tourRevenue,
    tourShows,
    soldOutShows: figure(18, [40, 180], [5, 50], [0, 10]),
    awardsWon: figure(12, [5, 40], [1, 10], [0, 3]),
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
