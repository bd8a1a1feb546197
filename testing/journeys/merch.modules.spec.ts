/*
 * Plays the merch store from the first product to bundles, restocking, promotion and the figures
 * in the analytics. `releaseAlbum` writes an album and money straight into the running game,
 * `launch` then goes through the studio by tapping, and `restock` fills up what a played week has
 * sold. The tests build on this order: a product needs the album for its cover and its link, and a
 * restock expects an empty shelf. Two further tests work with raw touches, one to move and size a
 * print, the other to tap on the same spot after a launch.
 */
import type { Page } from '@playwright/test';
import { expect, test, unseen } from './journey';
import { enjoyCelebrations, fingersOn, openCareer, playWeek } from './player';

const STATE = '/src/core/state.ts';
const RECORDS = { album: '/src/core/record/project.ts', song: '/src/core/record/song.ts' };

/**
 * `exact` counts for a string and is ignored for a pattern. So 'Restock' doesn't hit a button that
 * begins with "Confirm Restock", while /^Merch/ takes whatever follows the word.
 */
const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).tap();

/** An artist whose album is played a lot, with money to spend. */
const releaseAlbum = (page: Page) =>
  page.evaluate(
    async ({ state: path, album, song }) => {
      const { state } = await import(path);
      const { makeProject } = await import(album);
      const { makeSong } = await import(song);
      // Changes fields of the state object that the game already holds, so its modules see the new
      // values.
      Object.assign(state, { cash: 90_000, fans: 90_000, buzz: 400 });
      const cover = 'assets/charts/charts(12).jpg';
      const common = { genre: 'Pop', coverArt: cover, status: 'released', releasedWeek: 1 };
      // Album and song point at each other: the album lists song 72, and the song names project
      // 71. Change one id and the other has to follow.
      state.projects.unshift(
        makeProject({ id: 71, title: 'Night Swimming', type: 'Studio Album', songs: [72], ...common }),
      );
      state.songs.unshift(
        makeSong({
          id: 72,
          title: 'Tide',
          artist: state.name,
          quality: 80,
          project: 71,
          streams: 4e6,
          weeklyStreams: 3e5,
          ...common,
        }),
      );
    },
    { state: STATE, ...RECORDS },
  );

/**
 * Expects the studio at its choice of type and ends in the store, so two launches can follow each
 * other with one tap on Create merch between them. The type is matched as the beginning of the
 * button's name.
 */
async function launch(page: Page, type: string, stock: string): Promise<void> {
  await tap(page, new RegExp(`^${type}`));
  await tap(page, 'Continue to design');
  await tap(page, 'Use the cover of Night Swimming');
  await tap(page, 'Continue to price');
  await page.getByRole('textbox', { name: 'Initial stock' }).fill(stock);
  await tap(page, 'Continue to link');
  await page.getByRole('tab', { name: 'Albums' }).tap();
  await tap(page, /^Night Swimming/);
  await expect(page.getByText('Album · Night Swimming')).toBeVisible();
  await tap(page, 'Continue to review');
  await tap(page, 'Launch merch');
  // Waits for the store, since the next tap of the caller is meant for it and not for the studio.
  await expect(page.getByText('Merch for you')).toBeVisible();
}

async function restock(page: Page): Promise<void> {
  await page.getByRole('textbox', { name: 'Units' }).fill('60');
  await tap(page, /^Confirm Restock/);
  // Label and number stand side by side without a space. As 60 units are ordered and 60 are left,
  // the product must have been at 0 before.
  await expect(page.getByText('Stock left60')).toBeVisible();
}

