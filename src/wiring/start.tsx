import { render } from 'preact';
import {
  cvtRestoreRecoveredSession,
  flushSaveForNative,
  handleAndroidBack,
  handleNativeMemoryPressure,
  handleNativeResume,
  stepBack,
} from '../boot/page-life/native-calls';
import { stopPlaying } from '../boot/page-life/one-page';
import { Phone } from '../boot/phone';
import { startGame } from '../boot/start-game';
import { game, provideGame } from '../boot/the-game';
import { setPage } from '../core/page';
import { browserStore } from '../platform/store/browser-store';
import { nativeReplies, setStore } from '../platform/store/store';
import { onBackKey, onBrowserBack } from '../platform/way-back';
import { installGuards } from '../shell/guards/install-guards';
import { followPhonesText } from '../shell/look/large-text';
import { closeFrontmost } from '../shell/overlays/front';
import { readNotice, toast } from '../shell/overlays/toast';

/**
 * Starts the splash and the launcher. Players wait for everything in here, so keep it small: `scripts/first-script.mjs`
 * checks its size. The rest of this folder is loaded with the game.
 */
export function start(): void {
  installGuards(window);
  followPhonesText();
  const onEmptied = () => game.value?.writeEverythingAgain();
  setStore(browserStore('corvanta', { onTakenOver: stopPlaying, onEmptied }));
  setPage({ showToast: (...said) => toast.set(readNotice(...said)) });
  provideGame(async () => (await import('./game')).joinGame());
  render(<Phone />, document.getElementById('game')!);
  publishForShells();
  onBackKey(() => closeFrontmost() || game.value?.goBack());
  onBrowserBack(stepBack);
  void startGame();
}

/** Makes functions available to the native shells, which call them by name. */
function publishForShells(): void {
  Object.assign(window, nativeReplies, {
    flushSaveForNative,
    handleAndroidBack,
    handleNativeResume,
    handleNativeMemoryPressure,
    cvtRestoreRecoveredSession,
    // Shells call this after a crash. The game has no such banner, so there is nothing to do.
    __cvtShowRecoveryBanner() {},
  });
}
