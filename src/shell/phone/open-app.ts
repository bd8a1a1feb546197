import type { ComponentType } from 'preact';
import { type Live, live } from '../../core/live';
import type { Given } from '../../core/page';
import { reloadCareer } from '../../core/saving/reload-career';
import { fetchPart } from '../../platform/fetch-part';
import { appOf, confiningView, type PhoneApp, phoneApps } from '../features';
import type { AppPage } from '../router/app-page';
import { enter, isView, leaveApp, path } from '../router/path';
import type { AppWay } from './app-way';

const CARD_MS = 900;

/** Apps that have been loaded before. They open at once. */
const screens = new Map<PhoneApp, ComponentType>();

/** Opens a phone app on top of the game. The first time, a loading card is shown. */
export async function openApp(key: string): Promise<void> {
  if (confiningView()) return;
  const app = appOf(key);
  if (!app) return;
  if (app.opens) return void app.opens();
  const screen = screens.get(app);
  const page = live<AppPage>(screen ? { shows: 'screen', screen } : { shows: 'loading' });
  const place = { key: `app ${app.keys[0]}`, app, page };
  enter(place);
  // The app was open below the current screen, and the player has returned to it as it was.
  if (!path.value.includes(place)) return;
  app.begins?.();
  app.way?.begin();
  if (!screen) await fill(page, app);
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
  const isOpen = path.value.some((place) => !isView(place) && place.app === app);
  void openApp(app.keys[0]);
  if (isOpen) way.visit(page, ...props);
  else way.beginAt(page, ...props);
}

/** Closes the app and returns to where it was opened. */
export const closeApp = leaveApp;

async function fill(page: Live<AppPage>, app: PhoneApp): Promise<void> {
  page.set({ shows: 'loading' });
  const [loaded] = await Promise.allSettled([
    app.load && fetchPart(app.load, reloadCareer),
    new Promise((resume) => setTimeout(resume, CARD_MS)),
  ]);
  if (loaded.status === 'rejected') {
    console.error(`[APP] ${app.keys[0]} could not be opened`, loaded.reason);
    page.set({ shows: 'failure', tryAgain: () => fill(page, app) });
  } else if (loaded.value) {
    screens.set(app, loaded.value);
    page.set({ shows: 'screen', screen: loaded.value });
  }
}
