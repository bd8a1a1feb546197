import { onPicturePicked } from '../../platform/page-life';
import { redrawDataUrl } from '../../platform/pictures';
import type { JsonRecord } from '../../platform/store/json';
import { iosShell } from '../../platform/store/shells';
import { slotPictures } from '../images/stored-pictures';
import { currentSlot } from '../slots/app-state';
import { state } from '../state';
import { CareerLeft, forThisCareer } from '../this-career';
import { wait } from '../wait';
import { markChanged } from './changes';
import { noteSmaller } from './past-pictures';
import { flushSaveNow, saveGame } from './save-game';

/** Turns a data URL into a smaller JPEG. Null if the picture can't be drawn. */
export async function recompressDataUrl(
  dataUrl: string,
  longestEdge: number,
  quality: number,
): Promise<string | null> {
  try {
    return await redrawDataUrl(dataUrl, { longestEdge, quality });
  } catch {
    return null;
  }
}

/**
 * Saves the career at once and tells whether it has arrived, for screens that say so. Null removes the picture. No other
 * screen needs this: every save stores the pictures that are new in the career.
 */
export async function keepPicture(key: string, picture: string | null): Promise<boolean> {
  slotPictures(currentSlot()).owed.set(key, picture);
  markChanged();
  return flushSaveNow();
}

/** The length of a data URL that counts as too large, about 105 KB of picture. */
const BIG = 140_000;
const DEEPEST = 8;

type Place = [holder: JsonRecord, field: string];

/** All places in the career with a photo that is much larger than the game needs. */
export function collectBigImages(root: object): Place[] {
  const places: Place[] = [];
  const seen = new Set<object>();
  const collect = (holder: object, depth: number) => {
    if (depth > DEEPEST || seen.has(holder)) return;
    seen.add(holder);
    for (const [field, value] of Object.entries(holder)) {
      if (isBigPhoto(value)) places.push([holder as JsonRecord, field]);
      else if (typeof value === 'object' && value !== null) collect(value, depth + 1);
    }
  };
  collect(root, 0);
  return places;
}

/** Drawings are left alone: as JPEG they would get blurred edges. */
function isBigPhoto(value: unknown): value is string {
  return (
    typeof value === 'string' &&
    value.length > BIG &&
    value.startsWith('data:image') &&
    !value.startsWith('data:image/svg')
  );
}

let running = false;

/**
 * Shrinks oversized photos in the running career, one at a time. Photos picked through `pickImage` are small already.
 */
export async function compressOversizedImagesInSave(): Promise<void> {
  if (running) return;
  running = true;
  try {
    const shrunk = await shrinkAll(collectBigImages(state));
    if (shrunk === 0) return;
    console.info(`[CVT] photo sweep: shrank ${shrunk} image(s)`);
    saveGame();
  } catch (error) {
    if (!(error instanceof CareerLeft)) console.warn('[PHOTO]', error);
  } finally {
    running = false;
  }
}

async function shrinkAll(places: Place[]): Promise<number> {
  let shrunk = 0;
  for (const [holder, field] of places) {
    const photo = holder[field];
    if (typeof photo !== 'string' || !photo.startsWith('data:image')) continue;
    const smaller = await forThisCareer(recompressDataUrl(photo, 512, 0.7));
    // The player may have chosen another picture in the meantime.
    if (smaller && smaller.length < photo.length && holder[field] === photo) {
      holder[field] = smaller;
      noteSmaller(photo, smaller);
      shrunk += 1;
    }
    await forThisCareer(wait(30));
  }
  return shrunk;
}

let sweep: ReturnType<typeof setTimeout> | undefined;

/** iOS has little room for a career, and some pickers don't use `pickImage`. */
export function shrinkAfterUploads(): void {
  onPicturePicked(() => {
    if (!iosShell()) return;
    clearTimeout(sweep);
    sweep = setTimeout(compressOversizedImagesInSave, 3_000);
  });
}
