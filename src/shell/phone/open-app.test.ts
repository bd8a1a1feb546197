/*
 * Checks the life of an opened phone app: its loading card, its screen, and the ways in which it
 * closes or stays open beneath a view. Fake timers stand in for the card's wait, so the tests
 * start openApp without awaiting it and then move the clock. What the player would see is read
 * through openedApp and currentView.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import type { NoProps } from '../../core/page';
import { provideFeatures } from '../features';
import { currentView, goBack, openedApp } from '../router/path';
import { switchView } from '../router/switch-view';
import { appWay } from './app-way';
import { closeApp, openApp, returnToApp, showApp } from './open-app';

const Chirp = () => null;
const Instapic = () => null;
const photos = appWay<{ profile: NoProps; photo: { id: number } }>('profile');

provideFeatures([
  {
    views: { 'chirp-post': { draw: Chirp, liesOverApp: true } },
    apps: [
      { keys: ['Chirp', 'X'], mark: 'chirp', load: async () => Chirp },
      { keys: ['Instapic'], mark: 'instapic', way: photos, load: async () => Instapic },
    ],
  },
]);

beforeEach(() => {
  vi.useFakeTimers();
  useCareer(career());
  switchView('social');
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const shown = () => openedApp()?.page.value;
/**
 * The async variant also lets pending promises run, which openApp needs to get from its wait to
 * setting the screen.
 */
const cardPasses = () => vi.advanceTimersByTimeAsync(900);

it('shows the loading card for 900 ms, then the app', async () => {
  openApp('X');
  await vi.advanceTimersByTimeAsync(899);
  expect(shown()).toEqual({ shows: 'loading' });
  await vi.advanceTimersByTimeAsync(1);
  expect(shown()).toMatchObject({ shows: 'screen' });
});

it('begins with the card each time, and takes the place of the app before', async () => {
  // The third opening finds the screen of 'X' already kept from the first, and still has to show
  // the card.
  for (const key of ['X', 'Instapic', 'X']) {
    openApp(key);
    expect(shown()).toEqual({ shows: 'loading' });
    await cardPasses();
    expect(shown()?.shows).toBe('screen');
  }
  closeApp();
  expect([openedApp(), currentView.value]).toEqual([undefined, 'social']);
});

it('says that an app without a screen is under construction', () => {
  openApp('Moonlight');
  expect(shown()).toEqual({ shows: 'building site', name: 'Moonlight' });
});

// The wait in openApp runs on after the player has left. It then sets only the page of its own
// opening, which must not bring the app back.
it('stays closed when the player has left while it was opening', async () => {
  openApp('X');
  goBack();
  await cardPasses();
  expect(openedApp()).toBeUndefined();
});

it('closes when another view opens, and no way leads back into it', async () => {
  openApp('X');
  await cardPasses();
  switchView('track-detail', { id: 1 });
  expect(openedApp()).toBeUndefined();
  goBack();
  expect([openedApp(), currentView.value]).toEqual([undefined, 'social']);
});

it('stays open below what only lies over it', async () => {
  openApp('X');
  await cardPasses();
  // Comparing with toBe demands the very same page object. Opening the app anew would put a
  // loading page in its place.
  const page = shown();
  for (const leave of [goBack, () => returnToApp('Chirp')]) {
    switchView('chirp-post', { id: 1 });
    switchView('chirp-post', { id: 2 });
    leave();
    expect(shown()).toBe(page);
  }
  switchView('chirp-post', { id: 3 });
  // This view does not lie over apps, so it closes the app beneath the post. Going back then skips
  // both and ends at 'social'.
  switchView('track-detail', { id: 1 });
  goBack();
  expect([openedApp(), currentView.value]).toEqual([undefined, 'social']);
});

it('leads back from a page that was asked for elsewhere to where the player was', async () => {
  const where = () => [currentView.value, openedApp() && photos.pages.value.map(({ name }) => name)];
  switchView('track-detail', { id: 1 });
  // showApp opens the app first, which begins its way at 'profile', and then beginAt replaces that
  // with the photo. Hence the way holds 'photo' alone.
  showApp(photos, 'photo', { id: 7 });
  await cardPasses();
  expect(where()).toEqual(['track-detail', ['photo']]);
  expect(shown()).toMatchObject({ shows: 'screen' });

  // Inside the open app, the page is added to the others.
  photos.goToTab('profile');
  // The app is open now, so showApp only visits the page. It lands on top of 'profile', and it
  // takes two steps back to leave.
  showApp(photos, 'photo', { id: 8 });
  expect(where()).toEqual(['track-detail', ['profile', 'photo']]);
  goBack();
  expect(where()).toEqual(['track-detail', ['profile']]);
  goBack();
  expect(where()).toEqual(['track-detail', undefined]);
});
