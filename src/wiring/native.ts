import {
  cvtRestoreRecoveredSession,
  flushSaveForNative,
  handleAndroidBack,
  handleNativeMemoryPressure,
  handleNativeResume,
} from '../boot/page-life/native-calls';
import { nativeReplies } from '../platform/store/store';

/** What the native shells call on the page by name. */
export function publishForShells(): void {
  Object.assign(window, nativeReplies, {
    flushSaveForNative,
    handleAndroidBack,
    handleNativeResume,
    handleNativeMemoryPressure,
    cvtRestoreRecoveredSession,
  });
}
