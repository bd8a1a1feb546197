import { live } from '../../../core/live';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { sharedOut } from '../../../sim/model/listening';

/** The service that the player looked at last. The next snapshot starts with it. */
export const snapshotPlatform = live<SnapshotPlatform>('total');

/** Whether a song is or was released. Older careers store this in several ways. */
export function isKnownToBeOut(song: Song): boolean {
  const written = song as Song & { released?: unknown; isReleased?: unknown; dateReleased?: unknown };
  return (
    String(song.status).toLowerCase() === 'released' ||
    written.released === true ||
    written.isReleased === true ||
    (song.releasedWeek ?? song.releaseWeek ?? null) !== null ||
    Boolean(song.releaseDate || written.dateReleased) ||
    count(song.streams) > 0
  );
}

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
