import { slotPictures } from '../../core/images/stored-pictures';
import { lastStored } from '../../core/saving/changes';
import { session } from '../../core/saving/session';
import { leaveUnsaved, saveTrouble } from '../../core/saving/trouble';
import { currentSlot } from '../../core/slots/app-state';
import { takeGameOver } from '../../platform/other-pages';
import { reloadPage } from '../../platform/reload';
import { showCover } from '../../shell/overlays/covers';
import { EmptyState } from '../../ui/empty-state';
import { game } from '../the-game';

/** Resolves when no other page of this browser has the game open. This page stops when a later one is opened. */
export const becomeTheOnlyPage = (): Promise<void> => takeGameOver(leaveGame);

async function leaveGame(): Promise<void> {
  showCover('taken-over', 'Open in Another Tab', TakenOver);
  const isSafe = !session.isReady || (await game.value?.flushCareerAlone());
  session.isTakenOver = true;
  leaveUnsaved(isSafe ? null : lastStored.week);
  // Pictures that only this page has can still be exported.
  const { owed, carried } = slotPictures(currentSlot());
  const isWhole = [...owed].every(([key, picture]) => carried[key] === picture);
  if (session.isReady && isSafe && !isWhole)
    saveTrouble.set({ since: lastStored.week, missing: 'pictures', reason: 'unknown' });
}

/** Stops the game in this page, because a later one has taken over and nothing can be saved here any more. */
export function stopPlaying(): void {
  if (session.isTakenOver) return;
  session.isTakenOver = true;
  leaveUnsaved(saveTrouble.value?.since ?? null);
  showCover('taken-over', 'Open in Another Tab', TakenOver);
}

function TakenOver() {
  return (
    <div class="flex h-full items-center justify-center">
      <EmptyState icon="clone" title="Open in Another Tab">
        <p>Only one tab can play at a time.</p>
        {/* Not a `MainButton`, which knows prices: this is part of the first script. */}
        <button type="button" class="wide-button main-button" onClick={() => reloadPage()}>
          Play Here
        </button>
      </EmptyState>
    </div>
  );
}
