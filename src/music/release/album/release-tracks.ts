import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { TrackRow } from '../../catalog/tracks';
import type { LaunchTrack } from './launch-model';

/**
 * A track on its way out with its album. `song` is null where the release changes nothing: songs that a compilation only
 * lists, and tracks of other artists. What is listed is heard all the same.
 */
export interface ReleaseTrack extends LaunchTrack {
  song: Song | null;
  listed: Song | null;
  isNew: boolean;
}

/** Everything on the album that people will hear on the day it comes out. */
export function releaseTracks(rows: readonly TrackRow[]): ReleaseTrack[] {
  const coming = rows.filter((row) => isReleased(row) || canComeOut(row));
  return coming.map((row) => ({
    song: row.isReference ? null : row.song,
    listed: row.isReference ? row.song : null,
    isNew: !isReleased(row),
    isProven: isReleased(row) && row.streams > 0,
    quality: row.quality,
    streams: row.streams,
    weeklyStreams: row.weeklyStreams,
  }));
}
