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

/** Width to height of the frame in which a photo is cut. A round one shows the circle that will be seen of it. */
export type PictureShape = '1:1' | '4:5' | '16:9' | '9:16' | 'round';

export interface PictureWish {
  /** The frame the player begins with; a square one by default. */
  shape?: PictureShape;
  /** In pixels; 640 by default, which is enough for a cover. */
  longestEdge?: number;
  /** Of the JPEG, up to 1. */
  quality?: number;
  /** For cut-out logos and stickers. Without it transparent areas come out black. */
  keepsTransparency?: boolean;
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

/** Tells the player about an outcome. */
export const showToast: Page['showToast'] = (...args) => page.showToast(...args);
/** Call after changing the career: the screen follows on the next frame, and the change is saved. */
export const updateUI = (): void => page.updateUI();
/** Asks for a save of the running career; many requests make one save. */
export const saveGame = (): void => page.saveGame();
/** Opens a screen of any subsystem by its name. */
export const open: Page['open'] = (name, ...props) => page.open(name, ...props);

/**
 * Lets the player choose and cut a photo. The answer is a data URL, small enough for a career, or null; it never comes
 * when another career runs by then. Call it inside the tap, before anything else: phones refuse a chooser that comes
 * later.
 */
export async function pickImage(wish: PictureWish = {}): Promise<string | null> {
  const [picture = null] = await page.pickImages(wish, false);
  return picture;
}
/** The same for several photos at once, in the order in which they were chosen. */
export const pickImages = (wish: PictureWish = {}): Promise<string[]> => page.pickImages(wish, true);
