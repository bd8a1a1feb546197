import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { TrackRow } from '../../catalog/tracks';
import { albumLaunch, type LaunchScene, type LaunchTrack } from './launch-model';

/**
 * A track that is released with its album. `song` is null if the release doesn't change it: tracks by other artists, and
 * songs that people know from an earlier album. The latter are in `listed`, because people still play them.
 */
export interface ReleaseTrack extends LaunchTrack {
  song: Song | null;
  listed: Song | null;
  isNew: boolean;
}

/** All tracks that people will hear on the day of the release. */
export function releaseTracks(rows: readonly TrackRow[]): ReleaseTrack[] {
  const coming = rows.filter((row) => isReleased(row) || canComeOut(row));
  return coming.map((row) => {
    const isKnown = row.isReference || (isReleased(row) && row.song?.cameWithAlbum === true);
    return {
      song: isKnown ? null : row.song,
      listed: isKnown ? row.song : null,
      isNew: !isReleased(row),
      isProven: isReleased(row) && row.streams > 0,
      quality: row.quality,
      streams: row.streams,
      weeklyStreams: row.weeklyStreams,
    };
  });
}

/**
 * The extra streams of the launch for each track. Songs of an earlier album take no part. Otherwise the same songs could
 * be released as a new EP every week.
 */
export function launchShares(
  tracks: readonly ReleaseTrack[],
  scene: LaunchScene,
  attention: number,
): number[] {
  const own = tracks.filter(({ listed }) => !listed);
  const shares = own.length > 0 ? albumLaunch(own, scene).shares : [];
  return tracks.map((track) => Math.floor((shares[own.indexOf(track)] ?? 0) * attention));
}
