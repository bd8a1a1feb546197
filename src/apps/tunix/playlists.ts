/*
 * Finds, reads and creates the player's own playlists, which live in `state.tunixUserPlaylists`.
 * They store only song ids, and the songs are looked up in `own()` on each reading.
 */
import { isBlank } from '../../core/blank';
import { nextId } from '../../core/ids';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { own, type Track } from './catalogue';
import type { TunixUserPlaylist } from './record';

export const LONGEST_TITLE = 80;

export const userPlaylist = (id: string): TunixUserPlaylist | undefined =>
  state.tunixUserPlaylists.find((playlist) => playlist.id === id);

/** The songs of a playlist that can be heard now. */
export function tracksOn({ songIds }: TunixUserPlaylist): Track[] {
  // Ids are stored as strings, so both sides are compared as strings.
  const chosen = new Set(songIds.map(String));
  // The order is that of `own()`, and ids it lacks drop out.
  return own().filter(({ id }) => chosen.has(String(id)));
}

/** Keeps the songs in the order of the career, however they were chosen. */
export function createPlaylist(title: string, chosen: ReadonlySet<Track['id']>): TunixUserPlaylist {
  // Unlike `tracksOn`, this compares ids strictly, so `chosen` must hold them in their original
  // type.
  const tracks = own().filter(({ id }) => chosen.has(id));
  // Refuses before anything is stored.
  if (isBlank(title) || tracks.length === 0) {
    throw new Refusal('Tunix', 'Name the playlist and choose at least one song.');
  }
  const playlist: TunixUserPlaylist = {
    id: `tunix_${nextId()}`,
    title: title.trim().slice(0, LONGEST_TITLE),
    songIds: tracks.map(({ id }) => String(id)),
    coverArt: tracks[0]?.cover,
  };
  state.tunixUserPlaylists = [...state.tunixUserPlaylists, playlist];
  return playlist;
}
