import { live } from '../../core/live';
import type { Given } from '../../core/page';
import { wait } from '../../core/wait';
import { appOf, confiningView, type PhoneApp, phoneApps } from '../features';
import { onDemand } from '../on-demand';
import type { AppPage } from '../router/app-page';
import { enter, isInApp, leaveApp, openedApp, uncoverApp } from '../router/path';
import type { AppWay } from './app-way';

/** The card that every app begins with. */
interface Card {
  /** What it says instead of "LOADING". */
  line?: string;
  /** How long it stays, in milliseconds. */
  stays: number;
}

const USUAL_CARD: Card = { stays: 900 };

/** The screens of the apps that were opened before. */
const screens = new WeakMap<PhoneApp, ReturnType<typeof onDemand>>();

/** Opens a phone app on top of the game, in place of the one that is open. It begins with a loading card. */
export async function openApp(key: string, card = USUAL_CARD): Promise<void> {
  if (confiningView()) return;
  const app = appOf(key);
  if (app?.opens) return void app.opens();
  const page = live<AppPage>(
    app ? { shows: 'loading', line: card.line } : { shows: 'building site', name: key },
  );
  enter({ key: `app ${app?.keys[0] ?? key}`, app, page });
  if (!app) return;
  app.begins?.();
  app.way?.begin();
  if (!app.load) return;
  const screen = screens.get(app) ?? onDemand(app.load);
  screens.set(app, screen);
  // If it fails, the screen itself fetches it again.
  screen.fetch().catch(() => {});
  await wait(card.stays);
  page.set({ shows: 'screen', screen });
}

/** Shows an app as the player left it, if it is open below the current view. Otherwise it opens anew. */
export function returnToApp(key: string): void {
  if (openedApp()?.app === appOf(key)) uncoverApp();
  else void openApp(key);
}

/**
 * Opens an app at one of its pages, for whoever comes from elsewhere in the game: from there it leads back to where they
 * were.
 *
 *     showApp(way, 'watch', { id: video.id });
 */
export function showApp<Pages, Name extends keyof Pages>(
  way: AppWay<Pages>,
  page: Name,
  ...props: Given<Pages[Name]>
): void {
  const app = phoneApps().find((each) => each.way === way);
  if (!app) return;
  if (openedApp()?.app === app) {
    way.visit(page, ...props);
    return;
  }
  void openApp(app.keys[0]);
  way.beginAt(page, ...props);
}

/** The player is in the app with these pages, and no view lies over it. */
export const isIn = (way: PhoneApp['way']): boolean => isInApp() && openedApp()?.app?.way === way;

/** Closes the app and returns to where it was opened. */
export const closeApp = leaveApp;
