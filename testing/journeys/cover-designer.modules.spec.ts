/*
 * Makes covers in the designer by touch, by keyboard and with a font that won't load, and compares
 * the game's own colour filters with those of the browser. The longest journey saves its cover
 * into an album, reloads the game and then judges the stored picture by its pixels. For that, a
 * plain red photo goes in at the start, and a few points of the cover are named by colour at the
 * end. The other journeys check what the designer shows or announces, and the last one needs no
 * career.
 */
import type { Locator, Page } from '@playwright/test';
import sharp from 'sharp';
import { expect, test } from './journey';
import {
  choosePhotos,
  cutPhoto,
  dismissToast,
  enjoyCelebrations,
  fingersOn,
  leaveApp,
  openCareer,
  openWholeGame,
  returnTo,
} from './player';

const ARTIST = 'Nova Reyes';
/**
 * These paths are handed to the functions that run in the page, since those can't reach the
 * constants of this file.
 */
const MODULES = {
  state: '/src/core/state.ts',
  project: '/src/core/record/project.ts',
  page: '/src/core/page.ts',
  intake: '/src/core/saving/picture-intake.ts',
};

/**
 * The photo is twice as wide as high, so that cutting it shows. Its colour is 220, 30, 30, well
 * inside what "look" calls red, even after JPEG has shifted it a little.
 */
const red = async () => ({
  name: 'red.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 1200, height: 600, channels: 3, background: '#dc1e1e' } })
    .jpeg()
    .toBuffer(),
});

/** The colour of the cover at some points, as shares of its width and height. */
async function look(cover: string) {
  // The cover is a data URL, and the picture is what follows the comma. Without alpha, the colour
  // values of a pixel lie side by side with nothing else between them.
  const image = sharp(Buffer.from(cover.split(',')[1]!, 'base64')).removeAlpha();
  const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
  return {
    size: [info.width, info.height],
    at(x: number, y: number) {
      // Rows come first, then columns, then channels. On a cover of 900 by 900 with three
      // channels, the point 0.5, 0.9 is row 810 and column 450, so it begins at (810 * 900 + 450)
      // * 3 = 2,188,350. Shares must stay below 1, because 1 would already be the row or column
      // after the last.
      const place = (Math.floor(y * info.height) * info.width + Math.floor(x * info.width)) * info.channels;
      const [r = 0, g = 0, b = 0] = data.subarray(place);
      // Channels that lie close together make a grey. JPEG and scaling leave small differences, so
      // up to 13 are allowed: 120, 125, 130 is still grey, while the red photo is about 190 apart.
      if (Math.max(r, g, b) - Math.min(r, g, b) < 14) return 'grey';
      return r > 170 && g < 80 && b < 80 ? 'red' : 'other';
    },
  };
}

const openAlbum = (page: Page) =>
  page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { makeProject } = await import(modules.project);
    // The list is replaced and not added to, so the album is the first project when the stored
    // cover is read later. Its cover is null, because the journey starts from an album without
    // one.
    state.projects = [makeProject({ id: 77, title: 'Low Water', type: 'EP', genre: 'Pop', coverArt: null })];
    (await import(modules.page)).open('openEditProjectUI', { id: 77 });
  }, MODULES);

/** Opens a career, and the designer with an album that has no cover yet. */
async function openDesigner(page: Page): Promise<Locator> {
  await openCareer(page, ARTIST);
  await dismissToast(page);
  await openAlbum(page);
  await page.getByRole('button', { name: 'Design a cover' }).tap();
  await page.getByRole('button', { name: 'Design Cover Art' }).tap();
  return page.getByRole('dialog', { name: 'Cover Designer' });
}

