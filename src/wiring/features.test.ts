import { existsSync } from 'node:fs';
import { expect, it } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { state } from '../core/state';
import { appOf, phoneApps } from '../shell/features';
import './features';

it('has a shipped picture for every app, and one app for every key', () => {
  const apps = phoneApps();
  expect(apps.filter(({ mark }) => !existsSync(`public/assets/apps/${mark}.png`))).toEqual([]);
  const keys = apps.flatMap((app) => app.keys);
  expect(new Set(keys).size).toBe(keys.length);
  expect(appOf('Rate Critic')).toBe(appOf('Pitchfork'));
  expect(appOf('constructor')).toBeUndefined();
});

it('marks Chirp while either of its counters says that there is news', () => {
  useCareer(career());
  const hasNews = () => appOf('Chirp')?.row?.hasNews?.();
  expect(hasNews()).toBe(false);
  state.unreadChirps = 1;
  expect(hasNews()).toBe(true);
});

it.each([
  [99_999, 'LockedArticle'],
  [100_000, undefined],
])('the encyclopedia with %i fans', async (fans, screen) => {
  useCareer(career({ fans }));
  expect((await appOf('Webpedia')?.load?.())?.name).toBe(screen);
});
