import type { ComponentType } from 'preact';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { type AppName, appOf } from './app-keys';
import { type AppPage, appOverlay, hideAppOverlay } from './app-overlay-state';

export { appOverlay } from './app-overlay-state';

declare module '../../core/page' {
  interface Screens {
    showSongDetails: [songId: number];
  }
}

/** The screen of each app, fetched when the app is opened for the first time. */
export type AppTable = Partial<Record<AppName, () => Promise<ComponentType>>>;

const CARD_MS = 900;
const FANS_FOR_AN_ARTICLE = 100_000;

let apps: AppTable = {};

export function provideApps(table: AppTable): void {
  apps = table;
}

/** Opens a phone app over the whole game. The tap is answered at once by a loading card. */
export async function openApp(key: string): Promise<void> {
  const card: AppPage = { shows: 'loading' };
  appOverlay.set(card);
  const [page] = await Promise.all([pageOf(key), pause(CARD_MS)]);
  // The player may have left, or opened something else.
  if (appOverlay.value === card) appOverlay.set(page);
}

/** Leaves the phone app for the view underneath, or for the song the player came from. */
export function closeApp(): void {
  hideAppOverlay();
  const song = state._returnToTrackDetail;
  if (!song) return;
  state._returnToTrackDetail = null;
  open('showSongDetails', song);
}

async function pageOf(key: string): Promise<AppPage> {
  const app = appOf(key);
  if (app === 'webpedia' && state.fans < FANS_FOR_AN_ARTICLE) return { shows: 'locked encyclopedia' };
  const load = app && apps[app];
  if (!load) return { shows: 'under construction', title: key };
  try {
    return { shows: 'screen', screen: await load() };
  } catch (error) {
    console.error(`[APP] ${key} could not be opened`, error);
    return { shows: 'failure', key };
  }
}

const pause = (ms: number) => new Promise<void>((resume) => setTimeout(resume, ms));
