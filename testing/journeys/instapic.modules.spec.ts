/*
 * Shares a post of three photos with a song, pins it and changes the profile, then closes the game
 * and looks for all of it again. The photos are made on the spot, and the song is put into the
 * state before Instapic is opened, so that it can be chosen for the post. What is read before the
 * reload, such as the source of the portrait, is the measure for what is found after it.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { expect, test } from './journey';
import { choosePhotos, cutPhoto, dismissToast, fingersOn, leaveApp, openCareer, returnTo } from './player';

const ARTIST = 'Nova Reyes';

const photo = async (background: string) => ({
  name: `${background}.jpg`,
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 640, height: 800, channels: 3, background } })
    .jpeg()
    .toBuffer(),
});

/**
 * Playwright ignores `exact` for patterns, so it matters for plain names alone. Without `first()`,
 * a name that fits several buttons would throw.
 */
const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .tap();

/** Adds a released song to the career. */
const haveSongOut = (page: Page) =>
  page.evaluate(async () => {
    // The cast keeps TypeScript from looking for the module, as this path has a meaning only for
    // the server that the page is loaded from.
    const { state } = await import('/src/core/state.ts' as string);
    const { makeSong } = await import('/src/core/record/song.ts' as string);
    const { updateUI } = await import('/src/core/page.ts' as string);
    const works = { id: 7, title: 'Salt & Neon', quality: 60, genre: 'Pop', artist: state.name };
    state.songs.unshift(makeSong({ ...works, coverArt: null, status: 'released', releasedWeek: 1 }));
    updateUI();
  });

/** Moves a finger slowly over the first photo of a post. */
async function swipeLeft(page: Page, way: number): Promise<void> {
  // The finger starts in the middle of the photo and moves left in steps of 5 pixels: a way of 20
  // gives moves to 5, 10, 15 and 20. A way that is no multiple of 5 ends at the last full step.
  const touch = await fingersOn(page);
  const photo = (await page.getByRole('img', { name: 'Post photo' }).first().boundingBox())!;
  const [x, y] = [photo.x + photo.width / 2, photo.y + photo.height / 2];
  await touch('touchStart', { x, y });
  for (let moved = 5; moved <= way; moved += 5) await touch('touchMove', { x: x - moved, y });
  await touch('touchEnd');
}

/** Closes the game and opens it again. */
async function comeBack(page: Page): Promise<void> {
  await leaveApp(page);
  await returnTo(page, ARTIST);
  await openInstapic(page);
}

async function openInstapic(page: Page): Promise<void> {
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
  await tap(page, /^Instapic/);
  // Returns once the app's own navigation is there, so callers can tap its buttons at once.
  await expect(page.getByRole('navigation', { name: 'Instapic' })).toBeVisible();
}

test('three photos with a song and a new face are all there after a reload', async ({ page }) => {
  await openCareer(page, ARTIST);
  await haveSongOut(page);
  await openInstapic(page);

  await tap(page, 'Create post');
  const colours = ['#c03030', '#30c030', '#3030c0'];
  // `Promise.all` keeps the order of the colours, whichever picture is finished first.
  await choosePhotos(page, () => tap(page, /^Select photos/), ...(await Promise.all(colours.map(photo))));
  // Each chosen photo has to be cut before the post can be written, so there are as many cuts as
  // colours.
  for (const _ of colours) await cutPhoto(page);
  await expect(page.getByText('1 / 3')).toBeVisible();
  await page.getByRole('textbox', { name: 'Caption' }).fill('Three of a kind');
  await tap(page, /^Salt & Neon/);

  await tap(page, 'Share');
  await dismissToast(page);

  await tap(page, 'Open post 1');
  await expect(page.getByText('3 photos · swipe to view')).toBeVisible();
  // A swipe of 20 pixels is too short and the first photo stays, while 40 pixels turn to the
  // second. The short one comes first, because both count from photo 1.
  for (const [way, place] of [
    [20, '1 / 3'],
    [40, '2 / 3'],
  ] as const) {
    await swipeLeft(page, way);
    await expect(page.getByText(place)).toBeVisible();
  }
  await tap(page, 'Post options');
  await tap(page, 'Pin to profile');
  await dismissToast(page);
  await tap(page, 'Back');

  await tap(page, 'Edit Profile');
  await choosePhotos(page, () => tap(page, 'Edit profile picture'), await photo('#20a0a0'));
  await cutPhoto(page);
  await page.getByRole('textbox', { name: 'Bio' }).fill('Salt and neon.\nNothing else.');
  await tap(page, 'Done');
  const portrait = page.locator('#header-avatar-img');
  await expect(portrait).toHaveAttribute('src', /^data:image\/jpeg/);
  // Kept as a whole, so that after the reload the portrait must be the same picture down to the
  // last character, not just some picture.
  const face = await portrait.getAttribute('src');

  await comeBack(page);
  await expect(page.locator('#header-avatar-img')).toHaveAttribute('src', face!);
  await expect(page.getByText('Salt & Neon · Nova Reyes')).toBeVisible();
  await expect(page.getByText('1 / 3')).toBeVisible();
  await tap(page, 'Profile');
  await expect(page.getByText('Nothing else.')).toBeVisible();
  await tap(page, 'Open post 1');
  await tap(page, 'Post options');
  // The option offers to unpin only what is pinned, so its name shows that the pin was saved.
  await expect(page.getByRole('button', { name: 'Unpin from profile' })).toBeVisible();
});
