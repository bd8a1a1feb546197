/*
 * Defines the lifetime figures once and serves them in two ways: as facts about one artist, and as
 * a ranking of many artists by one figure. Both read the same table, so a figure added there
 * appears in `CAREER_BOARDS` and in `careerOf` without further changes. The stats themselves come
 * from the world's career data.
 */
import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { buildNPCBoard, getNPCGameStats, type NpcGameStats } from '../../world/artists/career-stats';

interface CareerFigure {
  /** The name of the figure on an artist's page. */
  name: string;
  /** The title of the ranking. */
  board: string;
  inWords: (figure: number) => string;
  /**
   * Marks figures where less is better, such as the weeks needed to reach a goal.
   */
  isBetterLow?: true;
  /** Whether an artist has this figure at all. Without it, everybody has. */
  has?: (stats: NpcGameStats) => boolean;
}

const inWeeks = (count: number): string => `${formatNumber(count)} ${count === 1 ? 'week' : 'weeks'}`;

/** Lifetime figures of artists whose careers began long before the player's. */
const FIGURES = {
  catalogStreams: { name: 'Streams of all songs', board: 'Most streamed', inWords: formatCompact },
  bestSingleStreams: { name: 'Biggest single', board: 'Biggest single', inWords: formatCompact },
  peakWeeklyStreams: { name: 'Best week', board: 'Best week', inWords: formatCompact },
  weeksAtNo1: { name: 'At No. 1', board: 'Longest at No. 1', inWords: inWeeks },
  fastestTo100M: {
    name: 'Fastest to 100M streams',
    board: 'Fastest to 100M',
    inWords: inWeeks,
    isBetterLow: true,
  },
  weeksTo1MFans: {
    name: 'To the first million fans',
    board: 'First million fans',
    inWords: inWeeks,
    isBetterLow: true,
    // Below a million fans the goal isn't reached, so with 900,000 fans the figure is left out
    // even if the stats hold a number.
    has: ({ fans }) => fans >= 1_000_000,
  },
  awardsWon: { name: 'Awards won', board: 'Awards', inWords: formatNumber },
  collabs: { name: 'Collaborations', board: 'Collaborations', inWords: formatNumber },
  tourShows: { name: 'Shows played', board: 'Shows', inWords: formatNumber },
  tourRevenue: { name: 'Earned on tour', board: 'Touring', inWords: formatMoney },
  merchRevenue: { name: 'Earned from merch', board: 'Merch', inWords: formatMoney },
  netWorth: { name: 'Net Worth', board: 'Net Worth', inWords: formatMoney },
  topPostLikes: { name: 'Likes on the best post', board: 'Best post', inWords: formatCompact },
} satisfies Partial<Record<keyof NpcGameStats, CareerFigure>>;

/**
 * `satisfies` keeps the exact keys of the table, so this type allows just the figures listed
 * there, not all of `NpcGameStats`.
 */
export type CareerKey = keyof typeof FIGURES;
const entries = Object.entries(FIGURES) as [CareerKey, CareerFigure][];

export const CAREER_BOARDS = entries.map(([key, { board }]) => [key, board] as const);

/** The lifetime figures of an artist, without those that are empty. */
export function careerOf(artist: string): [name: string, figure: string][] {
  const stats = getNPCGameStats(artist);
  return entries.flatMap(([key, { name, inWords, has }]) => {
    const figure = stats[key];
    // A missing figure and 0 are both falsy and leave no fact behind. `has` is asked only after
    // that, and a figure without it passes.
    return figure && (has?.(stats) ?? true) ? [[name, inWords(figure)]] : [];
  });
}

const PLACES = 50;

export function careerBoard(key: CareerKey) {
  // The annotation lets the optional fields be read for each key, though some rows of the table
  // lack them.
  const { inWords, isBetterLow, has }: CareerFigure = FIGURES[key];
  return buildNPCBoard(key, PLACES, isBetterLow, (stats) => inWords(stats[key] ?? 0), has);
}
