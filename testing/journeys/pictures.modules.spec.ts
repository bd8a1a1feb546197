/*
 * Feeds generated photos to the game's picture intake in a real page and checks what comes out by
 * decoding it. Most tests start the request with `ask`, answer the file chooser, work the crop
 * dialog and then read the result with `picked`, in that order, because the promise waits on
 * `window` until the cut is made. `colours` turns the resulting data URL into a size and a probe
 * that names the colour at a relative point. The red and blue halves show which part of a photo
 * was kept and which way up it is. The last two tests go through the career's cover button and the
 * share card instead.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import sharp, { type Sharp } from 'sharp';
import { expect, test } from './journey';
import { choosePhotos, cutPhoto, openCareer, openWholeGame } from './player';

const PAGE = '/src/core/page.ts';
const RED = { r: 220, g: 30, b: 30 };
const BLUE = { r: 20, g: 40, b: 220 };

/** A photo that is red on the left and blue on the right. */
function halves(width: number, height: number): Sharp {
  // Widths have to be even, because sharp takes whole pixels for sizes and offsets: 900 gives a
  // blue half of 450 that starts at 450.
  const right = { create: { width: width / 2, height, channels: 3, background: BLUE } } as const;
  return sharp({
    create: { width, height, channels: 3, background: RED },
    limitInputPixels: false,
  }).composite([{ input: right, left: width / 2, top: 0 }]);
}

const jpeg = (buffer: Buffer, name = 'photo.jpg') => ({ name, mimeType: 'image/jpeg', buffer });

/** Asks for photos as any subsystem does. The photos that were picked are kept in the page. */
const ask = (page: Page, wish: object) => () =>
  page.evaluate(
    async ([PAGE, wish]) => {
      // The promise is stored, not returned. `evaluate` would wait for a returned promise, and
      // that one can't settle before the test has chosen and cut the photos.
      const { pickImages } = await import(String(PAGE));
      Object.assign(window, { picked: pickImages(wish) });
    },
    [PAGE, wish],
  );

/**
 * `evaluate` waits for the stored promise, so this returns once the whole request has ended. The
 * next `ask` overwrites it, so read the result first.
 */
const picked = (page: Page) =>
  page.evaluate(() => (window as unknown as { picked: Promise<string[]> }).picked);

async function colours(dataUrl: string | undefined) {
  // With an alpha channel added where there is none, JPEG and PNG both have four bytes per pixel,
  // which the index below relies on.
  const image = sharp(Buffer.from(dataUrl!.split(',')[1]!, 'base64')).ensureAlpha();
  const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
  const at = (x: number, y: number) => {
    // In a picture of 512 by 640, `at(0.2, 0.1)` is column 102 of row 64, so byte (64 * 512 + 102)
    // * 4 = 131480. Fractions must stay below 1, or the place lies in the next row or behind the
    // data.
    const place = (Math.floor(y * info.height) * info.width + Math.floor(x * info.width)) * 4;
    const [r = 0, , b = 0, alpha = 0] = data.subarray(place);
    // Alpha comes first, as the colour bytes of a transparent pixel mean nothing.
    if (alpha < 20) return 'nothing';
    // The limits are far from the pure colours, so that JPEG losses don't matter. White is
    // 'other', because both its red and its blue are high.
    return r > 150 && b < 100 ? 'red' : b > 150 && r < 100 ? 'blue' : 'other';
  };
  return { size: [info.width, info.height], at };
}

// The tests import modules of the game, so the launcher alone isn't enough.
test.beforeEach(({ page }) => openWholeGame(page));

