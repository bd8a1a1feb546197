/*
 * Copies the player's profile out of the shared state into a draft, and writes an edited draft
 * back. Saving first changes the state, then shows the profile again, and only then stores the
 * game, so the toast reports on the storing and not on the change itself.
 */
import { isBlank, typedOr } from '../../../core/blank';
import { showToast, updateUI } from '../../../core/page';
import { flushSaveNow } from '../../../core/saving/save-game';
import { state } from '../../../core/state';
import { forThisCareer } from '../../../core/this-career';
import { untilShown } from '../../../core/wait';
import { renamePlayer } from '../../../world/industry/rename-player';
import { goToChirp } from '../way';

/** The profile as entered in the form. */
export interface ProfileDraft {
  name: string;
  bio: string;
  location: string;
  link: string;
  birthDate: string;
  /** Null if the picture wasn't changed. */
  banner: string | null;
  picture: string | null;
}

export const profileDraft = (): ProfileDraft => ({
  name: state.name,
  bio: state.chirpBio,
  location: state.chirpLocation,
  link: state.chirpLink,
  birthDate: state.chirpBirthDate,
  banner: null,
  picture: null,
});

/** Saves the profile. An empty name keeps the current one; other empty fields are cleared. */
export function changeProfile({ banner, picture, ...draft }: ProfileDraft): void {
  const name = draft.name.trim();
  // Goes before the other fields because renamePlayer throws on a name that it refuses, and then
  // nothing else of the draft has been written.
  if (!isBlank(name)) renamePlayer(name);
  state.chirpBio = typedOr(draft.bio);
  state.chirpLocation = typedOr(draft.location);
  state.chirpLink = typedOr(draft.link);
  state.chirpBirthDate = draft.birthDate;
  state.chirpBanner = banner ?? state.chirpBanner;
  if (picture) {
    state.avatar = picture;
    state.avatarMotion = false;
  }
}

export async function saveChirpProfile(draft: ProfileDraft): Promise<void> {
  changeProfile(draft);
  goToChirp('profile');
  updateUI();
  // A falsy result leads to the failure toast, but the changed profile stays in the state.
  if (await forThisCareer(untilShown().then(flushSaveNow))) {
    showToast('Profile Updated', 'Changes saved successfully.', 'success');
  } else {
    showToast('Save Failed', "Your new profile isn't stored yet.", 'error');
  }
}
