import { render } from 'preact';
import { Launcher } from '../boot/launcher/launcher-view';
import { stepBack } from '../boot/page-life/native-calls';
import { stopPlaying } from '../boot/page-life/one-page';
import { installSaveTriggers } from '../boot/page-life/save-triggers';
import { startGame } from '../boot/start-game';
import { LevelUpCard } from '../career/levels/level-up-card';
import { shrinkAfterUploads } from '../core/images/intake';
import { usePage } from '../core/page';
import { saveGame } from '../core/saving/save-game';
import { CropLayer } from '../imaging/crop/crop-layer';
import { pickImages } from '../imaging/pick-images';
import { browserStore } from '../platform/store/browser-store';
import { setStore } from '../platform/store/store';
import { onBackKey, onBrowserBack } from '../platform/way-back';
import { Frame } from '../shell/frame';
import { installGuards } from '../shell/guards/install-guards';
import { showToast } from '../shell/overlays/toast';
import { open } from '../shell/router/open';
import { goBack } from '../shell/router/path';
import { updateUI } from '../shell/router/refresh';
import './backups';
import './charts';
import './display';
import './features';
import './first-week';
import './load';
import { publishForShells } from './native';
import './release';
import './save';
import './settings';
import './view-change';
import './week';

/** Puts the page together. Everything that happens at once or in an order is listed in this folder. */
export function start(): void {
  installGuards(window);
  setStore(browserStore('corvanta', stopPlaying));
  usePage({ showToast, updateUI, saveGame, open, pickImages });
  render(<Frame extras={[Launcher, LevelUpCard, CropLayer]} />, document.getElementById('game')!);
  publishForShells();
  onBackKey(goBack);
  onBrowserBack(stepBack);
  installSaveTriggers();
  shrinkAfterUploads();
  void startGame();
}
