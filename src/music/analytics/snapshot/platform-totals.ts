import type { Song } from '../../../core/record/song';
import { sharedOut } from '../../../sim/model/listening';

/** The services in a song's snapshot. For VidTube, views are counted instead of streams. */
export const SNAPSHOT_PLATFORMS = [
  { key: 'total', name: 'Total' },
  { key: 'spotify', name: 'Soundify' },
  { key: 'apple', name: 'Tunix' },
  { key: 'soundcloud', name: 'Soundwave' },
  { key: 'pulse', name: 'Pulse' },
  { key: 'tidal', name: 'Tixdal' },
] as const;

export type SnapshotPlatform = (typeof SNAPSHOT_PLATFORMS)[number]['key'];

/** Divides the streams of a song among the services, for the last week or since the release. */
export function platformTotals(
  { platStreams, lastWeeklyPlatformStreams }: Pick<Song, 'platStreams' | 'lastWeeklyPlatformStreams'>,
  value: number,
  mode: 'weekly' | 'lifetime',
): Record<SnapshotPlatform, number> {
  return { total: value, ...sharedOut(value, mode === 'weekly' ? lastWeeklyPlatformStreams : platStreams) };
}
