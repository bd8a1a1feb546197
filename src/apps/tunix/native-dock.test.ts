/*
 * Plays the part of the iOS shell: it collects the messages that the page posts and calls the two
 * global functions that the shell would call. The tests follow when the shell is told to show its
 * tabs, when the page counts on them, and which taps work while Tunix isn't open.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { provideFeatures } from '../../shell/features';
import { openApp } from '../../shell/phone/open-app';
import { goBack } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { hasNativeDock, joinTunixShell } from './native-dock';
import { way } from './way';

provideFeatures([{ apps: [{ keys: ['Tunix'], mark: 'tunix', way, load: async () => () => null }] }]);

const told: unknown[] = [];
vi.stubGlobal('webkit', {
  messageHandlers: { cvtTunix: { postMessage: (message: unknown) => told.push(message) } },
});
joinTunixShell();
/**
 * These exist only once joinTunixShell has put them on globalThis.
 */
const { cvtTunixNativeAction: tap, cvtTunixNativeReady: isReady } = globalThis as unknown as {
  cvtTunixNativeAction(command: string): void;
  cvtTunixNativeReady(): void;
};

beforeEach(() => {
  useCareer(career({ songs: [song({ title: 'Glass Tide' }), song({ title: 'Oh' })] }));
  switchView('social');
  // Emptied last, since leaving Tunix can itself send a message.
  told.length = 0;
});

it('hears what plays, and stands only below the tabs', async () => {
  // Not awaited yet: while the loading card stands, the shell's ready call must have no effect.
  const opens = openApp('Tunix', { stays: 0 });
  isReady();
  expect([told, hasNativeDock.value]).toEqual([[], false]);
  await opens;
  expect(told.at(-1)).toEqual({
    show: true,
    tab: 'home',
    title: 'Not Playing',
    artist: 'Vera Lune',
    playing: false,
  });
  isReady();
  expect(hasNativeDock.value).toBe(true);
  tap('play');
  tap('next');
  tap('play');
  tap('chart');
  // The first tap plays, the second moves on to “Oh” and the third pauses it.
  expect(told.at(-1)).toMatchObject({ show: true, tab: 'chart', title: 'Oh', playing: false });
  // A collection hides the shell's tabs but keeps the dock. Essentials is among the pages after
  // which the shell must report ready again, so there the dock ends.
  way.visit('collection', { of: 'mix:new' });
  expect(told.at(-1)).toMatchObject({ show: false });
  expect(hasNativeDock.value).toBe(true);
  way.visit('essentials');
  expect(hasNativeDock.value).toBe(false);
  while (way.pages.value.length > 1) goBack();
  goBack();
  expect([told.at(-1), hasNativeDock.value]).toMatchObject([{ show: false }, false]);
});

// Playing and skipping work from anywhere, but the taps for the player and the profile are
// dropped, so opening Tunix finds only its home page.
it('plays while another screen is open, but opens no page there', async () => {
  tap('next');
  tap('play');
  tap('player');
  tap('profile');
  await openApp('Tunix', { stays: 0 });
  expect(way.pages.value.map(({ name }) => name)).toEqual(['home']);
  expect(told.at(-1)).toMatchObject({ title: 'Glass Tide', playing: true });
});
