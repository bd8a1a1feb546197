import { pickImage, pickImages, showToast } from '../../../core/page';
import { addImage, putPhotoBehind, type Spot, spotsFor } from './edit';
import { load, toneAt } from './paint/pictures';
import { boxOf } from './place';
import type { ToneBehind } from './readable';
import { forThisVisit } from './visit';

/** Sharp even if the photo fills the cover. */
const LONGEST_EDGE = 1400;

/** Puts photos on the cover, in their own shape. Cut-out ones stay transparent. */
export async function addPhotos(): Promise<void> {
  const wish = { shape: 'whole', longestEdge: LONGEST_EDGE, keepsTransparency: true } as const;
  const photos = (await forThisVisit(pickImages(wish))) ?? [];
  const spots = spotsFor(photos.length);
  for (const [place, photo] of photos.entries()) await addPicture(photo, spots[place]);
}

/** Puts a picture on the cover: a data URL, or the path of a stock picture. */
export async function addPicture(src: string, spot?: Spot): Promise<void> {
  const picture = await decoded(src);
  if (picture) addImage(src, { width: picture.naturalWidth, height: picture.naturalHeight }, spot);
}

export async function changeBackgroundPhoto(): Promise<void> {
  const photo = await forThisVisit(pickImage({ longestEdge: LONGEST_EDGE }));
  const picture = photo && (await decoded(photo));
  if (picture) putPhotoBehind(photo, toneBehindOn(picture));
}

export const toneBehindOn =
  (photo: HTMLImageElement): ToneBehind =>
  (lines) =>
    toneAt(
      photo,
      lines.map((line) => boxOf('texts', line)),
    );

/** Null if the picture can't be used, or no longer. */
async function decoded(src: string): Promise<HTMLImageElement | null> {
  try {
    return await forThisVisit(load(src));
  } catch {
    showToast('Image Failed', 'That image could not be prepared. Try a different one.', 'error');
    return null;
  }
}
