/*
 * Hands a finished picture to the platform under a cleaned file name and tells the player how it
 * went. The drawing is awaited through `forThisCareer` first, then the result of `handOverPicture`
 * picks the wording from `TAKEN`.
 */
import { showToast } from '../core/page';
import { CareerLeft, forThisCareer } from '../core/this-career';
import { handOverPicture } from '../platform/files';
import { adviceOn } from '../platform/hidden-drawings';

const TAKEN = {
  android: ['Image Exported', 'Saved to Pictures/Corvanta Simulator.'],
  ios: ['Export Ready', 'Choose Save Image or Save to Files.'],
  browser: ['Image Exported', 'The PNG was downloaded.'],
  unsure: ['Export Ready', 'Check that the file has arrived: downloads may not be allowed here.'],
} as const;

/** Saves or shares a PNG picture once it has been drawn, and tells the player the result. */
export async function exportPicture(drawing: Promise<string>, name: string): Promise<void> {
  try {
    const [title, message] = TAKEN[handOverPicture(safeFilename(name), await forThisCareer(drawing))];
    showToast(title, message, 'success');
  } catch (error) {
    // Leaving the career is no failed export, so the caller gets the error and no toast appears.
    if (error instanceof CareerLeft) throw error;
    console.warn('[CVT image export]', error);
    showToast('Export Failed', adviceOn(error, 'The picture could not be saved.'), 'error');
  }
}

const NAMELESS = 'corvanta-sim';

export function safeFilename(name: string): string {
  const safe = name
    .replace(/[^\w.-]+/g, '-')
    .replace(/^-+|-+$/g, '')
    .slice(0, 96);
  // Any ending in .png is dropped before the new one is added: "My Cover.PNG" becomes
  // "My-Cover.png".
  return `${(safe || NAMELESS).replace(/\.png$/i, '')}.png`;
}
