import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { usePage } from '../../core/page';
import { blankCareer } from '../../core/record/career';
import { replaceState, state } from '../../core/state';
import { appOverlay, closeApp, openApp, provideApps } from './open-app';

const Chirp = () => null;
const Instapic = () => null;
const Webpedia = () => null;
const Critic = () => null;

beforeEach(() => {
  vi.useFakeTimers();
  replaceState(blankCareer());
  provideApps({
    chirp: async () => Chirp,
    instapic: async () => Instapic,
    webpedia: async () => Webpedia,
    ratecritic: async () => Critic,
    mail: () => Promise.reject(new Error('no connection')),
  });
});

afterEach(() => {
  closeApp();
  vi.useRealTimers();
});

const cardPasses = () => vi.advanceTimersByTimeAsync(900);

it('shows the loading card for 900 ms, then the app', async () => {
  openApp('X');
  await vi.advanceTimersByTimeAsync(899);
  expect(appOverlay.value).toEqual({ shows: 'loading' });
  await vi.advanceTimersByTimeAsync(1);
  expect(appOverlay.value).toMatchObject({ screen: Chirp });
});

it.each([
  ['Rate Critic', 0, { screen: Critic }],
  ['Pitchfork', 0, { screen: Critic }],
  ['Webpedia', 99_999, { shows: 'locked encyclopedia' }],
  ['Wikipedia', 100_000, { screen: Webpedia }],
  ['Soundify', 0, { shows: 'under construction', title: 'Soundify' }],
  ['constructor', 0, { shows: 'under construction', title: 'constructor' }],
])('%s with %i fans', async (key, fans, page) => {
  state.fans = fans;
  openApp(key);
  await cardPasses();
  expect(appOverlay.value).toMatchObject(page);
});

describe('a launch that nobody waits for any more', () => {
  it('stays closed after the player has left', async () => {
    openApp('X');
    closeApp();
    await cardPasses();
    expect(appOverlay.value).toBeNull();
  });

  it('gives way to the app opened after it', async () => {
    openApp('X');
    await vi.advanceTimersByTimeAsync(500);
    openApp('Instapic');
    await vi.advanceTimersByTimeAsync(400);
    expect(appOverlay.value).toEqual({ shows: 'loading' });
    await vi.advanceTimersByTimeAsync(500);
    expect(appOverlay.value).toMatchObject({ screen: Instapic });
  });
});

it('says so when an app cannot be loaded', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  openApp('Mail');
  await cardPasses();
  expect(appOverlay.value).toEqual({ shows: 'failure', key: 'Mail' });
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

it('goes back once to the song page it was opened from', () => {
  const opened: unknown[] = [];
  usePage({ open: (...screen: unknown[]) => opened.push(screen) });
  state._returnToTrackDetail = 7;
  closeApp();
  closeApp();
  expect(opened).toEqual([['showSongDetails', 7]]);
});
