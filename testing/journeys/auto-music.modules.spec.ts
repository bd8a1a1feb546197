/*
 * Turns an album of the music catalogue into a project of the player, after leading the search
 * through its failures. The word searched for decides how the catalogue answers, so each failure
 * can be called up on purpose, and the screen must stay usable after it. A second journey runs the
 * search inside a frame on another page, with the sandbox attribute taken from the README, so that
 * the documented setting is the one tested.
 */
import { readFile } from 'node:fs/promises';
import { expect, test } from './journey';
import { dismissToast, leaveApp, openCareer } from './player';

test('a real album becomes one of the player, whatever the catalogue does', async ({ page, context }) => {
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openCareer(page, 'Nova Reyes');
  await page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    state.cash = 50_000;
  }, '/src/core/state.ts');
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();
  const field = page.getByRole('searchbox');
  const status = page.locator('#view-auto-music').getByRole('status');
  const matches = page.getByRole('list', { name: 'Matches' }).getByRole('listitem');
  const search = async (query: string) => {
    await field.fill(query);
    await tap('Search catalogue');
  };

  await tap('Studio');
  await tap('Studio actions');
  await tap('Auto Music');
  await page.getByRole('tab', { name: 'Albums' }).tap();
  const noAnswer = 'Could not search. Check your connection and try again.';
  // An unhappy answer and a missing connection lead to the same message, because the player can do
  // the same about them.
  for (const fault of ['busy', 'nonsense']) {
    await search(fault);
    await expect(status).toHaveText(noAnswer);
  }
  await context.setOffline(true);
  await search('lanterns');
  await expect(status).toHaveText(noAnswer);
  // The whole browser context was offline, so the connection has to be back before the next
  // search.
  await context.setOffline(false);
  await search('hang');
  await expect(status).toHaveText('Search timed out. Try again.');
  await search('twice');
  await expect(status).toHaveText('4 matches · tap one to review');
  // The answer to the first search arrives while the second search is waiting.
  await search('late');
  await search('closed');
  // One match belongs to the second search. An answer to the first that comes in later must not
  // replace it.
  await expect(status).toHaveText('1 match · tap one to review');
  await tap(/^Closed for Tonight/);
  // Here the search worked and opening the album failed, so the way back must still show the match
  // without another search.
  await expect(status).toHaveText('Catalogue is busy. Try again shortly.');
  await tap('← Search results');
  await expect(matches).toHaveCount(1);

  await search('mara quill');
  await expect(matches).toHaveCount(2);
  await tap(/^Paper Lanterns/);
  // The picture is held in the page as data, so showing it needs no further request.
  await expect(page.getByRole('img', { name: 'Paper Lanterns cover art' })).toHaveAttribute('src', /^data:/);
  await tap('Use album + 10 tracks');
  await expect(page.getByRole('textbox', { name: 'Album Title' })).toHaveValue('Paper Lanterns');
  await expect(page.getByText('From Mara Quill · 2016-04-22')).toBeVisible();
  await dismissToast(page);
  await tap('Next');
  // The import picked all 10 tracks, so a tap on one takes it out and leaves 9.
  await tap(/^Interlude \(Moth\)/);
  await expect(page.locator('#track-count-badge')).toContainText('9');
  await tap('Next');
  await tap('Next');
  await tap('Compile Project');
  const album = page.locator('#view-project-detail');
  await expect(album.getByRole('heading', { name: 'Paper Lanterns' })).toBeVisible();
  await expect(album.getByRole('listitem').filter({ hasText: 'Hold the Door' })).toBeVisible();
  const left = await page.evaluate(async (STATE) => {
    const { state } = await import(STATE);
    return state.songs.length;
  }, '/src/core/state.ts');
  // The new career had no songs of its own, so 9 also shows that the track left out never reached
  // the catalogue.
  expect(left).toBe(9);
  expect(faults).toEqual([]);
});

test('in a frame as README.md describes it, the player can search', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await leaveApp(page);
  // If the README no longer holds a sandbox attribute, there is no match and the test stops here.
  const sandbox = /sandbox="[^"]+"/.exec(await readFile('README.md', 'utf8'))![0];
  const body = `<title>Another site</title><iframe src="/" ${sandbox} style="width: 360px; height: 640px">`;
  // The outer page is answered by the test itself, while the frame in it loads the real game.
  await page.route('**/site', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('/site');
  const game = page.frameLocator('iframe');
  for (const name of [/Ida Marlow/, 'Studio', 'Studio actions', 'Auto Music'])
    await game.getByRole('button', { name }).first().tap();
  await game.getByRole('searchbox').fill('mara quill');
  await game.getByRole('button', { name: 'Search catalogue' }).tap();
  await expect(game.locator('#view-auto-music').getByRole('status')).toContainText('match');
});