test('several photos are cut one after the other, a turned one stands upright, and a broken one ends it', async ({
  page,
}) => {
  // The camera was held sideways: the left of the file is the top of the photo.
  const turned = await halves(1200, 800).jpeg().withMetadata({ orientation: 6 }).toBuffer();
  const square = await halves(800, 800).jpeg().toBuffer();
  await choosePhotos(page, ask(page, {}), jpeg(turned), jpeg(square));
  const crop = page.getByRole('dialog', { name: 'Crop your photo' });
  await expect(crop).toContainText('Photo 1 of 2');
  // The next photo keeps this shape.
  await crop.getByRole('button', { name: 'Change crop shape, now 1:1' }).tap();
  await cutPhoto(page);
  await expect(crop).toContainText('Photo 2 of 2');
  await crop.getByRole('button', { name: 'Rotate' }).tap();
  await cutPhoto(page);

  const pictures = await Promise.all((await picked(page)).map(colours));
  // Red above blue at the same x proves both turns. If the orientation or the tap on Rotate were
  // ignored, the left side would be red at both heights. The size is 4:5 for both, though the
  // shape was changed for the first photo only.
  expect(pictures.map(({ size, at }) => [size, at(0.2, 0.1), at(0.2, 0.9)])).toEqual([
    [[512, 640], 'red', 'blue'],
    [[512, 640], 'red', 'blue'],
  ]);

  // The name and the type still say JPEG, so the content alone can give this file away.
  const film = Buffer.from('\0\0\0\x18ftypmp42\0\0\0\0mp42isom, and then a film');
  await choosePhotos(page, ask(page, {}), jpeg(square), jpeg(film));
  await cutPhoto(page);
  await expect(page.locator('.cvt-toast')).toContainText("That photo couldn't be opened. Try another image.");
  // The first photo was already cut, but the request gives nothing at all, not a part of what was
  // asked for.
  expect(await picked(page)).toEqual([]);
});

test('a large picture that is stored smaller keeps what is transparent in it', async ({ page }) => {
  await openWholeGame(page);
  // Both pictures are PNGs with an alpha channel and differ only in its value. The format
  // therefore has to follow from the pixels, not from the file type or the number of channels.
  const stored = async (isCutOut: boolean) => {
    const photo = sharp({
      create: {
        width: 900,
        height: 900,
        channels: 4,
        background: { r: 220, g: 30, b: 30, alpha: isCutOut ? 0 : 1 },
      },
    });
    const png = `data:image/png;base64,${(await photo.png().toBuffer()).toString('base64')}`;
    return page.evaluate(async (png) => {
      const { recompressDataUrl } = await import('/src/core/saving/picture-intake.ts' as string);
      // Fifteen characters are just enough to tell the two formats apart.
      return String(await recompressDataUrl(png, 512, 0.7)).slice(0, 15);
    }, png);
  };
  expect([await stored(true), await stored(false)]).toEqual(['data:image/png;', 'data:image/jpeg']);
});

test('a cut-out sticker stays transparent where that is wanted, and every way back picks nothing', async ({
  page,
}) => {
  const dot = await sharp(
    Buffer.from(
      '<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"><circle cx="200" cy="200" r="120" fill="#d11"/></svg>',
    ),
  )
    .png()
    .toBuffer();
  const sticker = { name: 'dot.png', mimeType: 'image/png', buffer: dot };
  const crop = page.getByRole('dialog', { name: 'Crop your photo' });

  for (const keepsTransparency of [true, false]) {
    // The disc spans 80 to 320 of 400 pixels. The centre is therefore red and the corner at 0.02
    // lies outside it, where the two wishes must differ.
    await choosePhotos(page, ask(page, { keepsTransparency, shape: 'round', longestEdge: 200 }), sticker);
    await expect(crop).toContainText('Position the round label');
    // The caller asked for a round picture, so the player can't choose another shape.
    await expect(crop.getByRole('button', { name: /crop shape/ })).toBeDisabled();
    await cutPhoto(page);
    const { size, at } = await colours((await picked(page))[0]);
    expect([size, at(0.5, 0.5), at(0.02, 0.02)]).toEqual([
      [200, 200],
      'red',
      keepsTransparency ? 'nothing' : 'other',
    ]);
  }

  const ways = [
    () => page.keyboard.press('Escape'),
    () => page.evaluate(() => history.back()),
    () => crop.getByRole('button', { name: 'Back', exact: true }).tap(),
  ];
  // Each way must settle the request with an empty list, or `picked` would wait until the test
  // times out. The launcher must still be there, as going back closes the crop screen and not what
  // lies under it.
  for (const goBack of ways) {
    await choosePhotos(page, ask(page, {}), sticker);
    await expect(crop).toBeVisible();
    await goBack();
    await expect(crop).toBeHidden();
    expect(await picked(page)).toEqual([]);
    await expect(page.locator('#cvt-launcher')).toBeVisible();
  }
});

