/** The object `Android` that the Android shell adds to the page. Older shells lack some of its functions. */
export interface AndroidShell {
  saveSlot(key: string, json: string): unknown;
  saveSlotAsync?(requestId: string, key: string, json: string): void;
  mergeSlot?(key: string, json: string): unknown;
  mergeSlotAsync?(requestId: string, key: string, json: string): void;
  loadSlot(key: string): string | null;
  loadRecoverySlot?(key: string): string | null;
  listSlotSummaries?(): string | null;
  deleteSlot(key: string): unknown;
  nativeSaveFlushComplete?(token: string): void;
  rememberRecoveryView?(view: string): void;
}

/** The message handler `cvtStore` of the iOS shell. */
export interface IosShell {
  postMessage(message: Record<string, string>): void;
}

interface ShellGlobals {
  Android?: Partial<AndroidShell>;
  webkit?: { messageHandlers?: { cvtStore?: IosShell } };
}

const page = globalThis as ShellGlobals;

export function androidShell(): AndroidShell | null {
  return page.Android?.saveSlot ? (page.Android as AndroidShell) : null;
}

/** True in the game's own Android app, in any version. */
export const isBehindAndroidBridge = (): boolean => page.Android !== undefined;

export function iosShell(): IosShell | null {
  return page.webkit?.messageHandlers?.cvtStore ?? null;
}

/** Tells the Android shell which view to reopen after a crash. Older shells don't support this. */
export function rememberRecoveryView(view: string): void {
  tell((shell) => shell.rememberRecoveryView?.(view));
}

/** Tells the Android shell that the save it asked for is done. */
export function acknowledgeFlush(token: string): void {
  tell((shell) => shell.nativeSaveFlushComplete?.(token));
}

function tell(message: (shell: Partial<AndroidShell>) => void): void {
  try {
    if (page.Android) message(page.Android);
  } catch (error) {
    console.warn('The shell did not listen', error);
  }
}
