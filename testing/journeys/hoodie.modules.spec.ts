import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { expect, test } from './journey';
import {
  choosePhotos,
  cutPhoto,
  enjoyCelebrations,
  fingersOn,
  leaveApp,
  openCareer,
  returnTo,
} from './player';

const ARTIST = 'Nova Reyes';
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).tap();
const turnTo = (page: Page, tab: string) => page.getByRole('tab', { name: tab, exact: true }).tap();

/** Until it is gone, the sheet lies over the design. */
async function closeOptions(page: Page): Promise<void> {
  await tap(page, 'Close selector');
  await page.waitForTimeout(500);
}

/** A cut-out print with so much detail that it is stored as a large file. */
async function cutOut() {
  const size = 900;
  const pixels = Buffer.alloc(size * size * 4);
  let seed = 7;
  for (let at = 0; at < pixels.length; at += 4) {
    const [x, y] = [(at / 4) % size, Math.floor(at / 4 / size)];
    if (Math.hypot(x - size / 2, y - size / 2) > size / 2.6) continue;
    for (let channel = 0; channel < 3; channel++) {
      seed = (seed * 48_271) % 2_147_483_647;
      pixels[at + channel] = 120 + (seed % 120);
    }
    pixels[at + 3] = 255;
  }
  const raw = { width: size, height: size, channels: 4 } as const;
  return {
    name: 'cut-out.png',
    mimeType: 'image/png',
    buffer: await sharp(pixels, { raw }).png().toBuffer(),
  };
}

/** The design as the store draws it. */
const printsIn = (page: Page, view: string) =>
  page
    .locator(`#view-${view} [data-generation]`)
    .first()
    .evaluate((garment) => ({
      transforms: [...garment.querySelectorAll('g[transform]')].map((each) => each.getAttribute('transform')),
      words: [...garment.querySelectorAll('text')].map((each) => each.textContent),
      pictures: garment.querySelectorAll('g[transform] > image').length,
    }));

/** The type of the picture, and whether its corner can be seen through. */
const cornerOf = (page: Page) =>
  page
    .locator('#view-openMerchDetail g[transform] > image')
    .first()
    .evaluate(async (image) => {
      const picture = new Image();
      picture.src = image.getAttribute('href')!;
      await picture.decode();
      const pen = new OffscreenCanvas(9, 9).getContext('2d')!;
      pen.drawImage(picture, 0, 0, 9, 9);
      return pen.getImageData(0, 0, 1, 1).data[3];
    });

test('both sides of a hoodie are designed with the fingers, and the store keeps the same print', async ({
  page,
}) => {
  test.slow();
  await openCareer(page, ARTIST);
  await enjoyCelebrations(page);
  await page.evaluate(async (path) => {
    const { state } = await import(path);
    Object.assign(state, { cash: 90_000, fans: 90_000, buzz: 400 });
  }, '/src/core/state.ts');

  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await tap(page, /^Hoodie/);
  await tap(page, 'Continue to design');
  await choosePhotos(page, () => tap(page, 'Upload design'), await cutOut());
  await cutPhoto(page);

  const print = page.locator('[data-print]').last();
  const touch = await fingersOn(page);
  const middle = async () => {
    const { x, y, width, height } = (await print.boundingBox())!;
    return { x: x + width / 2, y: y + height / 2, width };
  };

  // One finger moves the photo, and the whole way is undone at once.
  const before = await middle();
  await touch('touchStart', before);
  for (let way = 6; way <= 36; way += 6) await touch('touchMove', { x: before.x, y: before.y + way });
  await page.waitForTimeout(150);
  await touch('touchEnd');
  expect((await middle()).y - before.y).toBeCloseTo(36, -1);
  await tap(page, 'Undo');
  await expect.poll(async () => Math.abs((await middle()).y - before.y)).toBeLessThan(1);
  // The way of a finger has no name, and the button that was pressed before had no part in it.
  await expect(page.getByText(/^Undo: ./)).toHaveCount(0);

  // A graphic, turned by two fingers. The second one lies beside it.
  await tap(page, 'More options');
  await tap(page, 'Add graphic');
  await tap(page, 'Crown');
  await closeOptions(page);
  await expect(page.locator('[data-print]')).toHaveCount(2);
  const crown = await middle();
  const aside = { x: crown.x + 60, y: crown.y };
  await touch('touchStart', crown);
  await touch('touchStart', crown, aside);
  for (let way = 10; way <= 60; way += 10) await touch('touchMove', crown, { x: aside.x, y: aside.y + way });
  await touch('touchEnd');
  const turned = await print.evaluate((element) => Number.parseFloat(element.style.rotate));
  expect(turned).toBeGreaterThan(35);
  expect(turned).toBeLessThan(55);

  await turnTo(page, 'Back');
  await tap(page, 'More options');
  await tap(page, 'Add text');
  await page.getByRole('textbox', { name: 'Text' }).fill('WORLD TOUR');
  await tap(page, 'Add text');
  // Whoever can't see the design hears where each print lies.
  const heard = page.getByRole('status').filter({ hasText: 'WORLD TOUR' });
  await expect(heard).toHaveText('WORLD TOUR: Center.');
  await tap(page, 'More options');
  await tap(page, 'Chest');
  await expect(heard.last()).toHaveText('WORLD TOUR: Chest.');
  await tap(page, 'serif');
  await expect(page.getByRole('button', { name: 'serif' })).toHaveAttribute('aria-pressed', 'true');
  await closeOptions(page);
  // They also hear what was taken back.
  await tap(page, 'Undo');
  await expect(page.getByText('Undo: serif')).toBeAttached();
  await turnTo(page, 'Front');

  await tap(page, 'Continue to price');
  await page.getByRole('switch', { name: 'Limited Edition' }).tap();
  const price = page.getByRole('textbox', { name: 'Sale price ($)' });
  await expect(price).toHaveValue('60');
  await price.fill('59.5');
  await tap(page, 'Continue to link');
  await tap(page, 'Continue to review');
  // The store sells for whole dollars.
  await expect(page.getByText('Sale price$59', { exact: true })).toBeVisible();
  const designed = await printsIn(page, 'merch-studio');
  expect(designed.pictures).toBe(1);
  const photo = await page.locator('#view-merch-studio g[transform] > image').getAttribute('href');
  expect(photo!.length).toBeGreaterThan(140_000);
  await tap(page, 'Launch merch');
  await expect(page.getByText('100 available')).toBeVisible();

  await leaveApp(page);
  await returnTo(page, ARTIST);
  // Some seconds after a career is opened, the game makes large pictures smaller. They must stay cut out.
  await page.waitForTimeout(6_000);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, /Nova Reyes's Hoodie/);
  expect(await printsIn(page, 'openMerchDetail')).toEqual(designed);
  expect(await cornerOf(page)).toBe(0);
  await tap(page, 'Back side');
  expect((await printsIn(page, 'openMerchDetail')).words).toEqual(['WORLD TOUR']);
});
