import { existsSync } from 'node:fs';
import { expect, it } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { state } from '../core/state';
import { appOf, type Feature, phoneApps, provideFeatures } from '../shell/features';
import './features';

it('has a shipped picture for every app, and lists the apps by their places', () => {
  const apps = phoneApps();
  expect(apps.filter(({ mark }) => !existsSync(`public/assets/apps/${mark}.png`))).toEqual([]);
  const places = apps.flatMap(({ row }) => row?.place ?? []);
  expect(places).toEqual(places.toSorted((one, other) => one - other));
  expect(apps[0]?.mark).toBe('instapic');
  expect(appOf('Rate Critic')).toBe(appOf('Pitchfork'));
  expect(appOf('constructor')).toBeUndefined();
});

it.each<[what: string, feature: Feature]>([
  ['screen "radio"', { views: { radio: { draw: () => null } } }],
  ['screen "radio"', { screens: { radio() {} } }],
  ['app "Pitchfork"', { apps: [{ keys: ['Fork', 'Pitchfork'], mark: 'mail' }] }],
])('refuses a second %s and names both folders', (what, feature) => {
  expect(() => provideFeatures([feature], '../apps/fork/feature.ts')).toThrow(
    new RegExp(`${what}.*/(radio|ratecritic)/feature.ts and by ../apps/fork/feature.ts`),
  );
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