test('a shirt and a CD of an album are sold out, made again and bundled', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  await releaseAlbum(page);

  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  // The stocks are small on purpose of the later steps, which need both products sold out after
  // the played weeks.
  await launch(page, 'T-Shirt', '10');
  await tap(page, 'Create merch');
  await launch(page, 'CD', '20');
  await expect(page.getByText('20 available')).toBeVisible();

  await tap(page, 'Back');
  await tap(page, 'Home');
  await playWeek(page, 2);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, /^Sold out T-Shirt/);
  await tap(page, 'Restock');
  await restock(page);
  await tap(page, 'Back');
  await tap(page, /^Sold out Jewel Case CD/);
  await expect(page.getByText('Stock left0')).toBeVisible();
  await tap(page, 'Restock');
  await restock(page);
  await tap(page, 'Back');

  await tap(page, 'Create merch');
  await tap(page, 'Continue to design');
  await tap(page, 'Use the cover of Night Swimming');
  // Leaves the design for the choice of type, where the bundle is offered.
  await page.keyboard.press('Escape');
  await tap(page, /^Create a bundle/);
  for (const product of ['T-Shirt', 'Jewel Case CD']) {
    await tap(page, `Add Nova Reyes's ${product} to bundle`);
  }
  // The shirt sells for $30 and the disc for $15, so $7 off the $45 for both leaves $38.
  await expect(page.getByText('Your fans save $7')).toBeVisible();
  await tap(page, 'Launch bundle');
  await expect(page.getByText('50 available')).toBeVisible();
  // The bundle takes its units out of its products: of the 60 made again of each, 50 are now
  // bundled and 10 remain.
  await expect(page.getByText('10 available')).toHaveCount(2);

  await tap(page, 'Analytics');
  // Ten shirts that cost $11 and sold for $30, and twenty discs that cost $5 and sold for $15.
  await expect(page.getByText('Cost$210')).toBeVisible();
  // The cost is 10 × 11 + 20 × 5 = 210 and the income 10 × 30 + 20 × 15 = 600, which leaves 390.
  // The units made again are in neither sum.
  await expect(page.getByText('Profit$390')).toBeVisible();
});

test('a cassette of an album is promoted, sold out and made again', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  await releaseAlbum(page);

  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await launch(page, 'Cassette', '20');
  await tap(page, /Cassette.*20 available/);
  await tap(page, /^Promote drop/);
  await expect(page.getByRole('button', { name: /^Campaign active/ })).toBeVisible();

  // The first Back leads from the product to the store, the second out of it.
  await tap(page, 'Back');
  await tap(page, 'Back');
  await tap(page, 'Home');
  await playWeek(page, 2);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, /^Sold out .*Cassette/);
  await expect(page.getByText('Units sold20')).toBeVisible();
  await tap(page, 'Restock');
  await restock(page);
});

test('the way out of the studio leads to the store, and from there home', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await releaseAlbum(page);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await tap(page, 'Continue to design');
  await tap(page, 'Use the cover of Night Swimming');
  await page.keyboard.press('Escape');
  await expect(page.getByText('Select merch type')).toBeVisible();
  await tap(page, 'Back');
  // The abandoned design has left nothing behind: the store is still empty.
  await expect(page.getByText('Your collection begins here.')).toBeVisible();
  await tap(page, 'Back');
  await expect(page.locator('#view-dashboard')).toBeVisible();
});