test('two fingers, the wheel and the keyboard lay the photo into its frame', async ({ page }) => {
  await choosePhotos(page, ask(page, {}), jpeg(await halves(1600, 800).jpeg().toBuffer()));
  const crop = page.getByRole('dialog', { name: 'Crop your photo' });
  const zoom = crop.getByRole('slider', { name: 'Zoom' });
  await expect(crop.locator('img')).toBeVisible();
  const { x, y, width, height } = (await crop.locator('#crop-frame').boundingBox())!;
  const [middleX, middleY] = [x + width / 2, y + height / 2];

  const touch = await page.context().newCDPSession(page);
  // Each number is half the distance between the fingers. Without one the list of points is empty,
  // which is how `touchEnd` lifts both.
  const fingers = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...apart: number[]) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: apart.flatMap((half) => [
        { x: middleX - half, y: middleY, id: 1 },
        { x: middleX + half, y: middleY, id: 2 },
      ]),
    });
  // The distance grows from 80 to 160 pixels, and twice the distance is twice the zoom.
  await fingers('touchStart', 40);
  await fingers('touchMove', 60);
  await fingers('touchMove', 80);
  await fingers('touchEnd');
  await expect(zoom).toHaveValue('2');

  // The wheel turns whatever lies under the mouse, so the mouse goes to the frame first.
  await page.mouse.move(middleX, middleY);
  await page.mouse.wheel(0, -4_000);
  await expect(zoom).toHaveValue('4');
  // The frame starts over the middle, where red meets blue. Without these steps to the right, its
  // left edge would still be red.
  for (let press = 0; press < 20; press++) await page.keyboard.press('ArrowRight');
  await cutPhoto(page);
  const { at } = await colours((await picked(page))[0]);
  expect([at(0.02, 0.5), at(0.98, 0.5)]).toEqual(['blue', 'blue']);
});

test('a photo of 100 megapixels is cut like any other', async ({ page }) => {
  // The small picture is finished as a PNG before it grows, because sharp resizes before it
  // composites within one pipeline. 12000 by 8400 makes 100.8 million pixels, and `nearest` keeps
  // the border between the colours sharp.
  const huge = await sharp(await halves(120, 84).png().toBuffer())
    .resize(12_000, 8_400, { kernel: 'nearest' })
    .jpeg()
    .toBuffer();
  await choosePhotos(page, ask(page, { longestEdge: 1200 }), jpeg(huge));
  await cutPhoto(page);
  const { size, at } = await colours((await picked(page))[0]);
  expect([size, at(0.1, 0.5), at(0.9, 0.5)]).toEqual([[1200, 1200], 'red', 'blue']);
});

test('a cover is a picture of the game or a photo, as the player likes', async ({ page }) => {
  const tap = (name: string) => page.getByRole('button', { name }).first().tap();
  await openCareer(page, 'Ida Marlow');
  // Each button appears on the screen that the tap before it opened, so the order matters.
  for (const name of ['Studio', 'Record a Song', 'Add art', 'Use Game Asset', 'Chart artwork 35'])
    await tap(name);
  const cover = page.getByRole('button', { name: 'Change the cover' }).locator('img');
  await expect(cover).toHaveAttribute('src', 'assets/charts/charts(35).jpg');

  await tap('Change the cover');
  const photo = jpeg(await halves(900, 900).jpeg().toBuffer());
  await choosePhotos(page, () => tap('Upload from Device'), photo);
  await cutPhoto(page);
  await expect(cover).toHaveAttribute('src', /^data:image\/jpeg/);
});

test("a song's share card lands as a file", async ({ page }) => {
  const square = sharp({ create: { width: 64, height: 64, channels: 3, background: BLUE } });
  const blue = `data:image/png;base64,${(await square.png().toBuffer()).toString('base64')}`;
  // The wait for the download starts before the card is opened, or a fast download could be
  // missed.
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    page.evaluate(
      async ([PAGE, CAREERS, blue]) => {
        const { career, song, useCareer } = await import(CAREERS!);
        const { open } = await import(PAGE!);
        useCareer(career({ songs: [song({ id: 7, title: 'Glass Tide', genre: 'Rock', coverArt: blue })] }));
        open('shareSong', { id: '7', platform: 'spotify' });
      },
      [PAGE, '/testing/careers.ts', blue],
    ),
  ]);
  expect(download.suggestedFilename()).toBe('Glass-Tide-snapshot.png');
  // `colours` reads what follows the first comma, so a bare comma is enough to pass a file as a
  // data URL.
  const { size, at } = await colours(`,${readFileSync(await download.path()).toString('base64')}`);
  expect([size, at(0.25, 0.5), at(0.98, 0.5)]).toEqual([[1480, 780], 'blue', 'red']);
  await expect(page.locator('.cvt-toast')).toContainText('Image Exported');
});
