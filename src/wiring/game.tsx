/*
 * Puts the game together and hands it to the launcher. The imports without names run for their
 * effect and fill the lists of steps that other modules work through. `joinGame` then gives the
 * core its functions for the page, sets the screens, installs the listeners and returns the
 * services. The game's remaining parts are fetched in the background, so the launcher doesn't wait
 * for them.
 */
import * as services from '../boot/game-services';
import { installSaveTriggers } from '../boot/page-life/save-triggers';
import { gameScreens } from '../boot/phone';
import { restart } from '../boot/slots/switch-slot';
import type { Game } from '../boot/the-game';
import { LevelUpCard } from '../career/levels/level-up-card';
import { setPage } from '../core/page';
import { providePassingTime } from '../core/passing-time';
import { shrinkAfterUploads } from '../core/saving/picture-intake';
import { saveGame } from '../core/saving/save-game';
import { DesignerLayer } from '../imaging/cover-art/designer/designer-layer';
import { CropLayer } from '../imaging/crop/crop-layer';
import { pickImages } from '../imaging/pick-images';
import { onVisibilityChange } from '../platform/page-life';
import { showToast } from '../shell/alerts/alert-history';
import { Frame } from '../shell/frame';
import { restartWith } from '../shell/on-demand';
import { expectSlowPhone } from '../shell/performance/adaptive-check';
import { updateUI } from '../shell/router/refresh';
import { open } from '../shell/router/switch-view';
import { closeMembershipHub } from '../tools/hub/hub-tab';
import { showPictures } from '../ui/shown-pictures';
import '../ui/game.css';
import '../ui/icons.css';
import './backups';
import './award-nights';
import './display';
import './features';
import './load';
import './lost-songs';
import './native';
import './release';
import './save';
import './settings';
import './view-change';
import { fetchAhead } from './fetch-ahead';

/**
 * Connects the game to the launcher. The files in this folder list everything that happens at certain moments, in
 * order.
 */
export function joinGame(): Game {
  // This is the same module that `fetchAhead` asks for first, so it has often arrived by the time
  // it is needed.
  providePassingTime(() => import('./soon'));
  // Code that imports `showToast` and the like from `core/page` reaches these functions without
  // depending on the shell, so this has to come before anything calls them.
  setPage({ showToast, updateUI, saveGame, open, pickImages });
  gameScreens.set(Screens);
  installSaveTriggers();
  // The callback runs on both changes, but the hub closes only when the page becomes hidden.
  onVisibilityChange((isHidden) => isHidden && closeMembershipHub());
  restartWith(restart);
  showPictures();
  shrinkAfterUploads();
  expectSlowPhone();
  fetchAhead();
  return services;
}

/**
 * A `const` can't be used before its line has run. `joinGame` may name it further up because it is
 * called after the module has loaded.
 */
const Screens = () => (
  <>
    <Frame />
    <LevelUpCard />
    <DesignerLayer />
    <CropLayer />
  </>
);
