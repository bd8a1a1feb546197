/*
 * Lets the player choose a 16:9 picture as the channel's banner.
 */
import { pickImage, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

export async function chooseBanner(): Promise<void> {
  const banner = await pickImage({ shape: '16:9' });
  // Without a picture the old banner stays and no message appears.
  if (!banner) return;
  state.youtubeBanner = banner;
  updateUI();
  showToast('Updated', 'Banner updated successfully!', 'info');
}
