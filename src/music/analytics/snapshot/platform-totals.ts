import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import type { PlatformStreams } from '../../../core/record/streams';
import { splitPlatforms } from '../../../sim/model/platform-split';

/** The services of a song's snapshot. VidTube counts views, not streams. */
export const SNAPSHOT_PLATFORMS = [
  { key: 'total', name: 'Total' },
  { key: 'spotify', name: 'Soundify' },
  { key: 'apple', name: 'Tunix' },
  { key: 'soundcloud', name: 'Soundwave' },
  { key: 'pulse', name: 'Pulse' },
  { key: 'tidal', name: 'Tixdal' },
] as const;

export type SnapshotPlatform = (typeof SNAPSHOT_PLATFORMS)[number]['key'];

/**
 * Shares a count of a song out over the services, as its own streams are spread: those of the last week or those of its
 * whole life. The parts may have fractions.
 */
export function platformTotals(
  song: Pick<Song, 'platStreams' | 'lastWeeklyPlatformStreams'>,
  value: number,
  mode: 'weekly' | 'lifetime',
): Record<SnapshotPlatform, number> {
  const own = mode === 'weekly' ? song.lastWeeklyPlatformStreams : song.platStreams;
  const spread = own && sumOf(own) > 0 ? own : splitPlatforms(1_000_000);
  const part = (service: keyof PlatformStreams) => (value * count(spread[service])) / sumOf(spread);
  return {
    total: value,
    spotify: part('spotify'),
    apple: part('apple'),
    soundcloud: part('soundcloud'),
    pulse: part('pulse'),
    tidal: part('tidal'),
  };
}

const sumOf = ({ spotify, apple, soundcloud, pulse, tidal }: PlatformStreams): number =>
  [spotify, apple, soundcloud, pulse, tidal].reduce((sum, streams) => sum + count(streams), 0);
