/** What the Android shell puts on the page as `Android`. Older shells lack some of it. */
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

/** Whether the page runs in the game's own Android app, of whatever age. */
export const isBehindAndroidBridge = (): boolean => page.Android !== undefined;

export function iosShell(): IosShell | null {
  return page.webkit?.messageHandlers?.cvtStore ?? null;
}

/** Tells the Android shell which view to come back to; older ones do not ask. */
export function rememberRecoveryView(view: string): void {
  tell((shell) => shell.rememberRecoveryView?.(view));
}

/** Answers a save that the Android shell asked for. */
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
