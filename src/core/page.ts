/** What rules may ask of the page. In the game the page frame answers; tests put in their own. */
export type ToastKind = 'success' | 'error' | 'warning' | 'info' | 'locked';

/** For screens without props. */
export type NoProps = Record<never, never>;

/** The props of a screen as an argument, which may be left out if none are required. */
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

/**
 * Everything that can be opened by name: the main views, and the dialogs and sheets that features add in the same way.
 */
export interface Screens extends Views {}

/** Width to height of the frame for cropping a photo. `round` shows the circle that will stay visible. */
export type PictureShape = '1:1' | '4:5' | '16:9' | '9:16' | 'round';

export interface PictureWish {
  /** The frame that is selected at first; square by default. */
  shape?: PictureShape;
  /** In pixels; 640 by default, which is enough for a cover. */
  longestEdge?: number;
  /** JPEG quality, up to 1. */
  quality?: number;
  /** For cut-out logos and stickers. Without it transparent areas come out black. */
  keepsTransparency?: boolean;
  /** Called when the player has chosen, before the photos are read. That can take seconds. */
  onChosen?(): void;
  /** Refuses a file that is too large, in words of its own. A photo that the player cuts is never too large. */
  checkFile?(file: { size: number }): void;
  /** Tells that a photo can't be read, in words of its own. */
  onUnreadable?(error: unknown): void;
  /** Called when none of the chosen photos could be read. The editor for cropping has its own message instead. */
  onNoneRead?(error: unknown): void;
}

export interface Page {
  showToast(title: string, message?: string, kind?: ToastKind): void;
  updateUI(): void;
  saveGame(): void;
  open<Name extends keyof Screens>(name: Name, ...props: Given<Screens[Name]>): void;
  pickImages(wish: PictureWish, several: boolean): Promise<string[]>;
}

const nobody: Page = {
  showToast() {},
  updateUI() {},
  saveGame() {},
  open() {},
  pickImages: async () => [],
};
let page: Page = nobody;

export function setPage(next: Partial<Page>): void {
  page = { ...nobody, ...next };
}

export const showToast: Page['showToast'] = (...args) => page.showToast(...args);
/** Call this after changing the career. The screen is drawn again on the next frame, and the change is saved. */
export const updateUI = (): void => page.updateUI();
/** Asks for a save of the running career; many requests make one save. */
export const saveGame = (): void => page.saveGame();
/** Opens a screen of any subsystem by its name. */
export const open: Page['open'] = (name, ...props) => page.open(name, ...props);

/**
 * Lets the player choose and crop a photo. Resolves to a data URL that is small enough to store, or to null; it never
 * resolves if another career is opened meanwhile. Call it first thing in the tap: phones refuse to open the chooser
 * later.
 */
export async function pickImage(wish: PictureWish = {}): Promise<string | null> {
  const [picture = null] = await page.pickImages(wish, false);
  return picture;
}
/** The same for several photos at once, in the order in which they were chosen. */
export const pickImages = (wish: PictureWish = {}): Promise<string[]> => page.pickImages(wish, true);
