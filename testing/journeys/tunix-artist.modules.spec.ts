/*
 * Lets the player style their Tunix artist page and checks that the design outlives a restart.
 * Three released albums with a song each are put into the state first, so that there is something
 * to feature. A font, a colour, a featured album and two essential albums are then chosen by hand.
 * The same check, `asDesigned`, runs before and after the game is left, so both looks at the page
 * are held to the same rules.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { choosePhotos, dismissToast, leaveApp, openCareer, returnTo } from './player';

type Convert = (font: Buffer, letters: string, wish: { targetFormat: 'truetype' }) => Promise<Buffer>;
/**
 * `subset-font` is loaded through `require`, which gives it no type here, so `Convert` describes
 * the one call that is needed.
 */
const convert: Convert = createRequire(import.meta.url)('subset-font');
const woff = readFileSync('node_modules/@fontsource/shrikhand/files/shrikhand-latin-400-normal.woff2');
/**
 * Turns the packaged WOFF2 into a TrueType file for the upload. It holds just the letters of 'Ida
 * Marlow', so other text can't be drawn with it.
 */
const fontFile = async () => ({
  name: 'Shrikhand.ttf',
  mimeType: 'font/ttf',
  buffer: await convert(woff, 'Ida Marlow', { targetFormat: 'truetype' }),
});

async function openProfile(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await page.getByRole('button', { name: /^Tunix/ }).tap();
  await page
    .getByRole('navigation', { name: 'Tunix navigation' })
    .getByRole('button', { name: 'Profile' })
    .tap();
}

test('the player designs their artist page, and finds it so the next day', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([stateModule, careers]) => {
      const [{ state }, { project, song }] = await Promise.all([import(stateModule!), import(careers!)]);
      state.projects = ['Low Water', 'High Water', 'Dry Land'].map((title) =>
        project({ title, status: 'released' }),
      );
      // Made from the finished projects, because each song needs the id of its album. Streams grow
      // with that id, so the songs differ.
      state.songs = state.projects.map(({ id, title }: { id: number; title: string }) =>
        song({ title: `Song of ${title}`, project: id, artist: state.name, streams: id * 1_000 }),
      );
    },
    ['/src/core/state.ts', '/testing/careers.ts'],
  );
  const app = page.locator('#app-overlay');
  // Strings must match the whole name here, so that 'Edit' or 'Save' can't hit a longer one.
  // `exact` has no effect on patterns, which carry their own anchors.
  const tap = (name: string | RegExp) => app.getByRole('button', { name, exact: true }).tap();
  const name = app.getByRole('heading', { name: 'Ida Marlow', level: 1 });
  const essentials = app.locator('section', { has: page.getByRole('heading', { name: 'Essential Albums' }) });
  await openProfile(page);

  await tap('Name Style');
  // Name and type are those of a font, but the content is plain text, so the file can be refused
  // only once its content is read.
  const broken = { name: 'Letter.ttf', mimeType: 'font/ttf', buffer: Buffer.from('Dear aunt') };
  await choosePhotos(page, () => tap('Add your own font'), broken);
  await expect(page.locator('.cvt-toast')).toContainText('That font file could not be loaded.');
  await dismissToast(page);
  await choosePhotos(page, () => tap('Add your own font'), await fontFile());
  await expect(name).toHaveCSS('font-family', /^TunixCustom0/);
  await tap('Yellow');
  await tap('Save');

  await tap('Choose featured');
  await tap(/^Low Water/);
  await expect(app.getByRole('button', { name: /^FEATURED ALBUM Low Water/ })).toBeVisible();
  await tap('Edit');
  await tap(/^High Water/);
  await tap(/^Low Water/);
  await tap('Done');

  // The heading's style would name the family even if no such font were loaded. That is why the
  // loaded fonts are counted too, and exactly one may bear the name, also after the restart.
  const asDesigned = async () => {
    await expect(name).toHaveCSS('color', 'rgb(255, 223, 96)');
    // Other fonts give the same letters another width.
    await expect
      .poll(() =>
        page.evaluate(() => [...document.fonts].filter(({ family }) => family === 'TunixCustom0').length),
      )
      .toBe(1);
    await expect(name).toHaveCSS('font-family', /^TunixCustom0/);
    await expect(app.getByRole('button', { name: /^FEATURED ALBUM Low Water/ })).toBeVisible();
    // Matches Low Water and High Water but not Dry Land, which was never chosen.
    await expect(essentials.getByRole('button', { name: / Water/ })).toHaveCount(2);
  };
  await asDesigned();
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openProfile(page);
  await asDesigned();
});
