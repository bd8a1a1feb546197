import { expect, type Page, test } from '@playwright/test';
import sharp from 'sharp';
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
const MODULES = {
  state: '/src/core/state.ts',
  project: '/src/core/record/project.ts',
  page: '/src/core/page.ts',
  intake: '/src/core/saving/picture-intake.ts',
};

const red = async () => ({
  name: 'red.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 1200, height: 600, channels: 3, background: '#dc1e1e' } })
    .jpeg()
    .toBuffer(),
});

/** The colour of the cover at some points, as shares of its width and height. */
async function look(cover: string) {
  const image = sharp(Buffer.from(cover.split(',')[1]!, 'base64')).removeAlpha();
  const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
  return {
    size: [info.width, info.height],
    at(x: number, y: number) {
      const place = (Math.floor(y * info.height) * info.width + Math.floor(x * info.width)) * info.channels;
      const [r = 0, g = 0, b = 0] = data.subarray(place);
      if (Math.max(r, g, b) - Math.min(r, g, b) < 14) return 'grey';
      return r > 170 && g < 80 && b < 80 ? 'red' : 'other';
    },
  };
}

const openAlbum = (page: Page) =>
  page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { makeProject } = await import(modules.project);
    state.projects = [makeProject({ id: 77, title: 'Low Water', type: 'EP', genre: 'Pop', coverArt: null })];
    (await import(modules.page)).open('openEditProjectUI', { id: 77 });
  }, MODULES);

test('a cover with a photo, two texts and a filter is on the album, and sharp after a reload', async ({
  page,
}) => {
  await enjoyCelebrations(page);
  await openCareer(page, ARTIST);
  await dismissToast(page);
  await openAlbum(page);
  await page.getByRole('button', { name: 'Design a cover' }).tap();
  await page.getByRole('button', { name: 'Design Cover Art' }).tap();

  const designer = page.getByRole('dialog', { name: 'Cover Designer' });
  const tap = (name: string | RegExp) => designer.getByRole('button', { name }).first().tap();
  const tool = (name: string) => designer.getByRole('tab', { name, exact: true }).tap();
  const undo = designer.getByRole('button', { name: 'Undo' });
  await expect(undo).toBeDisabled();

  // The first layout has two texts: the title and the artist.
  await tap('Ocean');
  await tool('Text');
  await expect(designer).toContainText('Tap something on the cover');
  await tool('Layers');
  await tap('Low Water');
  const words = designer.getByRole('textbox', { name: 'Text', exact: true });
  await words.fill('High Water');

  await tool('Images');
  await choosePhotos(page, () => tap('Add Photo'), await red());
  await cutPhoto(page);
  await expect(designer.getByRole('slider', { name: 'Width' })).toHaveValue('280');
  await expect(designer.getByRole('slider', { name: 'Height' })).toHaveValue('140');

  // One finger takes the photo to the lower edge.
  const cover = (await designer.locator('#cd-canvas').boundingBox())!;
  const at = (x: number, y: number) => ({ x: cover.x + x * cover.width, y: cover.y + y * cover.height });
  const fingers = await fingersOn(page);
  await fingers('touchStart', at(0.32, 0.58));
  await fingers('touchMove', at(0.32, 0.7));
  await fingers('touchMove', at(0.32, 0.88));
  await fingers('touchEnd');
  // Two fingers make it larger.
  await fingers('touchStart', at(0.45, 0.8), at(0.55, 0.8));
  await fingers('touchMove', at(0.44, 0.8), at(0.56, 0.8));
  await fingers('touchMove', at(0.425, 0.8), at(0.575, 0.8));
  await fingers('touchEnd');
  await expect(designer.getByRole('slider', { name: 'Width' })).toHaveValue('420');

  await tool('Filter');
  const filter = designer.getByRole('button', { name: 'B&W' });
  await filter.tap();
  await expect(filter).toHaveAttribute('aria-pressed', 'true');
  await undo.tap();
  await expect(filter).toHaveAttribute('aria-pressed', 'false');
  await designer.getByRole('button', { name: 'Redo' }).tap();
  await expect(filter).toHaveAttribute('aria-pressed', 'true');

  await tap('Use this cover');
  await expect(designer).toBeHidden();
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
  expect(size).toEqual([900, 900]);
  // The filter only changes the background.
  expect([colourAt(0.5, 0.82), colourAt(0.9, 0.1), colourAt(0.1, 0.95)]).toEqual(['red', 'grey', 'grey']);
});

test('filters look the same on phones whose canvas has none, and a tap takes what is seen', async ({
  page,
}) => {
  await openWholeGame(page);
  const [differences, taken] = await page.evaluate(async () => {
    const [{ COVER_FILTERS }, { filterPixels }, { newDesign, NEW_IMAGE, NEW_SHAPE }, { layerAt }] =
      await Promise.all(
        [
          '/src/imaging/cover-art/designer/style.data.ts',
          '/src/imaging/cover-art/designer/paint/colour-filter.ts',
          '/src/imaging/cover-art/designer/design.ts',
          '/src/imaging/cover-art/designer/place.ts',
        ].map((path) => import(path)),
      );
    const colours = (filter: string) => {
      const pen = document.createElement('canvas').getContext('2d')!;
      pen.filter = filter || 'none';
      for (let shade = 0; shade < 216; shade++) {
        const [r, g, b] = [shade % 6, Math.floor(shade / 6) % 6, Math.floor(shade / 36)];
        pen.fillStyle = `rgb(${r * 51} ${g * 51} ${b * 51})`;
        pen.fillRect(shade, 0, 1, 1);
      }
      return pen.getImageData(0, 0, 216, 1).data;
    };
    const others = ['brightness(180%)', 'contrast(50%)', 'saturate(300%)', 'hue-rotate(300deg)'];
    const filters = [...(COVER_FILTERS as string[][]).map(([filter]) => filter!), ...others];
    const differences = filters.map((filter) => {
      const [wanted, own] = [colours(filter), colours('')];
      filterPixels(own, filter);
      return Math.max(...own.map((value, place) => Math.abs(value - wanted[place]!)));
    });

    const photo = { ...NEW_IMAGE, id: 1, w: 400, h: 400 };
    const star = { ...NEW_SHAPE, id: 2, type: 'star', size: 300, opacity: 1 };
    const faint = { ...NEW_SHAPE, id: 3, type: 'square', size: 475, opacity: 0.06 };
    const design = { ...newDesign(), images: [photo], shapes: [star, faint] };
    const points = [
      [300, 300],
      [180, 420],
      [80, 80],
    ];
    return [differences, points.map(([x, y]) => layerAt(design, x, y)?.id)];
  });
  expect(Math.max(...differences)).toBeLessThanOrEqual(4);
  expect(taken).toEqual([2, 1, undefined]);
});
