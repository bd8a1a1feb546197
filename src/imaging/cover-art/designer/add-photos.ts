import { pickImage, pickImages, showToast } from '../../../core/page';
import { draft } from './design';
import { addImage } from './edit';
import { load } from './pictures';
import { forThisVisit } from './visit';

/** Sharp even if the photo fills the cover. */
const LONGEST_EDGE = 1400;

/** Puts photos on the cover, in their own shape. Cut-out ones stay transparent. */
export async function addPhotos(): Promise<void> {
  const wish = { shape: 'whole', longestEdge: LONGEST_EDGE, keepsTransparency: true } as const;
  for (const photo of (await forThisVisit(pickImages(wish))) ?? []) await addPicture(photo);
}

/** Puts a picture on the cover: a data URL, or the path of a stock picture. */
export async function addPicture(src: string): Promise<void> {
  try {
    const picture = await forThisVisit(load(src));
    if (picture) addImage(src, { width: picture.naturalWidth, height: picture.naturalHeight });
  } catch {
    showToast('Image Failed', 'That image could not be prepared. Try a different one.', 'error');
  }
}

export async function changeBackgroundPhoto(): Promise<void> {
  const bgImage = await forThisVisit(pickImage({ longestEdge: LONGEST_EDGE }));
  if (bgImage) draft.change({ bgType: 'image', bgImage });
}
