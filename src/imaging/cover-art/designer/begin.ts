import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { forThisCareer } from '../../../core/this-career';
import { historyOf } from '../../../shell/making/history';
import type { CoverArtRequest } from '../cover-art-request';
import { toneBehindOn } from './add-photos';
import { type CoverDesign, draft, NEW_TEXT, newDesign } from './design';
import { chosen, isArtworkOpen, tool } from './edit';
import { type CoverWords, laidOut } from './layouts';
import { LAYOUTS, type LayoutKind } from './layouts.data';
import { exportCover } from './paint/export-cover';
import { fontsFor } from './paint/faces';
import { forgetPictures, pictureOf } from './paint/pictures';
import { measured } from './paint/text-line';
import { readableOnPhoto } from './readable';
import { forThisVisit, type Visit, visit } from './visit';

export const designHistory = historyOf(draft);

/** What the layouts write on the cover. Null if it gets its words later. */
export const wordsOf = ({ title = '', isForPrint }: Partial<CoverArtRequest>): CoverWords | null =>
  isForPrint ? null : { title, artist: state.name };

export function inLayout(design: CoverDesign, kind: LayoutKind, words: CoverWords | null): CoverDesign {
  if (!words) return { ...laidOut(design, kind, { title: '', artist: '' }, measured), texts: design.texts };
  const next = laidOut(design, kind, words, measured);
  const photo = next.bgType === 'image' && next.bgImage && pictureOf(next.bgImage);
  if (!photo) return next;
  return { ...next, texts: readableOnPhoto(next, toneBehindOn(photo)) };
}

/** Fills the designer, which is open already, with a new cover. */
export async function beginDesign(open: Visit): Promise<void> {
  const words = wordsOf(open);
  const letters = Object.values(LAYOUTS).flatMap(({ title, artist }) => [
    { ...NEW_TEXT, ...title, text: words?.title ?? '' },
    { ...NEW_TEXT, ...artist, text: words?.artist ?? '' },
  ]);
  const isOpen = await forThisVisit(forThisCareer(fontsFor(letters)).then(() => true));
  if (!isOpen) return;
  chosen.set(null);
  tool.set('background');
  draft.set(words ? inLayout(newDesign(), 'minimal', words) : newDesign());

  visit.set({
    ...open,
    leave() {
      if (isArtworkOpen.value) isArtworkOpen.set(false);
      else close();
    },
  });
}

function close(): void {
  visit.set(null);
  chosen.set(null);
  isArtworkOpen.set(false);
  forgetPictures();
}

/** Draws the finished cover and hands it over. */
export async function useCover(): Promise<void> {
  const design = draft.value;
  const open = visit.value;
  if (!design || !open) return;
  let cover: string | null;
  try {
    cover = await forThisVisit(exportCover(design));
  } catch (fault) {
    console.error('The cover was not written', fault);
    if (visit.value === open) {
      showToast(
        'Save Failed',
        'One of the selected images could not be saved. Try choosing it again.',
        'error',
      );
    }
    return;
  }
  if (!cover) return;
  close();
  // If the cover is stored at once, the screen that asked for it says so instead.
  showToast('Your cover is ready.', 'success');
  await open.use(cover);
}
