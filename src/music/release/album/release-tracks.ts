import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { TrackRow } from '../../catalog/tracks';
import type { LaunchTrack } from './launch-model';

/**
 * A track that is released with its album. `song` is null if the release doesn't change it: tracks by other artists, and
 * songs that a compilation only lists.
 */
export interface ReleaseTrack extends LaunchTrack {
  song: Song | null;
  isNew: boolean;
}

/** All tracks that people will hear on the day of the release. */
export const releaseTracks = (rows: readonly TrackRow[]): ReleaseTrack[] =>
  rows
    .filter((row) => isReleased(row) || canComeOut(row))
    .map((row) => ({
      song: row.isReference ? null : row.song,
      isNew: !isReleased(row),
      isProven: isReleased(row) && row.streams > 0,
      quality: row.quality,
      streams: row.streams,
      weeklyStreams: row.weeklyStreams,
    }));
