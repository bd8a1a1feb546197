import { wasInTop } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { cameOutAsHit, type Song } from '../../core/record/song';
import { state } from '../../core/state';
import { streamsOfHit } from './song-performance';

/** The rank of a song that never was on the charts. */
export const NEVER_CHARTED = 101;

/** The hits among many songs: by how their release went, their rank on the charts, or their streams. */
export function hitsAmong(songs: readonly Song[]): Song[] {
  const enough = streamsOfHit(state.fans);
  return songs.filter(
    (song) => isReleased(song) && (song.streams >= enough || cameOutAsHit(song) || wasInTop(10, song)),
  );
}