test('a print follows the finger, and two fingers size it', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  await releaseAlbum(page);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await tap(page, /^T-Shirt/);
  await tap(page, 'Continue to design');
  await tap(page, 'Use the cover of Night Swimming');

  const print = page.locator('[data-print]').first();
  const before = (await print.boundingBox())!;
  const touch = await fingersOn(page);
  // The middle of the print before any touch. The later positions are all counted from it.
  const [x, y] = [before.x + before.width / 2, before.y + before.height / 2];

  await touch('touchStart', { x, y });
  // Moves in steps of 5 pixels, as a finger does, and not in one jump.
  for (let way = 5; way <= 40; way += 5) await touch('touchMove', { x, y: y + way });
  await touch('touchEnd');
  const moved = (await print.boundingBox())!;
  // A precision of -1 allows a difference of less than 5, so the print may have moved between 35
  // and 45 pixels.
  expect(moved.y - before.y).toBeCloseTo(40, -1);

  // The print now has its middle near y + 40, so the fingers land 10 above and 10 below it.
  const [above, below] = [y + 30, y + 50];
  await touch('touchStart', { x, y: above });
  // The second finger joins while the first stays down, so both points are listed.
  await touch('touchStart', { x, y: above }, { x, y: below });
  for (let way = 1; way <= 6; way++) await touch('touchMove', { x, y: above - way }, { x, y: below + way });
  await touch('touchEnd');
  const sized = (await print.boundingBox())!;
  // The fingers start 20 pixels apart and end at y + 24 and y + 56, which is 32 apart: 32 / 20 =
  // 1.6.
  expect(sized.width / moved.width).toBeCloseTo(1.6, 1);
  // Sizing has to keep the print in its place, here to within 3 pixels sideways.
  expect(Math.abs(sized.x + sized.width / 2 - x)).toBeLessThan(3);

  // A call takes the touch away. The next finger, on the tools, must not move the print.
  await touch('touchStart', { x, y });
  await touch('touchMove', { x, y: y - 10 });
  await touch('touchCancel');
  const left = (await print.boundingBox())!;
  await touch('touchStart', { x, y: 600 });
  await touch('touchMove', { x: x + 40, y: 600 });
  await touch('touchEnd');
  // The finger went 40 pixels to the right. If the cancelled touch still counted, the print would
  // have gone along; less than half a pixel is allowed.
  expect((await print.boundingBox())!.x).toBeCloseTo(left.x, 0);
});

test.describe('in the player’s own time', () => {
  test.use({ haste: 1 });
  test('whoever goes on tapping after a launch pays for nothing that they can’t have read', async ({
    page,
  }) => {
    await openCareer(page, 'Nova Reyes');
    await enjoyCelebrations(page);
    // Returns the cash after the four products have been made, so their cost doesn't count as a
    // payment later.
    const cash = await page.evaluate(
      async ({ state: path, draft, launch }) => {
        const { state } = await import(path);
        const { newDraft } = await import(draft);
        const { finalizeMerchCreation } = await import(launch);
        state.cash = 90_000;
        // The cards of the store reach down to the button of the studio.
        for (const type of ['cd', 'tote', 'poster', 'beanie']) finalizeMerchCreation(newDraft(type));
        return state.cash;
      },
      {
        state: STATE,
        draft: '/src/business/merch/studio/draft.ts',
        launch: '/src/business/merch/studio/launch.ts',
      },
    );
    await tap(page, 'World');
    await tap(page, /^Merch/);
    await tap(page, 'Create merch');
    for (const step of ['design', 'price', 'link', 'review']) await tap(page, `Continue to ${step}`);
    // Measured once, before the launch. The taps below go to this spot whatever the game shows
    // there by then.
    const { x, y, width, height } = (await page.getByRole('button', { name: 'Launch merch' }).boundingBox())!;
    // A handle keeps the array in the page, so the clicks noted later are in it when `jsonValue`
    // reads it. A plain `evaluate` would bring back an empty copy.
    const payments = await page.evaluateHandle(async (path) => {
      const { state } = await import(path);
      const payments: { cash: number; at: number; pause: number }[] = [];
      let last = { cash: state.cash, at: 0 };
      // Listens in the capture phase, ahead of the button's own handler, so the cash is read in a
      // timeout, once the click has done its work. `last` moves on with every click, so `pause` is
      // the time since the previous click, whether or not that one cost money.
      const note = ({ timeStamp: at }: Event) =>
        setTimeout(() => {
          const { cash } = state;
          if (cash < last.cash) payments.push({ cash, at, pause: at - last.at });
          last = { cash, at };
        });
      addEventListener('click', note, { capture: true });
      return payments;
    }, STATE);
    await unseen(page, async () => {
      for (let tap = 0; tap < 15; tap++) {
        await page.touchscreen.tap(x + 0.75 * width, y + height / 2);
        await page.waitForTimeout(200);
      }
    });
    const [launch, ...others] = await payments.jsonValue();
    // A hundred shirts.
    expect(launch?.cash).toBe(cash - 1_350);
    // On a busy machine, the finger may rest.
    expect(others.filter(({ at, pause }) => at - launch!.at < 1_400 && pause < 700)).toEqual([]);
  });
});
