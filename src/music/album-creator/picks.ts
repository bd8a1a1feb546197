import { bothForms, sameId } from '../../core/ids';
import { showToast } from '../../core/page';
import { isGone, isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { isLedByPlayer } from '../catalog/ownership';
import { getProjectConstraints } from '../catalog/track-range';
import { changeDraft, draft, type ProjectDraft } from './draft';

/** Formats that reuse released songs from any album. All others need songs that are on no album. */
const LOOK_BACK: readonly string[] = ['Compilation', 'Anthology', 'Live Album', 'Instrumental'];

/** The songs that can be chosen for this format, newest first. */
export function songsOnOffer(albumType: string): Song[] {
  const looksBack = LOOK_BACK.includes(albumType);
  // Most songs of a long career are on an album already, so whose they are is asked last.
  return state.songs.filter(
    (song) =>
      !song.isFeature &&
      (looksBack ? isReleased(song) && !song._derivative : song.project === null && !isGone(song)) &&
      isLedByPlayer(song),
  );
}

/** The chosen songs in track order. */
export function pickedSongs({ songs }: Pick<ProjectDraft, 'songs'>): Song[] {
  const wanted = new Set<unknown>(songs.flatMap(bothForms));
  const found = new Map(
    state.songs.filter(({ id }) => wanted.has(id)).map((song) => [String(song.id), song]),
  );
  return songs.map((id) => found.get(String(id))).filter((song) => song !== undefined);
}

const placeOf = (songs: readonly number[], songId: number) => songs.findIndex((id) => sameId(id, songId));

export function toggleAlbumCreatorSong(songId: number): void {
  if (!draft.value) return;
  const { songs, albumType } = draft.value;
  if (placeOf(songs, songId) >= 0) {
    keepPicks(songs.filter((id) => !sameId(id, songId)));
    return;
  }
  const { max } = getProjectConstraints(albumType);
  if (songs.length >= max) throw new Refusal('Track limit', sentence`Maximum ${max} tracks for this format.`);
  changeDraft({ songs: [...songs, songId] });
}

function keepPicks(songs: readonly number[]): void {
  const lead = draft.value?.leadSingleId ?? null;
  changeDraft({ songs, leadSingleId: lead !== null && placeOf(songs, lead) >= 0 ? lead : null });
}

export function selectAlbumLeadSingle(songId: number): void {
  if (draft.value && placeOf(draft.value.songs, songId) >= 0) changeDraft({ leadSingleId: songId });
}

/** Moves a track down by this many places, or up if negative. */
export function moveAlbumTrack(songId: number, by: number): void {
  if (!draft.value) return;
  const { songs } = draft.value;
  const from = placeOf(songs, songId);
  if (from < 0) return;
  const to = Math.min(songs.length - 1, Math.max(0, from + by));
  changeDraft({ songs: songs.toSpliced(from, 1).toSpliced(to, 0, songs[from]!) });
}

/** Changes the format. The first songs stay, as many as it allows. */
export function selectFormat(albumType: string): void {
  if (!draft.value) return;
  changeDraft({ albumType });
  keepFitting(draft.value.songs.slice(0, getProjectConstraints(albumType).max));
}

/** Removes songs that have got onto another album since this one was left unfinished. */
export function dropTakenSongs(): void {
  if (!draft.value || LOOK_BACK.includes(draft.value.albumType)) return;
  keepFitting(
    pickedSongs(draft.value)
      .filter(({ project }) => project === null)
      .map(({ id }) => id),
  );
}

function keepFitting(fitting: readonly number[]): void {
  const gone = (draft.value?.songs.length ?? 0) - fitting.length;
  keepPicks(fitting);
  if (gone > 0)
    showToast(
      'Tracklist',
      gone === 1 ? "1 track doesn't fit this format." : sentence`${gone} tracks don't fit this format.`,
      'info',
    );
}
