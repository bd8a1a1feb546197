import { pickImage, pickImages, showToast } from '../../../core/page';
import { addImage } from './edit';
import { changeDesign } from './history';
import { load } from './paint/pictures';
import { forThisVisit } from './visit';

/** Sharp even if the photo fills the cover. */
const LONGEST_EDGE = 1400;

/** Puts photos on the cover. Cut-out ones stay transparent. */
export async function addPhotos(): Promise<void> {
  const wish = { longestEdge: LONGEST_EDGE, keepsTransparency: true };
  for (const photo of (await forThisVisit(pickImages(wish))) ?? [])
    if (await isUsable(photo)) addImage(photo);
}

export async function changeBackgroundPhoto(): Promise<void> {
  const bgImage = await forThisVisit(pickImage({ longestEdge: LONGEST_EDGE }));
  if (bgImage && (await isUsable(bgImage))) changeDesign({ bgType: 'image', bgImage, swatch: undefined });
}

/** False if the photo can't be used, or no longer. */
async function isUsable(photo: string): Promise<boolean> {
  try {
    return Boolean(await forThisVisit(load(photo)));
  } catch {
    showToast('Image Failed', 'That image could not be prepared. Try a different one.', 'error');
    return false;
  }
}

/** Puts a stock picture on the cover. */
export async function addArtwork(path: string): Promise<void> {
  showToast('Preparing Image', 'Loading the selected game asset…', 'info');
  try {
    if (!(await forThisVisit(load(path)))) return;
  } catch {
    showToast('Image Failed', 'That game asset could not be prepared. Please try again.', 'error');
    return;
  }
  addImage(path);
  showToast('Image Added', 'The selected game asset is ready to design.', 'success');
}
