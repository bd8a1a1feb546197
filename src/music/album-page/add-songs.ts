/*
 * Finds the songs that an existing album can take, and adds the chosen ones behind its tracks.
 * `addSongs` checks every chosen id against `songsFor` and the room left before it changes
 * anything, then updates the songs, the stored order and the page, in that order. Songs on no
 * album become part of this one, while a compilation merely lists those of other albums.
 */
import { showToast, updateUI } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { onlyLists } from '../../sim/model/album-songs';
import { songsOnOffer } from '../album-creator/picks';
import { albumAhead } from '../catalog/find';
import { mogulRepairProjectTracks } from '../catalog/track-order';
import { trackRangeOf } from '../catalog/track-range';
import { projectAllTracks, projectTrackTotal } from '../catalog/tracks';

/** The songs that can be added to this album: those on no album and, for a compilation, those of other albums. */
export function songsFor(album: Project): Song[] {
  // Holds the song objects themselves, so the lookups below compare by identity, not by id.
  const known = new Set(projectAllTracks(album).map(({ song }) => song));
  const free = songsOnOffer('Studio Album').filter((song) => !known.has(song));
  if (!onlyLists(album)) return free;
  const elsewhere = songsOnOffer('Compilation').filter((song) => song.project !== null && !known.has(song));
  return [...free, ...elsewhere];
}

/** How many more tracks fit. */
export const roomOn = (album: Project): number =>
  Math.max(0, trackRangeOf(album).max - projectTrackTotal(album));

/** Adds the songs at the end of the album, in this order. */
export function addSongs(albumId: number, songIds: readonly number[]): void {
  if (songIds.length === 0) {
    showToast('Empty', 'Select at least one song.', 'info');
    return;
  }
  const album = albumAhead(albumId);
  if (!album) return;
  // Ids that aren't on offer drop out silently, and the order of the selection is kept: with 1, 2
  // and 3 on offer, [3, 1, 99] gives songs 3 and 1.
  const free = new Map(songsFor(album).map((song) => [song.id, song]));
  const songs = songIds.map((id) => free.get(id)).filter((song) => song !== undefined);
  if (songs.length === 0) return;
  refuseBeyond(roomOn(album), songs.length);

  // Read before the loop, because a song counts as a track once its `project` points here. Rows
  // without a song add no id.
  const before = projectAllTracks(album).flatMap(({ song }) => song?.id ?? []);
  // Songs of other albums stay there.
  for (const song of songs.filter(({ project }) => project === null)) {
    song.project = album.id;
    song.coverArt = album.coverArt ?? song.coverArt;
  }
  // The set keeps the first place of each id: [4] followed by [3, 1, 2] becomes [4, 3, 1, 2].
  album.songs = [...new Set([...before, ...songs.map(({ id }) => id)])];
  mogulRepairProjectTracks(album);
  showToast('Added', sentence`Songs added to "${album.title}".`, 'success');
  updateUI();
}

export function refuseBeyond(room: number, count: number): void {
  if (count <= room) return;
  if (room === 0) throw new Refusal('Album Full', 'This format has room for no more tracks.');
  const places = room === 1 ? '1 more track' : `${room} more tracks`;
  throw new Refusal('Album Full', sentence`This format has room for ${places}.`);
}
