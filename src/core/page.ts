/**
 * What rules may ask of the page. The page frame answers in the game; a test puts a recorder in its place.
 */
export type ToastKind = 'success' | 'error' | 'warning' | 'info' | 'locked';

/** Every screen that can be opened by name, with its arguments. Each screen's own file adds itself. */
export interface Screens {
  /** What is not built yet. */
  underConstruction: [title: string];
}

export interface Page {
  showToast(title: string, message?: string, kind?: ToastKind): void;
  updateUI(): void;
  saveGame(): void;
  open<Name extends keyof Screens>(name: Name, ...args: Screens[Name]): void;
}

const nobody: Page = { showToast() {}, updateUI() {}, saveGame() {}, open() {} };
let page: Page = nobody;

export function usePage(next: Partial<Page>): void {
  page = { ...nobody, ...next };
}

/** Tells the player about an outcome. */
export const showToast: Page['showToast'] = (...args) => page.showToast(...args);
/** Call after changing the career: the screen follows on the next frame, and the change is saved. */
export const updateUI = (): void => page.updateUI();
/** Asks for a save of the running career; many requests make one save. */
export const saveGame = (): void => page.saveGame();
/** Opens a screen of any subsystem by its name. */
export const open: Page['open'] = (name, ...args) => page.open(name, ...args);
