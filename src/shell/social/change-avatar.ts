import { pickImage, showToast, updateUI } from '../../core/page';
import { keepPicture } from '../../core/saving/picture-intake';
import { state } from '../../core/state';

/** Lets the player choose a new avatar. It is shown and stored at once. */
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
