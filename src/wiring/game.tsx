import { useEffect } from 'preact/hooks';
import * as services from '../boot/game-services';
import { isLauncherShown } from '../boot/launcher/launcher';
import { installSaveTriggers } from '../boot/page-life/save-triggers';
import { gameScreens } from '../boot/phone';
import type { Game } from '../boot/the-game';
import { LevelUpCard } from '../career/levels/level-up-card';
import { setPage } from '../core/page';
import { fetchPassingTime, providePassingTime } from '../core/passing-time';
import { shrinkAfterUploads } from '../core/saving/picture-intake';
import { saveGame } from '../core/saving/save-game';
import { DesignerLayer } from '../imaging/cover-art/designer/designer-layer';
import { CropLayer } from '../imaging/crop/crop-layer';
import { pickImages } from '../imaging/pick-images';
import { StudioTab } from '../music/studio-tab/feature';
import { beginAnewBy } from '../platform/fetch-part';
import { onVisibilityChange } from '../platform/page-life';
import { reloadPage } from '../platform/reload';
import { showToast } from '../shell/alerts/alert-history';
import { beginAnew } from '../shell/begin-anew';
import { WorldView } from '../shell/feature';
import { Frame } from '../shell/frame';
import { ignoreRestlessTaps } from '../shell/guards/restless-taps';
import { expectSlowPhone } from '../shell/performance/adaptive-check';
import { updateUI } from '../shell/router/refresh';
import { open } from '../shell/router/switch-view';
import { fetchAhead } from '../shell/when-fetched';
import { closeMembershipHub } from '../tools/hub/hub-tab';
import { whenAtRest } from '../ui/at-rest';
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

/**
 * Connects the game to the launcher. The files in this folder list everything that happens at certain moments, in
 * order.
 */
export function joinGame(): Game {
  providePassingTime(() => import('./passing-time'));
  beginAnewBy(async () => {
    if (!isLauncherShown()) return beginAnew();
    // The career behind the launcher isn't where the player wants to go.
    if (!services.runningCareer() || (await services.flushSaveNow())) reloadPage();
  });
  setPage({ showToast, updateUI, saveGame, open, pickImages });
  gameScreens.set(Screens);
  installSaveTriggers();
  onVisibilityChange((isHidden) => isHidden && closeMembershipHub());
  ignoreRestlessTaps(document);
  showPictures();
  shrinkAfterUploads();
  expectSlowPhone();
  return services;
}

function Screens() {
  // Loads the next weeks and the studio in advance, because that's where most players go first, and then what other taps
  // need. What fails is loaded on the first tap.
  useEffect(() => {
    // The dashboard doesn't need these tabs, but they are only one tap away. So they come while the launcher is open.
    for (const tab of [StudioTab, WorldView]) void tab.fetch().catch(() => {});
    const next = fetchPassingTime().catch(() => {});
    const goOn = () => next.then(() => import('../music/studio/pages')).then(fetchAhead);
    return whenAtRest(() => void goOn().catch(() => {}));
  }, []);
  return (
    <>
      <Frame />
      <LevelUpCard />
      <DesignerLayer />
      <CropLayer />
    </>
  );
}
