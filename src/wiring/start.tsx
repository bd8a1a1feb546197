/**
 * The game is loaded in parts (`scripts/parts.mjs`), each with one script and one style sheet. This one is the splash
 * and the launcher. While the splash is showing, `game.tsx` loads what every career needs at once. `fetch-ahead.ts` then
 * brings `soon.ts` and, when a career is open, the apps and `rest.ts`. From then on, nothing that the network does matters. The
 * launcher talks to the game through `boot/the-game.ts`.
 *
 * The build limits the first two parts, and `scripts/first-script.mjs` says by how much. If the very first script or
 * style doesn't arrive, `index.html` says so and offers to try again. Later, a tap on what isn't there yet does.
 */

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
import { preferredLanguage } from '../platform/device';
import { browserStore } from '../platform/store/browser-store';
import { nativeReplies, setStore } from '../platform/store/store';
import { followPhonesText } from '../platform/text-scale';
import { followTranslations } from '../platform/translated-texts';
import { onBackKey, onBrowserBack } from '../platform/way-back';
import { installGuards } from '../shell/guards/install-guards';
import { closeFrontmost } from '../shell/overlays/front';
import { readNotice, toast } from '../shell/overlays/toast';

/**
 * Starts the splash and the launcher. Players wait for everything in here, so keep it small: `scripts/first-script.mjs`
 * checks its size. The rest of this folder is loaded with the game.
 */
export function start(): void {
  installGuards(window);
  followPhonesText();
  followTranslations();
  const onEmptied = () => game.value?.writeEverythingAgain();
  setStore(browserStore('corvanta', { onTakenOver: stopPlaying, onEmptied }));
  setPage({ showToast: (...said) => toast.set(readNotice(...said)) });
  provideGame(async () => (await import('./game')).joinGame);
  const isSpoken = speakPhonesLanguage();
  render(<Phone />, document.getElementById('game')!);
  publishForShells();
  onBackKey(() => closeFrontmost() || game.value?.goBack());
  onBrowserBack(stepBack);
  void startGame(isSpoken);
}

/** English is there at once. Other languages are fetched while the splash is showing. */
async function speakPhonesLanguage(): Promise<void> {
  if (/^en\b/i.test(preferredLanguage())) return;
  try {
    await (await import('../shell/language/apply-language')).applyLanguage();
  } catch (fault) {
    console.error('The language was not fetched', fault);
  }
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
