/*
 * Invents the albums and singles of an artist from a series of numbers that depends on the name
 * alone. The artist's reach decides the range of the streams, and the date in the career decides
 * the years, so these move along as the career goes on. Every title, cover and figure takes the
 * next number of the one series, which makes the order of the calls part of the result.
 */
import type { ReachTier } from '../../core/record/chart';
import { state } from '../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../data/pictures';
import { REAL_ALBUM_TITLES, REAL_SONG_TITLES } from '../../data/titles.data';
import { FAKE_ARTISTS } from './pool';
import { npcReachTier, type Range } from './reach-tier';

export interface NpcRelease {
  id: string;
  title: string;
  type: 'Album' | 'Single';
  year: number;
  cover: string;
  /** All streams so far. */
  streams: number;
  /** Only set on singles. */
  explicit?: boolean;
}

export interface NpcDiscography {
  /** The newest first. */
  albums: NpcRelease[];
  /** The most streamed first. */
  singles: NpcRelease[];
}

/**
 * Lowest and highest streams by reach. The low end can occur, but the high end is never quite
 * reached, because a draw stays below 1.
 */
const STREAMS: Record<ReachTier, { single: Range; album: Range }> = {
  superstar: { single: [120_000_000, 2_600_000_000], album: [800_000_000, 12_000_000_000] },
  major: { single: [30_000_000, 650_000_000], album: [150_000_000, 3_500_000_000] },
  mid: { single: [2_000_000, 110_000_000], album: [20_000_000, 550_000_000] },
  indie: { single: [100_000, 12_000_000], album: [1_000_000, 60_000_000] },
};

/**
 * All releases of an invented artist, worked out from the name. Careful: one random number more or less anywhere in here
 * changes the releases of every artist.
 */
export function generateNPCDiscography(name: string): NpcDiscography {
  const draw = drawsFor(name);
  const below = (limit: number): number => Math.floor(draw() * limit);
  const from = (list: readonly string[]): string => list[below(list.length)] ?? '';
  const cover = (): string => chartCover(below(TOTAL_CHART_IMAGES) + 1);
  // The exponent pulls the draws down, so big hits are rarer. A draw of 0.5 becomes about 0.39,
  // which gives a superstar's single about 1.09 billion streams instead of the 1.36 billion
  // halfway through the range.
  const streams = ([low, high]: Range): number => Math.floor(low + draw() ** 1.35 * (high - low));
  const range = STREAMS[npcReachTier(name)];

  const thisYear = state.date.getFullYear();
  // From 2 to 11 years, and below that from 1 to 8 albums.
  const yearsActive = below(10) + 2;
  const albumCount = below(8) + 1;
  // Albums are spread evenly over the active years, and the last one comes out before this year.
  // With 6 years and 4 albums in 2030, they are from 2024, 2025, 2027 and 2028. The order of the
  // properties matters too: title, cover and streams are drawn in this order.
  const albums = Array.from(
    { length: albumCount },
    (_, index): NpcRelease => ({
      id: `alb_${name}_${index}`,
      title: from(REAL_ALBUM_TITLES),
      type: 'Album',
      year: thisYear - yearsActive + Math.floor((index / albumCount) * yearsActive),
      cover: cover(),
      streams: streams(range.album),
    }),
  );
  // The length is drawn once, before the first title, and gives 3 to 14 singles.
  const singles = Array.from({ length: below(12) + 3 }, (_, index): NpcRelease => {
    const title = from(REAL_SONG_TITLES);
    const explicit = draw() > 0.6;
    // About three singles in ten have a guest, and only those take another number from the series.
    // The guest depends on the length of the pool as well, so a longer pool changes the guests.
    const guest = draw() > 0.7 ? from(FAKE_ARTISTS) : '';
    return {
      id: `sng_${name}_${index}`,
      title: guest ? `${title} (feat. ${guest})` : title,
      type: 'Single',
      year: thisYear - below(3),
      cover: cover(),
      streams: streams(range.single),
      explicit,
    };
  });
  // Sorted only after everything is drawn. The ids keep the place in the order of drawing, not the
  // place in the sorted list.
  return {
    albums: albums.sort((one, other) => other.year - one.year),
    singles: singles.sort((one, other) => other.streams - one.streams),
  };
}

/**
 * The series starts at the sum of the character codes, so names with equal sums share it: "AB" and
 * "BA" both start at 131.
 */
function drawsFor(name: string): () => number {
  let seed = 0;
  for (let index = 0; index < name.length; index++) seed += name.charCodeAt(index);
  return () => {
    const wave = Math.sin(seed++) * 10_000;
    // Leaves a fraction from 0 up to 1 for negative waves too: -3.2 becomes 0.8, because it is
    // rounded down to -4.
    return wave - Math.floor(wave);
  };
}
