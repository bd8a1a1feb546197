import { sumOf } from '../../../core/numbers';
import { isGone, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { TrackRow } from '../../catalog/tracks';

/** A track in the form that the launch of its album needs. */
export interface LaunchTrack {
  quality: number;
  streams: number;
  weeklyStreams: number;
  /** True if it was released before and people have played it. */
  isProven: boolean;
}

/** Everything besides the tracks that matters for a launch. */
interface LaunchScene {
  fans: number;
  buzz: number;
  /** All promotion in dollars: money spent, hype, and the value of the pre-saves. */
  promotion: number;
}

interface AlbumLaunch {
  /** Streams added to the first counted week. */
  boost: number;
  /** The same streams, by track. */
  shares: number[];
}

const MOST = 500_000_000;
/** Of the fans beyond this number, fewer and fewer listen regularly. */
const CLOSE_FANS = 2_000_000;

/** The extra streams when a whole album is released. */
export function albumLaunch(tracks: readonly LaunchTrack[], scene: LaunchScene): AlbumLaunch {
  const proven = tracks.filter(({ isProven }) => isProven);
  const mean = sumOf(tracks, qualityOf) / Math.max(1, tracks.length);
  const quality = Math.min(1.35, Math.max(0.65, mean / 78));
  const promotion = 1 + Math.min(0.7, Math.log10(Math.max(0, scene.promotion) + 1) * 0.105);
  const demand = demandFor(proven, tracks.length - proven.length, scene) * quality * promotion;

  const held = sumOf(proven, ({ weeklyStreams }) => Math.max(0, weeklyStreams)) * 0.3;
  const boost = Math.min(MOST, Math.max(0, Math.floor(Math.max(demand, held))));
  const weights = tracks.map(weightOf);
  const all = sumOf(weights, (weight) => weight) || 1;
  return { boost, shares: weights.map((weight) => Math.floor((boost * weight) / all)) };
}

/** The streams that a known song brings to an album. */
const demandForKnown = ({ streams }: Pick<LaunchTrack, 'streams'>): number =>
  Math.min(60_000_000, Math.max(0, streams) ** 0.72 * 14);

function demandFor(proven: readonly LaunchTrack[], fresh: number, { fans, buzz }: LaunchScene): number {
  const close = fans <= CLOSE_FANS ? Math.max(0, fans) : CLOSE_FANS + (fans - CLOSE_FANS) ** 0.68;
  const talk = Math.log10(Math.max(0, buzz) + 1);
  return (
    sumOf(proven, demandForKnown) +
    Math.min(35_000_000, close * 0.12) +
    Math.min(20_000_000, talk * 1_800_000) +
    fresh * Math.min(4_500_000, 180_000 + close * 0.012 + talk * 120_000)
  );
}

/** New songs get more of these streams than known ones. */
function weightOf(track: LaunchTrack): number {
  const quality = qualityOf(track);
  const weight = track.isProven ? Math.sqrt(Math.max(0, track.streams)) + quality * 350 : quality * 1_800;
  return Math.max(1, weight);
}

const qualityOf = ({ quality }: LaunchTrack): number => quality || 50;

/**
 * A track that is released with its album. `song` is null if the release doesn't change it: tracks by other artists, and
 * songs that a compilation only lists.
 */
export interface ReleaseTrack extends LaunchTrack {
  song: Song | null;
  isNew: boolean;
}

/** All tracks that people will hear on the day of the release. Those that were only on vinyl come out, too. */
export const releaseTracks = (rows: readonly TrackRow[]): ReleaseTrack[] =>
  rows
    .filter((row) => !isGone(row))
    .map((row) => ({
      song: row.isReference ? null : row.song,
      isNew: !isReleased(row),
      isProven: isReleased(row) && row.streams > 0,
      quality: row.quality,
      streams: row.streams,
      weeklyStreams: row.weeklyStreams,
    }));
