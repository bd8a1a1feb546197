/*
 * Starts, ends and saves a visit to the cover designer. `beginDesign` announces the visit, waits
 * for the fonts and only then sets the draft. `useCover` exports that draft, gives it to the `use`
 * of the request and closes the designer. The visit and the draft are shared state, and after each
 * wait the code makes sure that the same visit is still open.
 */
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { forThisCareer } from '../../../core/this-career';
import { adviceOn } from '../../../platform/hidden-drawings';
import type { CoverArtRequest } from '../cover-art-request';
import { allPicturesPlaced } from './add-photos';
import { draft, NEW_TEXT, newDesign } from './design';
import { isArtworkOpen } from './edit';
import { forgetSteps, recordStep } from './history';
import type { CoverWords } from './layouts';
import { LAYOUTS } from './layouts.data';
import { NEW_GRADIENT, ownGradient } from './own-gradient';
import { exportCover } from './paint/export-cover';
import { fontsFor } from './paint/faces';
import { forgetPictures } from './paint/pictures';
import { chosen, tool } from './selection';
import { forThisVisit, type Visit, visit } from './visit';

/** What the layouts write on the cover. Null if it gets its words later. */
export const wordsOf = ({ title = '', isForPrint }: Partial<CoverArtRequest>): CoverWords | null =>
  isForPrint ? null : { title, artist: state.name };

/** Opens the designer with a new cover. */
export async function beginDesign(open: Visit): Promise<void> {
  // Must come before the fonts are awaited, because `forThisVisit` ties the waiting to the current
  // visit.
  visit.set(open);
  const words = wordsOf(open);
  // The buttons of the layouts show these texts.
  const letters = Object.values(LAYOUTS).flatMap(({ title, artist }) => [
    { ...NEW_TEXT, ...title, text: words?.title ?? '' },
    { ...NEW_TEXT, ...artist, text: words?.artist ?? '' },
  ]);
  const isOpen = await forThisVisit(forThisCareer(fontsFor(letters)).then(() => true));
  if (!isOpen) return;
  chosen.set(null);
  tool.set('background');
  // The draft is in place before the first step is recorded, and the steps of an earlier cover are
  // gone by then.
  draft.set(newDesign());
  forgetSteps();
  recordStep();
  visit.set({
    ...open,
    // Going back closes the artwork page first, if it is open, and only the next time the
    // designer.
    leave() {
      if (isArtworkOpen.value) isArtworkOpen.set(false);
      else close();
    },
  });
}

function close(): void {
  visit.set(null);
  draft.set(null);
  chosen.set(null);
  ownGradient.set(NEW_GRADIENT);
  isArtworkOpen.set(false);
  forgetSteps();
  forgetPictures();
}

/** Draws the finished cover and hands it over. If that fails, the player can go on designing. */
export async function useCover(): Promise<void> {
  // Kept to compare by identity later, since another visit may have begun in the meantime.
  const open = visit.value;
  if (!open) return;
  try {
    await allPicturesPlaced();
    const cover = draft.value && (await forThisVisit(exportCover(draft.value)));
    if (!cover) return;
    // Awaited within the `try`, so a cover that can't be stored also leaves the designer open.
    await open.use(cover);
  } catch (fault) {
    console.error('Cover designer export failed', fault);
    if (visit.value !== open) return;
    showToast(
      'Save Failed',
      adviceOn(fault, 'One of the selected images could not be saved. Try choosing it again.'),
      'error',
    );
    return;
  }
  // If the player left while the cover was being stored, a newer visit must not be closed.
  if (visit.value === open) close();
  showToast('Cover Saved', 'Your finished design is ready.', 'success');
}
