/*
 * Applies the player's changes to their name, biography and photo. Each function puts the new
 * value in place first and then calls updateUI, so that the pages draw it. An empty name or a
 * cancelled photo ends the function before anything has changed.
 */
import { isBlank, typedOr } from '../../../core/blank';
import { pickImage, showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { keepPicture } from '../../../core/saving/picture-intake';
import { state } from '../../../core/state';
import { forThisCareer } from '../../../core/this-career';
import { renamePlayer } from '../../../world/industry/rename-player';
import { goToTab } from '../way';

export const LONGEST_NAME = 40;

export function changeArtistName(typed: string): void {
  // Trimming comes before cutting, so spaces in front don't use up any of the 40 characters.
  const name = typed.trim().slice(0, LONGEST_NAME);
  if (isBlank(name)) throw new Refusal('Error', 'Name cannot be empty.');
  renamePlayer(name);
  updateUI();
  showToast('Name Updated', 'Your artist name has been saved.', 'success');
}

/** Saves the biography. If the text is empty, Soundify writes one. */
export function changeBio(typed: string): void {
  state.bio = typedOr(typed);
  updateUI();
}

export async function openSoundifyCoverUpload(): Promise<void> {
  const photo = await pickImage({ shape: 'round', longestEdge: 800 });
  if (!photo) return;
  // Set before the picture is stored, so the page shows it at once. If storing fails, it stays
  // here and the player is told to retry.
  state.profilePic = photo;
  // Older careers stored a separate picture for this app, which would hide the new one.
  if (state.platformAvatars) state.platformAvatars.soundify = null;
  updateUI();
  goToTab('home');
  if (await forThisCareer(keepPicture('soundifyPfp', photo))) {
    showToast('Photo Updated', 'Your Soundify profile picture has been saved.', 'success');
  } else {
    showToast('Save Failed', 'The photo changed for now, but could not be saved. Please retry.', 'error');
  }
}
