import { live } from '../../../core/live';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import type { SnapshotPlatform } from './platform-totals';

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
