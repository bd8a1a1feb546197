import { sameId } from '../../core/ids';
import { count, sumOf } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { Tour } from '../../core/record/tour';
import type { TourStop } from '../../core/record/tour-stop';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';

/** The songs of this show, without deleted ones. */
export function setlistOf(tour: Pick<Tour, 'setlistOrder'>, stop?: TourStop): Song[] {
  const order = stop?.setlistOrder ?? tour.setlistOrder;
  return order.flatMap((id) => state.songs.find((song) => sameId(song.id, id)) ?? []);
}

/** The released songs of a setlist, in its order. */
export function songsOfSet(ids: readonly number[]): Song[] {
  const known = new Map(releasedSongs().map((song) => [String(song.id), song]));
  return ids.flatMap((id) => known.get(String(id)) ?? []);
}

/** The released songs that a setlist doesn't have yet. */
export function songsBeside(ids: readonly number[]): Song[] {
  const taken = new Set(ids.map(String));
  return state.songs.filter((song) => isReleased(song) && !taken.has(String(song.id)));
}

/** How well known and how good the songs are, from 0 to 1. */
export function setlistStrength(songs: readonly Song[]): number {
  if (songs.length === 0) return 0.25;
  const strength = ({ streams, quality }: Song) =>
    (Math.min(1, Math.log10(count(streams) + 1) / 9) * (quality || 50)) / 100;
  return sumOf(songs, strength) / songs.length;
}
