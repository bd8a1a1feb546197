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
 * What a player waits for when they open the page: the splash and the launcher. Everything else in this folder comes
 * with the game, behind them. `scripts/first-script.mjs` watches how much this is.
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

/** What the native shells call on the page by name. */
function publishForShells(): void {
  Object.assign(window, nativeReplies, {
    flushSaveForNative,
    handleAndroidBack,
    handleNativeResume,
    handleNativeMemoryPressure,
    cvtRestoreRecoveredSession,
    // Shells call it after a fault; the game has no banner that would have to go.
    __cvtShowRecoveryBanner() {},
  });
}
