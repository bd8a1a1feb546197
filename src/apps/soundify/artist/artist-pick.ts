import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { projectWith, songWith } from '../../../music/catalog/find';
import { ofAlbum, ofSong, type Release } from './releases';

/** The song or album that the player has pinned to their page. It stays there as long as it is in the career. */
export function artistPick(): Release | null {
  const { soundifyArtistPick, soundifyArtistPickProject } = state;
  const song = soundifyArtistPick && songWith(soundifyArtistPick);
  if (song) return ofSong(song);
  const album = soundifyArtistPickProject && projectWith(soundifyArtistPickProject);
  return album ? ofAlbum(album) : null;
}

/** True even if the pinned work no longer exists. */
export const hasPick = (): boolean => Boolean(state.soundifyArtistPick || state.soundifyArtistPickProject);

export const isPicked = ({ isAlbum, work }: Release): boolean =>
  sameId(work.id, isAlbum ? state.soundifyArtistPickProject : state.soundifyArtistPick);

/**
 * Pins a song or an album instead of the last one. Null only removes the pin. Returns false if the work isn't released.
 */
export function selectSoundifyArtistPick(release: Release | null): boolean {
  if (release && !isReleased(release.work)) return false;
  state.soundifyArtistPick = release && !release.isAlbum ? release.work.id : null;
  state.soundifyArtistPickProject = release?.isAlbum ? release.work.id : null;
  updateUI();
  return true;
}
