import { isBlank } from '../../../core/blank';
import { sameId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { projectWith, songWith } from '../find';
import { mogulRepairProjectTracks } from '../track-order';
import { creditGuests, guestsOf } from './song-guests';

interface SongEdits {
  title: string;
  /** Null keeps the current cover. */
  cover: string | null;
  /** As typed by the player. Without a number, the song keeps its place. */
  trackNumber: string;
}

export function saveSongEdits(id: number, { title, cover, trackNumber }: SongEdits): void {
  const song = songWith(id);
  if (!song) throw new Refusal('Error', 'This song could not be found.');
  if (isBlank(title)) throw new Refusal('Error', 'Title cannot be empty.');
  song.title = title;
  song.coverArt = cover ?? song.coverArt;
  creditGuests(song, guestsOf(song));
  const place = Number.parseInt(trackNumber, 10);
  if (Number.isFinite(place) && place !== song.trackNumber) moveTo(song, place);
  showToast('Saved', 'Track details updated.', 'info');
  updateUI();
}

/** The other tracks get their new numbers when the album is next opened. */
function moveTo(song: Song, place: number): void {
  const album = song.project === null ? undefined : projectWith(song.project);
  if (!album) return;
  mogulRepairProjectTracks(album);
  const others = album.songs.filter((id) => !sameId(id, song.id));
  album.songs = others.toSpliced(Math.max(0, place - 1), 0, song.id);
  song.trackNumber = place;
}
