/*
 * Opens a view, loads the modules anew as a reloaded page would, and checks which view is opened
 * again.
 */
import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

test('a page that was lost on Netwatch comes back to it', async () => {
  const stored = new Map<string, string>();
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => stored.set(key, text),
  });
  const reopened = async () => {
    // Fresh modules forget all they held in memory. Just the stubbed sessionStorage, whose map
    // lives outside, carries the last view over, which is why cinema is imported again below.
    vi.resetModules();
    const opened: string[] = [];
    (await import('../../core/page')).setPage({ open: (...[name]) => void opened.push(name) });
    (await import('../../shell/router/recovery-view')).restoreView();
    return opened;
  };
  const { cinema } = await import('../../life/cinema/feature');
  cinema.screens?.openNetwatch?.({});
  expect(await reopened()).toEqual(['openNetwatch']);

  (await import('../../life/cinema/feature')).cinema.screens?.openCinematographyHub?.({});
  expect(await reopened()).toEqual(['world']);
});
