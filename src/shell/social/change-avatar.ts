import { pickImage, showToast, updateUI } from '../../core/page';
import { keepPicture } from '../../core/saving/picture-intake';
import { state } from '../../core/state';

/** Gives the artist a new face, shown at once and stored before anything else can happen to the game. */
export async function changeAvatar(): Promise<void> {
  const picture = await pickImage();
  if (!picture) return;
  state.avatar = picture;
  state.avatarMotion = false;
  updateUI();
  if (await keepPicture('avatar', picture)) showToast('Success', 'Avatar updated and saved!', 'success');
  else {
    showToast(
      'Save Failed',
      'The avatar is visible, but iOS did not confirm the save. Please retry.',
      'error',
    );
  }
}
