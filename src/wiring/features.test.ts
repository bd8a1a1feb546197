/*
 * Checks what the feature registry holds once the import of `./features` has filled it. The tests
 * read it back through `phoneApps`, `appOf` and `viewOf`, and add features of their own through
 * `provideFeatures`. The registry is shared by the tests here, so what one of them adds is still
 * there for the next.
 */
import { existsSync } from 'node:fs';
import { expect, it, vi } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { state } from '../core/state';
import { appOf, type Feature, phoneApps, provideFeatures, viewOf } from '../shell/features';
import { reachInSocialHub } from '../shell/social/figures';
import './features';

it('has a shipped picture for every app, and lists the apps by their places', () => {
  const apps = phoneApps();
  expect(apps.filter(({ mark }) => !existsSync(`public/assets/apps/${mark}.png`))).toEqual([]);
  // An app without a row has no place in the list, and the empty array makes `flatMap` drop it.
  const names = apps.flatMap(({ row }) => row?.name ?? []);
  const first = [
    'Instapic',
    'Chirp',
    'ClipTok',
    'VidTube',
    'Soundify',
    'Tunix',
    'iMusic',
    'SoundWave',
    'Tixdal',
  ];
  expect(names.slice(0, first.length)).toEqual(first);
  expect(names.at(-1)).toBe('Webpedia');
  expect(appOf('Rate Critic')).toBe(appOf('Pitchfork'));
  // A plain object inherits `constructor`, so a lookup that also sees inherited keys would find
  // something here.
  expect(appOf('constructor')).toBeUndefined();
});

it('adds up the reach of all apps, also before one of them has counted its followers', () => {
  useCareer(career({ fans: 1_000, listeners: 40, tunixListeners: 70, instapicFollowers: 800 }));
  // 40, 70 and 800 are the figures set above. 400 and 1,200 come from apps whose followers this
  // career leaves out. The sum is 2,510.
  expect(reachInSocialHub()).toBe(40 + 70 + 800 + 400 + 1_200);
});

it.each<[what: string, feature: Feature]>([
  ['screen "radio"', { views: { radio: { draw: () => null } } }],
  ['screen "radio"', { screens: { radio() {} } }],
  ['app "Pitchfork"', { apps: [{ keys: ['Fork', 'Pitchfork'], mark: 'mail' }] }],
])('refuses a second %s and names both folders', (what, feature) => {
  // The message has to name the clash first, then the folder that came first, then the new one.
  expect(() => provideFeatures([feature], '../apps/fork/feature.ts')).toThrow(
    new RegExp(`${what}.*/(radio|ratecritic)/feature.ts and by ../apps/fork/feature.ts`),
  );
});

it('goes on without the answers of a screen that fails', () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const fails = () => {
    throw new Error('out of order');
  };
  const row = { place: 9_999, name: 'Broken', line: '', figure: fails, hasNews: fails };
  // The path ends in the radio folder's own `feature.ts`, and this second `radio` view is
  // accepted, unlike the one from the fork folder above.
  provideFeatures(
    [
      {
        apps: [{ keys: ['Broken'], mark: 'mail', row, reach: fails, holds: fails }],
        views: { radio: { draw: () => null, back: fails, follows: fails } },
      },
    ],
    '../music/promotion/radio/feature.ts',
  );
  const app = appOf('Broken')!;
  const view = viewOf('radio')!;
  const answers = [app.reach, app.holds, app.row?.figure, app.row?.hasNews, view.back, view.follows];
  expect(answers.map((ask) => ask?.())).toEqual(answers.map(() => undefined));
  // One report for each of the six failing answers, so none fails silently.
  expect(report).toHaveBeenCalledTimes(answers.length);
  report.mockRestore();
});

it('marks Chirp while either of its counters says that there is news', () => {
  useCareer(career());
  const hasNews = () => appOf('Chirp')?.row?.hasNews?.();
  expect(hasNews()).toBe(false);
  state.unreadChirps = 1;
  expect(hasNews()).toBe(true);
});
