import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { albumOf } from './song-facts';
import { playingOrder } from './tracks';

/**
 * What music apps play before and after this song, which is included: the rest of its album, or the other singles from
 * the newest to the oldest.
 */
export function playedAround(song: Song): Song[] {
  const album = albumOf(song);
  const tracks = album && isReleased(album) ? playingOrder(album).map((track) => track.song) : [];
  if (tracks.includes(song)) return tracks.filter((track) => track !== null);
  return state.songs
    .filter((other) => other === song || (isReleased(other) && other.project === null))
    .sort((one, other) => releaseWeekOf(other) - releaseWeekOf(one));
}