test('a cover with a photo, two texts and a filter is on the album, and sharp after a reload', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  const designer = await openDesigner(page);
  const tap = (name: string | RegExp) => designer.getByRole('button', { name }).first().tap();
  const tool = (name: string) => designer.getByRole('tab', { name, exact: true }).tap();
  const undo = designer.getByRole('button', { name: 'Undo' });
  // The new cover itself is the first step.
  await expect(undo).toBeEnabled();

  await tap('Ocean');
  await tool('Text');
  for (const words of ['High Water', ARTIST]) {
    await tap('Add Text Layer');
    await designer.getByRole('textbox', { name: 'Text', exact: true }).fill(words);
  }
  // The text added last is still the chosen one, so the slider changes the artist's name and
  // leaves "High Water" alone.
  await designer.getByRole('slider', { name: 'Size' }).fill('30');

  const cover = (await designer.locator('#cd-canvas').boundingBox())!;
  // Turns shares of the cover into points on the screen, so the touches don't depend on the size
  // at which the cover is drawn.
  const at = (x: number, y: number) => ({ x: cover.x + x * cover.width, y: cover.y + y * cover.height });
  // A tap beside the text lets go of it, and its editor waits for the next one.
  const words = designer.getByRole('textbox', { name: 'Text', exact: true });
  // At 0.1 there is no text under the finger, at 0.5 there is. The field keeps its words in both
  // cases and is only switched off while nothing is chosen.
  for (const [y, isChosen] of [
    [0.1, false],
    [0.5, true],
  ] as const) {
    const point = at(0.5, y);
    await page.touchscreen.tap(point.x, point.y);
    await expect(words).toHaveValue(ARTIST);
    await expect(words).toBeEnabled({ enabled: isChosen });
  }

  await tool('Images');
  await expect(designer).toContainText('No images added');
  await choosePhotos(page, () => tap('Add Image from Device'), await red());
  await cutPhoto(page);
  // The photo came in at 1200 by 600. Equal sides show that it was cut to a square and not
  // squeezed into one later.
  for (const name of ['Width', 'Height'])
    await expect(designer.getByRole('slider', { name })).toHaveValue('280');

  // A finger takes the photo to the lower edge.
  const fingers = await fingersOn(page);
  // The finger goes down by 0.3 of the cover's height and takes the photo along. This is what
  // makes the point 0.5, 0.9 red at the end.
  await fingers('touchStart', at(0.5, 0.65));
  await fingers('touchMove', at(0.5, 0.75));
  await fingers('touchMove', at(0.5, 0.95));
  await fingers('touchEnd');

  const filter = designer.getByRole('button', { name: 'B&W' });
  // The browser takes a tap right after a drag for a part of it.
  await expect(async () => {
    await tool('Filter');
    await expect(filter).toBeVisible({ timeout: 500 });
  }).toPass();
  await filter.tap();
  await expect(filter).toHaveAttribute('aria-pressed', 'true');
  await undo.tap();
  await expect(filter).toHaveAttribute('aria-pressed', 'false');
  // The message has to be in the page, but needn't be visible.
  await expect(designer.getByText('Undo: B&W')).toBeAttached();
  const redo = designer.getByRole('button', { name: 'Redo' });
  await redo.tap();
  // There is nothing more to make again, and whoever pressed it is still there.
  await expect(redo).toBeDisabled();
  await expect(redo).toBeFocused();
  await expect(filter).toHaveAttribute('aria-pressed', 'true');
  await expect(designer.getByText('Redo: B&W')).toBeAttached();

  await tap('Save');
  await expect(designer).toBeHidden();
  // The designer's own Save only hands the cover back to the album's form. The form has to be
  // saved as well before the game is closed.
  await page.getByRole('button', { name: 'Save changes' }).tap();

  await leaveApp(page);
  await returnTo(page, ARTIST);
  const stored = await page.evaluate(async (modules) => {
    // Some time after the start, the game makes large photos smaller.
    await (await import(modules.intake)).compressOversizedImagesInSave();
    const { state } = await import(modules.state);
    return state.projects[0].coverArt as string;
  }, MODULES);
  const { size, at: colourAt } = await look(stored);
  // A cover that had been scaled down would no longer measure 900 on each side.
  expect(size).toEqual([900, 900]);
  // The filter only changes the background.
  expect([colourAt(0.5, 0.9), colourAt(0.9, 0.1), colourAt(0.1, 0.95)]).toEqual(['red', 'grey', 'grey']);
});

