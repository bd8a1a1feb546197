import {
  cvtRestoreRecoveredSession,
  flushSaveForNative,
  handleAndroidBack,
  handleNativeMemoryPressure,
  handleNativeResume,
  onMemoryPressure,
  onResume,
} from '../boot/page-life/native-calls';
import { notBuilt } from '../core/not-built';
import { nativeReplies } from '../platform/store/store';

/** The game comes back to the foreground. */
onResume.set([["the streaming app's bar is there", notBuilt('setSoundifyNavVisible')]]);

/** The phone may end the game next. */
onMemoryPressure.set([['no snow falls', notBuilt('stopSnowfall')]]);

/** What the native shells call on the page by name. */
export function publishForShells(): void {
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
