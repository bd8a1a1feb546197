/*
 * Checks how appWay stacks, trims and restores the pages of an app, mostly by comparing the names
 * in `way.pages` after a few moves. The ways are shared by all tests in the module, so what a test
 * leaves open can reach the next one. Before each test a new career is set and the app is opened,
 * which begins its way again.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import type { NoProps } from '../../core/page';
import { provideFeatures } from '../features';
import { goBack, isInApp } from '../router/path';
import { switchView } from '../router/switch-view';
import { appWay } from './app-way';
import { openApp } from './open-app';

interface Pages {
  home: NoProps;
  drafts: NoProps;
  search: NoProps;
  song: { id: number };
}

const way = appWay<Pages>('home', { staysOpen: ['drafts'] });
const lasting = appWay<Pages>('home', { outlivesCareers: true });
// The app has no `load`, so openApp returns right after beginning the way and no test has to wait
// for a loading card.
provideFeatures([{ apps: [{ keys: ['Tapes'], mark: 'tapes', way }] }]);

beforeEach(() => {
  useCareer(career());
  switchView('social');
  void openApp('Tapes');
});

const names = () => way.pages.value.map(({ name }) => name);

it('goes back page by page, then out of the app', () => {
  way.goToTab('search');
  way.follow(['song', { id: 7 }]);
  way.visit('song', { id: 8 });
  expect(way.currentTab()).toBe('search');
  // Four steps back from home, search, song 7, song 8. The last one leaves the app and takes no
  // page away, so 'home' appears twice.
  const passed = [0, 1, 2, 3].map(() => goBack() && names().at(-1));
  expect(passed).toEqual(['song', 'search', 'home', 'home']);
  expect(isInApp()).toBe(false);
});

it('leads whoever was sent to a page straight back to where they were', () => {
  way.visit('song', { id: 1 });
  way.beginAt('song', { id: 7 });
  way.visit('search');
  expect([goBack(), names(), isInApp()]).toEqual([true, ['song'], true]);
  expect([goBack(), isInApp()]).toEqual([true, false]);
});

it('comes back to a page that lies beneath instead of stacking it again', () => {
  way.visit('song', { id: 1 });
  way.visit('song', { id: 2 });
  // Pages count as the same when name and props match, so song 1 is found at index 1 and
  // everything above it is cut off.
  const [home, first] = way.pages.value;
  way.visit('song', { id: 1 });
  expect(way.pages.value).toEqual([home, first]);
});

it('returns to a main page as the player left it, or opens it', () => {
  way.goToTab('search');
  const left = way.pages.value;
  way.visit('song', { id: 1 });
  way.returnTo('search');
  expect(way.pages.value).toEqual(left);
  // beginAt replaces the whole way with the song. No search page is left to return to, so returnTo
  // opens it as a tab above a first page.
  way.beginAt('song', { id: 1 });
  way.returnTo('search');
  expect([names(), way.currentTab()]).toEqual([['home', 'search'], 'search']);
});

it('turns a page to the next song without adding to the way back', () => {
  way.visit('song', { id: 1 });
  const { visit } = way.pages.value.at(-1)!;
  way.turnTo('song', { id: 2 });
  expect(way.pages.value.at(-1)).toMatchObject({ visit, name: 'song', props: { id: 2 } });
  expect([goBack(), names()]).toEqual([true, ['home']]);
});

it('leaves the first page as it was beneath a tab, and begins it at its top when it is asked for', () => {
  const [home] = way.pages.value;
  way.goToTab('search');
  expect(way.pages.value[0]).toBe(home);
  way.goToTab('home');
  expect([names(), way.pages.value[0] === home]).toEqual([['home'], false]);
});

// The first page, the last ten of the others and the new one make 12. After 40 visits, home and
// songs 30 to 40 remain.
it('keeps the last pages of a long way, and the one it began at', () => {
  for (let id = 1; id <= 40; id++) way.visit('song', { id });
  expect(names()).toHaveLength(12);
  expect([names()[0], way.pages.value.at(-1)!.props]).toEqual(['home', { id: 40 }]);
});

it('finds what stays open until it is closed, whatever was opened from it', () => {
  way.visit('drafts');
  way.visit('song', { id: 3 });
  way.begin();
  expect(names()).toEqual(['home', 'drafts']);
  way.stepBack();
  way.begin();
  expect(names()).toEqual(['home']);
});

it('ends with its career, unless it or its page is to outlive it', () => {
  for (const each of [way, lasting]) each.visit('search');
  useCareer(career());
  expect([way, lasting].map(({ pages }) => pages.value.length)).toEqual([1, 2]);
  way.visit('drafts');
  useCareer(career());
  expect(names()).toEqual(['home', 'drafts']);
  // Closes drafts again, because the list of pages left open belongs to the shared way and would
  // otherwise show up in a later test's start.
  way.stepBack();
});
