import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { TrackRow } from '../../catalog/tracks';
import type { LaunchTrack } from './launch-model';

/**
 * A track that is released with its album. `song` is null if the release doesn't change it: tracks by other artists,
 * and songs that a compilation only lists. The latter are in `listed`, because people still play them.
 */
export interface ReleaseTrack extends LaunchTrack {
  song: Song | null;
  listed: Song | null;
  isNew: boolean;
}

/** All tracks that people will hear on the day of the release. */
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
