/*
 * Follows a player's photo from the file chooser through the crop screen to two places in a
 * career: the avatar and the background of the dashboard. The avatar is decoded and probed at
 * single points, and compared again after a reload to show that it was stored. The background is
 * seen only through the page, so there the colours of screenshots are measured.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import sharp, { type Sharp } from 'sharp';
import { expect, looking, test } from './journey';
import { choosePhotos, cutPhoto, dismissToast, openCareer, returnTo } from './player';

const RED = { r: 220, g: 30, b: 30 };
const BLUE = { r: 20, g: 40, b: 220 };

/** A photo that is red on the left and blue on the right. */
async function halves(width: number, height: number) {
  const right = { create: { width: width / 2, height, channels: 3, background: BLUE } } as const;
  return sharp({ create: { width, height, channels: 3, background: RED } }).composite([
    { input: right, left: width / 2, top: 0 },
  ]);
}

const jpeg = async (name: string, picture: Sharp) => ({
  name,
  mimeType: 'image/jpeg',
  buffer: await picture.jpeg().toBuffer(),
});

const face = (page: Page) => page.locator('#header-avatar-img');
/**
 * Gives back a function, because `choosePhotos` has to listen for the file chooser before the tap
 * happens.
 */
const changePicture = (page: Page) => () => page.getByRole('button', { name: 'Change your picture' }).tap();

async function pixelsOf(dataUrl: string | null) {
  const image = sharp(Buffer.from(dataUrl!.split(',')[1]!, 'base64'));
  const { data, info } = await image.removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const at = (x: number, y: number) => {
    // Without alpha there are three bytes per pixel. In a picture of 640 by 640, `at(0.95, 0.5)`
    // is column 608 of row 320, so byte (320 * 640 + 608) * 3 = 616224.
    const [r = 0, , b = 0] = data.subarray(
      (Math.floor(y * info.height) * info.width + Math.floor(x * info.width)) * 3,
    );
    return r > 150 && b < 100 ? 'red' : b > 150 && r < 100 ? 'blue' : 'other';
  };
  return { size: [info.width, info.height], at };
}

test('a photo is cut into the career and is still there after a reload, hosted as README.md describes it', async ({
  page,
}) => {
  // The policy is read from the text for hosts, so the two can't drift apart. It must stand there
  // between backquotes and begin with `default-src`, or the test fails here.
  const policy = /`(default-src [^`]+)`/.exec(await readFile('README.md', 'utf8'))![1]!;
  // Set before the game is first opened, and it stays for the reload. The header is needed on the
  // document alone, as that governs what the page may load.
  await page.route('/', async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, headers: { ...response.headers(), 'content-security-policy': policy } });
  });
  await openCareer(page, 'Bo Lind');
  await choosePhotos(page, changePicture(page), await jpeg('me.jpg', await halves(1600, 800)));

  const crop = page.getByRole('dialog', { name: 'Crop your photo' });
  const photo = crop.locator('img');
  await expect(photo).toBeVisible();
  // After dragging the photo to the right, its left half fills the frame.
  const { x, y, width, height } = (await crop.locator('#crop-frame').boundingBox())!;
  await page.mouse.move(x + 20, y + height / 2);
  await page.mouse.down();
  // At first the frame shows the middle of the photo, half red and half blue. Half a frame to the
  // right would be enough, and this drag is nearly a whole one. Red close to the left edge also
  // shows that no gap opened there.
  await page.mouse.move(x + width, y + height / 2, { steps: 6 });
  await page.mouse.up();
  await cutPhoto(page);
  await expect(crop).toBeHidden();
  await expect(page.getByText('Avatar updated and saved!')).toBeVisible();

  const picture = await face(page).getAttribute('src');
  const { size, at } = await pixelsOf(picture);
  expect([size, at(0.05, 0.5), at(0.95, 0.5)]).toEqual([[640, 640], 'red', 'red']);

  await dismissToast(page);
  await returnTo(page, 'Bo Lind');
  // The address holds the whole picture, so an equal one means that it came back unchanged.
  await expect(face(page)).toHaveAttribute('src', picture!);
});

test('the dashboard lies on the photo that the player chose as its background', async ({ page }) => {
  await openCareer(page, 'Bo Lind');
  await dismissToast(page);
  const go = (name: string) =>
    page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name }).tap();
  await go('Settings');
  await page.getByRole('button', { name: /^Appearance/ }).tap();
  const choose = () => page.getByRole('button', { name: /^Custom Background/ }).tap();
  await choosePhotos(page, choose, await jpeg('red.jpg', await halves(800, 800)));
  await cutPhoto(page);
  await expect(page.locator('#home-bg-status')).toContainText('Custom image set');
  await dismissToast(page);
  await go('Home');

  /** The photo is red and blue, and the cards are grey. */
  const coloursOf = async (part: string) => {
    const { channels } = await sharp(
      await looking(page, () => page.locator(part).first().screenshot()),
    ).stats();
    // Grey has equal means, so its spread is near 0. Equal parts of red and blue have means of
    // 120, 35 and 125, a spread of 90. A fourth channel would be alpha, which says nothing about
    // colour.
    const means = channels.slice(0, 3).map(({ mean }) => mean);
    return Math.max(...means) - Math.min(...means);
  };
  expect(await coloursOf('#view-dashboard')).toBeGreaterThan(15);
  expect(await coloursOf('button:has(#fans-display), #fans-display')).toBeLessThan(8);
});
