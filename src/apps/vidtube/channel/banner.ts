import { pickImage, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

/** In pixels: sharp on every phone. The banner is so low that it still takes less space than a cover. */
const WIDTH = 1_080;

export async function chooseBanner(): Promise<void> {
  const banner = await pickImage({ shape: '16:5', longestEdge: WIDTH });
  if (!banner) return;
  state.youtubeBanner = banner;
  updateUI();
  showToast('Updated', 'Banner updated successfully!', 'info');
}
