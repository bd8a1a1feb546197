import { type Charted, wasInTop } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { playingOrder } from '../catalog/tracks';

/** What a song costs on iMusic, in dollars. */
export function songPrice(song: Pick<Song, 'quality'> & Charted): number {
  const quality = heard(song.quality);
  if (quality >= 80 || wasInTop(10, song)) return 1.29;
  return quality >= 60 || wasInTop(50, song) ? 0.99 : 0.69;
}

/** The price of an album with these songs, in dollars. */
export function iMusicAlbumPrice(songs: readonly Pick<Song, 'quality'>[]): number {
  const quality = averageQuality(songs);
  if (songs.length >= 12 && quality >= 75) return 12.99;
  if (songs.length >= 8 && quality >= 60) return 9.99;
  return songs.length >= 4 ? 7.99 : 5.99;
}

export const averageQuality = (songs: readonly Pick<Song, 'quality'>[]): number =>
  songs.length === 0 ? heard(0) : songs.reduce((sum, song) => sum + heard(song.quality), 0) / songs.length;

/** Very old songs have no quality. The store takes them for average ones. */
export const heard = (quality: number): number => quality || 50;

/*
 * An album with music by others, such as a compilation, has two prices in the store, and both are meant: its own page
 * charges for the whole track list, everything else only for the songs that belong to it.
 */
export const priceOfTrackList = (album: Project): number => iMusicAlbumPrice(playingOrder(album));
export const priceOfOwnSongs = (ownSongs: readonly Song[]): number =>
  iMusicAlbumPrice(ownSongs.filter(isReleased));
