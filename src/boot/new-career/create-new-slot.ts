import { appState, saveGlobalAppState } from '../../core/saving/app-state';
import { session } from '../../core/saving/session';
import { mirrorMeta, NEW_CAREER, slotRegistry } from '../../core/saving/slot-registry';
import { replaceState } from '../../core/state';
import { switchView } from '../../shell/router/switch-view';
import { resetChartWorld } from '../../world/charts/build-world';
import { initChartData } from '../../world/charts/seed';
import { loadVisualSettings } from '../resume-game';
import { randomizeArtistIdentity } from './dice';
import { switchCreateStep } from './draft';
import { startingCareer } from './starting-career';

/**
 * Opens the creation of a career in a free slot. The career in memory is replaced, not saved: flush it first.
 * Nothing of the new one is stored before its launch.
 */
export function createNewSlot(slot: number): void {
  appState.currentSlot = slot;
  void saveGlobalAppState();

  Object.assign(session, { isReady: false, hasImages: false, hasChartWorld: false, isRendered: false });
  replaceState(startingCareer(slot));
  resetChartWorld();
  initChartData();
  loadVisualSettings.run();

  const row = { slot, name: NEW_CAREER, genre: 'Pop', fans: 0, cash: 0, netWorth: 0, week: 1, avatar: null };
  mirrorMeta({ ...slotRegistry(), [slot]: row });

  switchView('create');
  switchCreateStep(1);
  randomizeArtistIdentity();
}
