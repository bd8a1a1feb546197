import { forgetStoredPictures } from '../images/stored-pictures';
import { currentSlot } from '../slots/app-state';
import { forgetWrittenChartWorld } from './chart-world-store';
import { saveGame } from './save-game';
import { session } from './session';
import { updateRegistry } from './slot-registry';

/**
 * The browser's data was cleared while the game was open. Other careers are lost, but the running one is still in
 * memory. This stores it again, with everything that belongs to it.
 */
export function writeEverythingAgain(): void {
  forgetStoredPictures();
  forgetWrittenChartWorld();
  void updateRegistry((rows) => {
    for (const slot of Object.keys(rows)) {
      if (!session.isReady || Number(slot) !== currentSlot()) delete rows[slot];
    }
  });
  saveGame();
}
