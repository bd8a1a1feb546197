import { useEffect } from 'preact/hooks';
import * as services from '../boot/game-services';
import { installSaveTriggers } from '../boot/page-life/save-triggers';
import { gameScreens } from '../boot/phone';
import type { Game } from '../boot/the-game';
import { LevelUpCard } from '../career/levels/level-up-card';
import { setPage } from '../core/page';
import { shrinkAfterUploads } from '../core/saving/picture-intake';
import { saveGame } from '../core/saving/save-game';
import { CropLayer } from '../imaging/crop/crop-layer';
import { pickImages } from '../imaging/pick-images';
import { showToast } from '../shell/alerts/alert-history';
import { Frame } from '../shell/frame';
import { payOnceForDoubleTaps } from '../shell/guards/second-taps';
import { expectSlowPhone } from '../shell/performance/adaptive-check';
import { open } from '../shell/router/open';
import { updateUI } from '../shell/router/refresh';
import { whenAtRest } from '../ui/at-rest';
import { showPictures } from '../ui/shown-pictures';
import '../ui/game.css';
import '../ui/icons.css';
import './backups';
import './charts';
import './display';
import './features';
import './first-week';
import './load';
import './lost-songs';
import './native';
import './release';
import './save';
import './settings';
import './view-change';
import './week';

/**
 * Connects the game to the launcher. The files in this folder list everything that happens at certain moments, in
 * order.
 */
export function joinGame(): Game {
  setPage({ showToast, updateUI, saveGame, open, pickImages });
  gameScreens.set(Screens);
  installSaveTriggers();
  payOnceForDoubleTaps(document);
  showPictures();
  shrinkAfterUploads();
  expectSlowPhone();
  return services;
}

function Screens() {
  // Loads the studio in advance, because most players open it first. If this fails, it is loaded on the first tap.
  useEffect(() => whenAtRest(() => void import('../music/studio/pages').catch(() => {})), []);
  return (
    <>
      <Frame />
      <LevelUpCard />
      <CropLayer />
    </>
  );
}
