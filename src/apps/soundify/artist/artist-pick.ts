import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { livingSong, projectWith } from '../../../music/catalog/find';
import { ofAlbum, ofSong, type Release } from './releases';

/** What the player has pinned to their page. A hidden pick stays, a song that was taken down does not. */
export function artistPick(): Release | null {
  const { soundifyArtistPick, soundifyArtistPickProject } = state;
  const song = soundifyArtistPick && livingSong(soundifyArtistPick);
  if (song) return ofSong(song);
  const album = soundifyArtistPickProject && projectWith(soundifyArtistPickProject);
  return album ? ofAlbum(album) : null;
}

/** Also when what was pinned has left the career. */
export const hasPick = (): boolean => Boolean(state.soundifyArtistPick || state.soundifyArtistPickProject);

export const isPicked = ({ isAlbum, work }: Release): boolean =>
  sameId(work.id, isAlbum ? state.soundifyArtistPickProject : state.soundifyArtistPick);

/** Pins a song or an album and lets go of what was pinned; null leaves nothing. False when it isn't out. */
export function selectSoundifyArtistPick(release: Release | null): boolean {
  if (release && !isReleased(release.work)) return false;
  state.soundifyArtistPick = release && !release.isAlbum ? release.work.id : null;
  state.soundifyArtistPickProject = release?.isAlbum ? release.work.id : null;
  updateUI();
  return true;
}
