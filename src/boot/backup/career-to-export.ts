import type { ImageStore } from '../../core/images/picture';
import { loadImageStore } from '../../core/images/read-pictures';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import { currentSlot } from '../../core/saving/app-state';
import { loadFromSQLite } from '../../core/saving/career-store';
import {
  CURRENT_VERSION,
  looksLikeRealSave,
  safeStringify,
  type UnwrappedCareer,
} from '../../core/saving/envelope';
import { flushSaveNow } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { buildSlimSave } from '../../core/saving/slim-copy';
import { state } from '../../core/state';
import type { JsonRecord } from '../../platform/store/json';
import { working } from './progress';

export interface CareerToExport extends UnwrappedCareer {
  images: ImageStore;
}

/**
 * The slot's career as the store last confirmed it, with its artwork. Null when there is none. Only a running career
 * that the store cannot give back is taken from memory.
 */
export async function careerToExport(slot: number): Promise<CareerToExport | null> {
  const isOpen = () => slot === currentSlot() && looksLikeRealSave(state);

  let images: ImageStore | null = null;
  if (isOpen() && session.isReady) {
    await working('Creating Backup', 'Saving the latest career changes…');
    // Taken at the moment of the save: some pictures are kept by their place in lists that grow while we wait.
    const pictures = session.hasImages ? takeApart().images : null;
    if (await flushSaveNow().catch(() => false)) images = pictures;
  }

  await working('Creating Backup', 'Reading the protected career data…');
  const stored = await loadFromSQLite(slot);
  if (stored) return { ...stored, images: images ?? (await loadImageStore(slot)) ?? {} };
  if (!isOpen()) return null;

  const running = takeApart();
  // The copy shares its records with the career, which goes on.
  const copy: JsonRecord = JSON.parse(safeStringify(running.slim) ?? 'null');
  return copy && { version: CURRENT_VERSION, state: copy, images: running.images };
}

function takeApart(): { slim: JsonRecord; images: ImageStore } {
  try {
    return splitStateForSave(state);
  } catch (error) {
    console.warn('[BACKUP] pictures could not be taken out', error);
    return { slim: buildSlimSave(state), images: {} };
  }
}
