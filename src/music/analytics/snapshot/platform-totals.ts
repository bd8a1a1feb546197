import type { Song } from '../../../core/record/song';
import { sharedOut } from '../../../sim/model/listening';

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

/** Shares a count of a song out over the services: of its last week, or of its whole life. */
export function platformTotals(
  { platStreams, lastWeeklyPlatformStreams }: Pick<Song, 'platStreams' | 'lastWeeklyPlatformStreams'>,
  value: number,
  mode: 'weekly' | 'lifetime',
): Record<SnapshotPlatform, number> {
  return { total: value, ...sharedOut(value, mode === 'weekly' ? lastWeeklyPlatformStreams : platStreams) };
}
