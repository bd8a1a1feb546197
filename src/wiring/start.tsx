import { render } from 'preact';
import { Launcher } from '../boot/launcher/launcher-view';
import { installSaveTriggers } from '../boot/page-life/save-triggers';
import { startGame } from '../boot/start-game';
import { LevelUpCard } from '../career/levels/level-up-card';
import { shrinkAfterUploads } from '../core/images/shrink-photos';
import { usePage } from '../core/page';
import { saveGame } from '../core/saving/save-game';
import { browserStore } from '../platform/store/browser-store';
import { useStore } from '../platform/store/store';
import { Frame } from '../shell/frame';
import { installGuards } from '../shell/guards/install-guards';
import { showToast } from '../shell/overlays/toast';
import { updateUI } from '../shell/router/refresh';
import './apps';
import './backups';
import './charts';
import './display';
import './first-week';
import './load';
import { publishForShells } from './native';
import './save';
import { open } from './screens';
import './settings';
import './view-change';
import { views } from './views';

/** Puts the page together. Everything that happens at once or in an order is listed in this folder. */
export function start(): void {
  installGuards(window);
  useStore(browserStore());
  usePage({ showToast, updateUI, saveGame, open });
  render(<Frame views={views} extras={[Launcher, LevelUpCard]} />, document.getElementById('game')!);
  publishForShells();
  installSaveTriggers();
  shrinkAfterUploads();
  void startGame();
}
