/*
 * Follows two things that the player shows to the world, an album's streams as pictures and an
 * artist website. The first test puts an album straight into the game's state, then compares the
 * saved files by name, size and corner colour, once as they come and once after a change of
 * design. The second publishes a site through the interface, plays on, and reopens the career to
 * see that the site is still live and has had visitors.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

/** Taps the button and returns the name, the size and the colour of the corner of the picture that it saves. */
async function exported(page: Page, button: string) {
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: button, exact: true }).tap(),
  ]);
  // The toast must be gone before the next export, or that one could pass on the message of this
  // one.
  await expect(page.locator('.cvt-toast')).toContainText('Image Exported');
  await dismissToast(page);
  // Without alpha each pixel is three bytes, row by row from the top, so the first three bytes are
  // the top left pixel in red, green and blue.
  const { data, info } = await sharp(readFileSync(await download.path()))
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return {
    name: download.suggestedFilename(),
    width: info.width,
    height: info.height,
    corner: [...data.subarray(0, 3)],
  };
}

test('an album has its report, and its streams leave the game in two designs', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([stateModule, careers, pageModule]) => {
      // The names follow the order of the paths passed in below: state, careers, page.
      const [{ state }, { project, song }, { open }] = await Promise.all([
        import(stateModule!),
        import(careers!),
        import(pageModule!),
      ]);
      // The songs point to the album by its id and carry the artist's name from the state. All of
      // it has to be in place before the details are opened.
      const album = project({ title: 'Neon Heart', status: 'released', releasedWeek: 1 });
      const heard = { project: album.id, artist: state.name, streams: 90_000, weeklyStreams: 7_000 };
      state.projects = [album];
      state.songs = [song({ title: 'Low Water', ...heard }), song({ title: 'High Water', ...heard })];
      open('showProjectDetails', { id: album.id });
    },
    ['/src/core/state.ts', '/testing/careers.ts', '/src/core/page.ts'],
  );
  await page.getByRole('button', { name: /^Album Report Card/ }).tap();
  const card = page.locator('#view-album-report');
  await expect(card.getByRole('heading', { name: 'Neon Heart' }).first()).toBeVisible();
  await expect(card).toContainText('Critic Score Breakdown');
  await expect(card).toContainText('Corvanta Simulator');
  // Goes back from the report card to the album's details, where the analytics button is.
  await page.evaluate(() => history.back());

  await page.getByRole('button', { name: /^Album Analytics/ }).tap();
  // The height comes to 628 + 148 + 64 = 840. The export without watermark below lacks the 64 and
  // comes to 776.
  expect(await exported(page, 'Export Image')).toEqual({
    name: 'Neon-Heart-stream-tracker.png',
    width: 1080,
    height: 628 + 2 * 74 + 64,
    corner: [10, 10, 10],
  });
  await page.getByRole('button', { name: 'Design' }).tap();
  await page.getByRole('button', { name: 'paper' }).tap();
  await page.getByRole('tab', { name: 'Daily' }).tap();
  await page.getByRole('button', { name: 'Done' }).tap();
  // The design chosen above has to reach the file too: the corner turns from nearly black to a
  // pale tone.
  expect(await exported(page, 'Without watermark')).toMatchObject({
    name: 'Neon-Heart-album-snapshot.png',
    height: 628 + 2 * 74,
    corner: [246, 242, 234],
  });
});

test('the player publishes a website, and it has visitors weeks later', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (stateModule) => {
    const { state } = await import(stateModule);
    // Set directly in the state before the launch, as the figure of 2.5K is expected right after
    // it.
    state.fans = 50_000;
  }, '/src/core/state.ts');
  const app = page.locator('#app-overlay');
  // Used before and after the weeks are played. It starts from the main navigation, so that has to
  // be within reach.
  const openWebsite = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name: /^Artist Website/ }).tap();
  };
  await openWebsite();
  await app.getByRole('button', { name: 'Launch', exact: true }).tap();
  await expect(app).toContainText('Site is Live');
  await expect(app).toContainText('2.5K');
  await app.getByRole('button', { name: /^Settings/ }).tap();
  await app.getByRole('textbox', { name: /^Your story/ }).fill('I grew up above a laundromat.');
  await app.getByRole('textbox', { name: 'New announcement' }).fill('On tour in May');
  await app.getByRole('button', { name: 'Pin announcement' }).tap();
  await app.getByRole('button', { name: 'Save Settings' }).tap();
  await app.getByRole('button', { name: 'Preview' }).tap();
  // The preview is opened after saving, so it must show both the story and the pinned
  // announcement.
  await expect(app.locator('#aws-root')).toContainText('I grew up above a laundromat.');
  await expect(app.locator('#aws-root')).toContainText('On tour in May');
  await app.getByRole('button', { name: 'Edit' }).tap();
  await dismissToast(page);
  await page.locator('.way-back:visible').tap();
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();

  await playWeek(page, 2);
  await playWeek(page, 3);
  // Leaving and returning makes the website pass through a save, so it isn't just read from
  // memory.
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openWebsite();
  // The pattern accepts whatever number of visitors is shown, as long as there is one after the
  // plus sign.
  await expect(app).toContainText(/\+\S+ visitors since you last looked/);
  await expect(app).toContainText('Site is Live');
});
