/*
 * Builds two further albums in one prepared career: a deluxe edition of a released EP, and a label
 * album that mixes the player's songs with tracks of the signed artists. Both end up in the same
 * list of projects. That list is read from the state after the app has been left and entered
 * again, so the albums have to survive that.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, leaveApp, openCareer, returnTo } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  project: '/src/core/record/project.ts',
  draft: '/src/music/album-creator/draft.ts',
  page: '/src/core/page.ts',
};

/**
 * Reduces each project to its title, its number of songs and its number of label tracks, so that a
 * failed comparison shows three plain values per album.
 */
const projects = (page: Page) =>
  page.evaluate(async ({ state: path }) => {
    const { state } = await import(path);
    return (state.projects as { title: string; labelTracks: unknown[]; songs: unknown[] }[]).map(
      ({ title, songs, labelTracks }) => [title, songs.length, labelTracks.length],
    );
  }, MODULES);

test('an album gets a deluxe edition, and the roster of the label one of its own', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    // The names on the left follow the order of the paths below, so a module added to one needs
    // the same place in the other.
    const [{ state }, { makeSong }, { makeProject }, { open }] = await Promise.all(
      [modules.state, modules.song, modules.project, modules.page].map((path) => import(path)),
    );
    const known = { genre: 'Pop', artist: state.name, coverArt: null };
    const album = makeProject({ ...known, title: 'Low Tide', type: 'EP', status: 'released' });
    const titles = ['Halogen', 'Tin Roof Rain', 'Second Skin'];
    state.songs = titles.map((title) => makeSong({ ...known, title, quality: 70 }));
    const roster = ['Cleo Vance', 'Bo', 'Dag'].map((name) => ({ name, talent: 60 }));
    Object.assign(state, {
      cash: 100_000,
      projects: [album],
      ownedLabel: { name: 'Harbor Records', roster },
    });
    open('createDeluxeVersion', { id: album.id });
  }, MODULES);
  await page.getByRole('button', { name: 'Create ($5,000)' }).tap();
  await expect(page.getByText('Deluxe Created')).toBeVisible();
  await dismissToast(page);

  await page.evaluate(async (modules) => {
    (await import(modules.page)).open('openProjectCreator');
    // With the cover set in the draft, no picture has to be chosen on the screen.
    (await import(modules.draft)).changeDraft({ cover: 'assets/icons/music-cover-fallback.svg' });
  }, MODULES);
  const creator = page.locator('#view-project-creator');
  const next = creator.getByRole('button', { name: 'Next', exact: true });
  await creator.locator('#pc-title').fill('All Hands');
  await creator.getByRole('button', { name: /^Label Album/ }).tap();
  // No label is picked yet, so this tap must be refused with a reason.
  await next.tap();
  await expect(page.getByText('Pick a label and get the go-ahead first.')).toBeVisible();
  await dismissToast(page);
  await creator.getByRole('button', { name: /^Harbor Records/ }).tap();
  await next.tap();
  for (const title of ['Halogen', 'Second Skin']) {
    await creator.getByRole('button', { name: title }).first().tap();
  }
  await creator.getByRole('tab', { name: 'The roster' }).tap();
  await creator.getByRole('button', { name: 'Let A&R fill the rest' }).tap();
  await next.tap();
  await creator.getByRole('button', { name: 'Compile Project' }).tap();
  await expect(page.getByText('Label album compiled')).toBeVisible();

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  // The newest project comes first. The two songs tapped above give the 2, and the roster's tracks
  // give the 6. The EP was seeded without songs, so its deluxe edition has none either.
  expect(await projects(page)).toEqual([
    ['All Hands', 2, 6],
    ['Low Tide (Deluxe)', 0, 0],
    ['Low Tide', 0, 0],
  ]);
});
