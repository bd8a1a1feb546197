/**
 * What rules may ask of the page. The page frame answers in the game; a test puts a recorder in its place.
 */
export type ToastKind = 'success' | 'error' | 'warning' | 'info' | 'locked';

/** For a screen that needs to be told nothing. */
export type NoProps = Record<never, never>;

/** The props of a screen: they may be left out where it can do without. */
export type Given<Props> = NoProps extends Props ? [props?: Props] : [props: Props];

/**
 * The main views with what each is told, such as the id of a song. Every feature adds its own, beside its screens:
 *
 *     declare module '../../core/page' {
 *       interface Views {
 *         'tarot-hall': { week: number };
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface Views {}

/** Everything that can be opened by name: the main views, and what the features add in the same way. */
export interface Screens extends Views {
  /** What is not built yet. */
  underConstruction: { title: string };
}

export interface Page {
  showToast(title: string, message?: string, kind?: ToastKind): void;
  updateUI(): void;
  saveGame(): void;
  open<Name extends keyof Screens>(name: Name, ...props: Given<Screens[Name]>): void;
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
export const open: Page['open'] = (name, ...props) => page.open(name, ...props);
