import { pickImage, pickImages, showToast } from '../../../core/page';
import { addImage } from './edit';
import { changeDesign } from './history';
import { load } from './paint/pictures';
import { forThisVisit, visit } from './visit';

/** Sharp even if the photo fills the cover. */
const LONGEST_EDGE = 1400;

/** Pictures that were chosen and are still on their way to the cover. */
const coming = new Set<Promise<unknown>>();
// The next cover doesn't wait for pictures of one that was given up.
visit.subscribe(() => {
  if (!visit.value) coming.clear();
});

/** A cover is saved with all pictures that were chosen for it. */
export const allPicturesPlaced = (): Promise<unknown> => Promise.allSettled(coming);

/** Lets the player choose photos, which then belong to the cover, although it takes a while until they are there. */
async function choose(
  photos: (onChosen: () => void) => Promise<readonly (string | null)[]>,
  put: (photo: string) => void,
): Promise<void> {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  try {
    const chosen = await forThisVisit(photos(() => coming.add(arrival)));
    await Promise.all((chosen ?? []).map((photo) => photo && placePhoto(photo, put)));
  } finally {
    coming.delete(arrival);
    arrive();
  }
}

/** Puts a picture in its place as soon as it can be drawn. False if it can't be used. */
async function place(src: string, put: (src: string) => void): Promise<boolean> {
  const job = forThisVisit(load(src)).then((picture) => picture && put(src));
  coming.add(job);
  try {
    await job;
    return true;
  } catch {
    return false;
  } finally {
    coming.delete(job);
  }
}

async function placePhoto(photo: string, put: (photo: string) => void): Promise<void> {
  if (!(await place(photo, put)))
    showToast('Image Failed', 'That image could not be prepared. Try a different one.', 'error');
}

/** Puts photos on the cover. Cut-out ones stay transparent. */
export async function addPhotos(): Promise<void> {
  const wish = { longestEdge: LONGEST_EDGE, keepsTransparency: true };
  await choose((onChosen) => pickImages({ ...wish, onChosen }), addImage);
}

export async function changeBackgroundPhoto(): Promise<void> {
  await choose(
    async (onChosen) => [await pickImage({ longestEdge: LONGEST_EDGE, onChosen })],
    (bgImage) => changeDesign({ bgType: 'image', bgImage, swatch: undefined }),
  );
}

/** Puts a stock picture on the cover. */
export async function addArtwork(path: string): Promise<void> {
  showToast('Preparing Image', 'Loading the selected game asset…', 'info');
  const add = (src: string) => {
    addImage(src);
    showToast('Image Added', 'The selected game asset is ready to design.', 'success');
  };
  if (!(await place(path, add)))
    showToast('Image Failed', 'That game asset could not be prepared. Please try again.', 'error');
}
