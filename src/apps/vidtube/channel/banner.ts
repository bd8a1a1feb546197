import { pickImage, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';

/** As wide as sharp phones show it: being so low, it still is smaller than a cover. */
const WIDTH = 1_080;

export async function chooseBanner(): Promise<void> {
  const banner = await pickImage({ shape: '16:5', longestEdge: WIDTH });
  if (!banner) return;
  state.youtubeBanner = banner;
  updateUI();
  showToast('Updated', 'Banner updated successfully!', 'info');
}