test('with keys and by ear, a layer is found and moved, and every step says where it led', async ({
  page,
}) => {
  await openCareer(page, ARTIST);
  await dismissToast(page);
  await page.evaluate(async (modules) => {
    // The menu is opened without an album. Nothing is saved in this journey, so the function that
    // would receive the cover does nothing.
    (await import(modules.page)).open('coverArtMenu', { title: 'Low Water', use() {} });
  }, MODULES);
  await page.getByRole('button', { name: 'Design Cover Art' }).tap();
  const designer = page.getByRole('dialog', { name: 'Cover Designer' });
  const tab = (name: string) => designer.getByRole('tab', { name, exact: true });
  const button = (name: string) => designer.getByRole('button', { name, exact: true });
  await button('Dark red').press('Enter');
  await button('Undo').press('Enter');
  await expect(designer.getByText('Undo: Dark red')).toBeAttached();
  await button('Minimal').press('Enter');

  await tab('Background').press('ArrowLeft');
  await expect(tab('Layers')).toBeFocused();
  await expect(tab('Layers')).toHaveAttribute('aria-selected', 'true');
  await designer.getByRole('button', { name: /^T Low Water/ }).press('Enter');
  await expect(tab('Text')).toBeFocused();
  // Removing is an act and not a state, so this button must not be announced as pressed or
  // unpressed. Uppercase is a switch and has to be.
  await expect(button('Remove Text')).not.toHaveAttribute('aria-pressed');
  await button('Uppercase').press('Enter');
  await expect(button('Uppercase')).toHaveAttribute('aria-pressed', 'true');

  // The arrow key moves the layer that was chosen in the list, although the focus is now on the
  // cover. The new place is told in words for those who can't see it.
  await designer.getByRole('img', { name: 'Your cover' }).press('ArrowDown');
  await expect(designer.getByText('Low Water: 50% from the left, 48% from the top')).toBeAttached();
});

test('whoever chooses letters in a tunnel hears that they are missing, and gets them afterwards', async ({
  page,
}) => {
  let isOffline = true;
  // The variable is read at each request, so setting it to false later is enough to let the font
  // through.
  await page.route(/pacifico.*woff/, (route) => (isOffline ? route.abort() : route.continue()));
  const designer = await openDesigner(page);
  await designer.getByRole('tab', { name: 'Text', exact: true }).tap();
  await designer.getByRole('button', { name: 'Add Text Layer' }).tap();
  const choose = (font: string) => designer.getByRole('button', { name: font, exact: true }).tap();

  await choose('Script');
  await expect(page.getByText("The font didn't load, so your cover has another one.")).toBeVisible();
  isOffline = false;
  // Another font comes in between, so that "Script" is a fresh choice and the game has a reason to
  // ask for its file again.
  await choose('Hand');
  await choose('Script');
  await expect
    .poll(() =>
      page.evaluate(() =>
        [...document.fonts].some(({ family, status }) => family === 'Pacifico' && status === 'loaded'),
      ),
    )
    .toBe(true);
});

test('filters look the same on phones whose canvas has none', async ({ page }) => {
  await openWholeGame(page);
  const differences = await page.evaluate(async () => {
    const [{ COVER_FILTERS }, { filterPixels }] = await Promise.all(
      [
        '/src/imaging/cover-art/designer/style.data.ts',
        '/src/imaging/cover-art/designer/paint/colour-filter.ts',
      ].map((path) => import(path)),
    );
    const colours = (filter: string) => {
      const pen = document.createElement('canvas').getContext('2d')!;
      pen.filter = filter || 'none';
      // Six steps for each of three channels make 216 colours, one pixel each. Shade 100 gives the
      // steps 4, 4 and 2, which is the colour 204, 204, 102.
      for (let shade = 0; shade < 216; shade++) {
        const [r, g, b] = [shade % 6, Math.floor(shade / 6) % 6, Math.floor(shade / 36)];
        pen.fillStyle = `rgb(${r * 51} ${g * 51} ${b * 51})`;
        pen.fillRect(shade, 0, 1, 1);
      }
      return pen.getImageData(0, 0, 216, 1).data;
    };
    const others = ['brightness(180%)', 'contrast(50%)', 'saturate(300%)', 'hue-rotate(300deg)'];
    const filters = [...(COVER_FILTERS as string[][]).map(([filter]) => filter!), ...others];
    return filters.map((filter) => {
      const [wanted, own] = [colours(filter), colours('')];
      // This writes its result into "own" itself. That array holds the unfiltered colours until
      // here, and what the filter made of them afterwards.
      filterPixels(own, filter);
      return Math.max(...own.map((value, place) => Math.abs(value - wanted[place]!)));
    });
  });
  // The two ways of calculating may round differently, so each channel may be off by up to 4 of
  // 255.
  expect(Math.max(...differences)).toBeLessThanOrEqual(4);
});
