import { onPicturePicked } from '../../platform/picked-pictures';
import type { JsonRecord } from '../../platform/store/json';
import { iosShell } from '../../platform/store/shells';
import { performActualSave } from '../saving/checkpoint';
import { state } from '../state';
import { wait } from '../wait';
import { recompressDataUrl } from './intake';

/** About 105 KB of picture. */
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
    console.warn('[PHOTO]', error);
  } finally {
    running = false;
  }
}

async function shrinkAll(places: Place[]): Promise<number> {
  let shrunk = 0;
  for (const [holder, field] of places) {
    const photo = holder[field];
    if (typeof photo !== 'string' || !photo.startsWith('data:image')) continue;
    const smaller = await recompressDataUrl(photo, 512, 0.7);
    // The player may have chosen another one meanwhile.
    if (smaller && smaller.length < photo.length && holder[field] === photo) {
      holder[field] = smaller;
      shrunk += 1;
    }
    await wait(30);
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
