import { live } from '../../core/live';
import { reloadCareer } from '../../core/saving/reload-career';
import { fetchPart } from '../../platform/fetch-part';
import { appOf, type PhoneApp } from '../features';
import { enter, leaveApp, path } from '../router/path';
import type { AppPage } from './app-page';

const CARD_MS = 900;

/** Opens a phone app over the whole game. The tap is answered at once by a loading card. */
export async function openApp(key: string): Promise<void> {
  const app = appOf(key);
  if (app?.opens) return void app.opens();
  const place = { key: `app ${app?.mark ?? key}`, app, page: live<AppPage>({ shows: 'loading' }) };
  enter(place);
  // The player is back in an app that lay beneath where they were.
  if (!path.value.includes(place)) return;
  const [page] = await Promise.all([pageOf(key, app), pause(CARD_MS)]);
  place.page.set(page);
}

/** Leaves the phone app for the place it was opened from. */
export const closeApp = leaveApp;

/** After an app could not be loaded. */
export function tryAppAgain(key: string): void {
  leaveApp();
  void openApp(key);
}

async function pageOf(key: string, app: PhoneApp | undefined): Promise<AppPage> {
  try {
    const screen = app?.load && (await fetchPart(app.load, reloadCareer));
    return screen
      ? { shows: 'screen', screen }
      : { shows: 'under construction', title: app?.row?.name ?? key };
  } catch (error) {
    console.error(`[APP] ${key} could not be opened`, error);
    return { shows: 'failure', key };
  }
}

const pause = (ms: number) => new Promise<void>((resume) => setTimeout(resume, ms));
