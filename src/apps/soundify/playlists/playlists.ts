/*
 * Reads and changes the player's playlists, which live in one array in the shared state. A
 * playlist stores song ids rather than songs, so songs are looked up when it is read, and ids
 * without a song are passed over. Changes go by playlist id and write to the state first, then
 * refresh the page and show a toast.
 */
import { typedOr } from '../../../core/blank';
import { nextId, sameId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import type { UserPlaylist } from '../../../core/record/soundify';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';

export const LONGEST_NAME = 60;

export const findPlaylist = (id: string): UserPlaylist | undefined =>
  state.soundifyUserPlaylists.find((playlist) => playlist.id === id);

/** The name of a playlist for which the player has entered none. */
export const nextName = (): string => `My Playlist #${state.soundifyUserPlaylists.length + 1}`;

/** The songs of a playlist in order, without those that have left the career. */
export function songsOn({ songs }: UserPlaylist): Song[] {
  // Ids are compared as strings, so 7 and "7" count as the same song.
  const known = new Map(state.songs.map((song) => [String(song.id), song]));
  // An empty array adds nothing in flatMap: ids 1, 2, 3 with song 2 gone give songs 1 and 3.
  return songs.flatMap((id) => known.get(String(id)) ?? []);
}

export function songsMissingFrom({ songs }: UserPlaylist): Song[] {
  const listed = new Set(songs.map(String));
  return releasedSongs().filter(({ id }) => !listed.has(String(id)));
}

interface NewPlaylist {
  name: string;
  songs: readonly number[];
  photo: string | null;
}

export function createPlaylist({ name, songs, photo }: NewPlaylist): void {
  // nextName counts before the push, so two playlists lead to "#3". The ids are copied because
  // addSong pushes to that array later. The cover song is fixed here and stays null for a playlist
  // that starts empty.
  const playlist: UserPlaylist = {
    id: `upl_${nextId()}`,
    name: typedOr(name, nextName()).slice(0, LONGEST_NAME),
    songs: [...songs],
    coverSongId: songs[0] ?? null,
    customCover: photo,
    createdWeek: state.week,
  };
  state.soundifyUserPlaylists.push(playlist);
  updateUI();
  showToast('Soundify', `"${playlist.name}" created`, 'info');
}

export function addSong(playlistId: string, songId: number): void {
  const playlist = findPlaylist(playlistId);
  if (!playlist) return;
  // Keeps a song from being listed twice.
  if (!playlist.songs.some((id) => sameId(id, songId))) playlist.songs.push(songId);
  updateUI();
  showToast('Added', 'Song added to playlist.', 'success');
}

export function removeSong(playlistId: string, songId: number): void {
  const playlist = findPlaylist(playlistId);
  if (!playlist) return;
  // The cover song's id is left as it is, so the cover survives the removal.
  playlist.songs = playlist.songs.filter((id) => !sameId(id, songId));
  updateUI();
  showToast('Removed', 'Song removed from playlist.', 'success');
}

export function deletePlaylist(playlistId: string): void {
  state.soundifyUserPlaylists = state.soundifyUserPlaylists.filter(({ id }) => id !== playlistId);
  updateUI();
  showToast('Soundify', 'Playlist deleted', 'info');
}

/** The player's photo, or the cover of the first song they picked. */
export const playlistCover = ({ customCover, coverSongId }: UserPlaylist): string | null | undefined =>
  customCover || (coverSongId && state.songs.find(({ id }) => sameId(id, coverSongId))?.coverArt) || null;
