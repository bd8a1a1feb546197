import { onPicturePicked } from '../../platform/picked-pictures';
import { redrawDataUrl } from '../../platform/pictures';
import type { JsonRecord } from '../../platform/store/json';
import { iosShell } from '../../platform/store/shells';
import { mergeImageStore } from '../images/write-pictures';
import { saveGame } from '../page';
import { currentSlot } from '../slots/app-state';
import { state } from '../state';
import { CareerLeft, forThisCareer } from '../this-career';
import { wait } from '../wait';
import { performActualSave } from './checkpoint';
import { flushSaveNow } from './save-game';

/** A smaller JPEG of a picture that is already a data URL, or nothing when it cannot be drawn. */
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
 * Takes a picture of the running career to durable storage now instead of with the next regular save: the phone may
 * suspend the game soon after the player picked it. `null` removes it. True once both copies are confirmed.
 */
export async function keepPicture(key: string, picture: string | null): Promise<boolean> {
  const isStored = (await settled(() => mergeImageStore(currentSlot(), { [key]: picture }))) === true;
  saveGame();
  const isSaved = (await settled(flushSaveNow)) === true;
  return isStored && isSaved;
}

async function settled(write: () => Promise<unknown>): Promise<unknown> {
  try {
    return await write();
  } catch (error) {
    console.warn('[IMG]', error);
    return false;
  }
}

/** What counts as too large: about 105 KB of picture. */
const BIG = 140_000;
const DEEPEST = 8;

type Place = [holder: JsonRecord, field: string];

/** Every place of a career that holds a photo far larger than the game shows. */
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

/** Drawings keep their size: as photos they would lose their edges. */
function isBigPhoto(value: unknown): boolean {
  return (
    typeof value === 'string' &&
    value.length > BIG &&
    value.startsWith('data:image') &&
    !value.startsWith('data:image/svg')
  );
}

let running = false;

/** Shrinks the photos that came into the running career without the usual intake, one at a time. */
export async function compressOversizedImagesInSave(): Promise<void> {
  if (running) return;
  running = true;
  try {
    const shrunk = await shrinkAll(collectBigImages(state));
    if (shrunk === 0) return;
    console.info(`[CVT] photo sweep: shrank ${shrunk} image(s)`);
    performActualSave();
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
    // The player may have chosen another one meanwhile.
    if (smaller && smaller.length < photo.length && holder[field] === photo) {
      holder[field] = smaller;
      shrunk += 1;
    }
    await forThisCareer(wait(30));
  }
  return shrunk;
}

let sweep: ReturnType<typeof setTimeout> | undefined;

/** On iOS a career has little room, and not every picker takes its pictures through the intake. */
export function shrinkAfterUploads(): void {
  onPicturePicked(() => {
    if (!iosShell()) return;
    clearTimeout(sweep);
    sweep = setTimeout(compressOversizedImagesInSave, 3_000);
  });
}
