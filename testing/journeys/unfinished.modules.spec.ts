import { expect, type Page, test } from '@playwright/test';
import sharp from 'sharp';
import { choosePhotos, cutPhoto, dismissToast, leaveApp, openCareer, returnTo } from './player';

const ARTIST = 'Nova Reyes';

const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .tap();

/** The player is called away, and the phone closes the game. */
async function comeBack(page: Page): Promise<void> {
  await leaveApp(page);
  await returnTo(page, ARTIST);
  await dismissToast(page);
}

const photo = async (background: string) => ({
  name: 'photo.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp({ create: { width: 600, height: 600, channels: 3, background } })
    .jpeg()
    .toBuffer(),
});

test('a merch design goes on where the phone has cut it off, with its picture', async ({ page }) => {
  await openCareer(page, ARTIST);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await tap(page, /^Hoodie/);
  await tap(page, 'Continue to design');
  await choosePhotos(page, () => tap(page, 'Upload design'), await photo('#aa3366'));
  await cutPhoto(page);
  const print = page.locator('#merch-scroll image[href^="data:image"]').first();
  await expect(print).toBeAttached();
  await tap(page, 'Continue to price');
  await page.getByRole('textbox', { name: 'Product name' }).fill('Salt Hoodie');

  await comeBack(page);
  await tap(page, 'World');
  await tap(page, /^Merch/);
  await tap(page, 'Create first product');
  await expect(page.getByText("“Salt Hoodie” isn't finished yet.")).toBeVisible();
  await tap(page, 'Resume');
  await expect(page.getByRole('textbox', { name: 'Product name' })).toHaveValue('Salt Hoodie');
  await tap(page, 'Back');
  await expect(print).toBeAttached();

  await tap(page, 'Close');
  await tap(page, 'Discard & Exit');
  await tap(page, 'Create first product');
  await expect(page.getByText('Select merch type')).toBeVisible();
});

/** Changes the career inside the running game. */
const beforehand = (page: Page, fields: object, works: object = {}) =>
  page.evaluate(
    async ([fields, works]) => {
      const { state } = await import('/src/core/state.ts' as string);
      const { makeSong } = await import('/src/core/record/song.ts' as string);
      const { makeProject } = await import('/src/core/record/project.ts' as string);
      const { updateUI } = await import('/src/core/page.ts' as string);
      const { label, settings, ...others } = fields as Record<string, object>;
      Object.assign(state, others);
      Object.assign(state.label, label);
      Object.assign(state.settings, settings);
      const { song, album } = works as Record<string, object>;
      const common = { artist: state.name, quality: 60, genre: 'Pop', coverArt: null };
      if (song) state.songs.unshift(makeSong({ ...common, ...song }));
      if (album) state.projects.unshift(makeProject({ type: 'Studio Album', ...common, ...album }));
      updateUI();
    },
    [fields, works] as const,
  );

test('a record with a label mate keeps its names, and gives way to another one only when the player says so', async ({
  page,
}) => {
  await openCareer(page, ARTIST);
  const mates = ['Ada Moss', 'Bo Lind'].map((name) => ({ name, buzz: 900, rel: 90, img: '' }));
  const label = { signed: true, name: 'Harbour Lights', tier: 1, albumsLeft: 2, albumsTotal: 2, mates };
  await beforehand(page, { cash: 200_000, buzz: 5_000, label });
  /** `place` is the artist's position on the roster. */
  const askFor = async (place: number) => {
    await tap(page, 'World');
    await tap(page, /^Label/);
    await tap(page, /^Label Roster/);
    await tap(page, /^Ada Moss/);
    await tap(page, /^Request Collab/);
    await page.getByRole('button', { name: 'Joint Album' }).nth(place).tap();
    await tap(page, 'Continue — Name Your Album');
  };
  const title = page.getByRole('textbox', { name: 'Album Title' });
  await askFor(0);
  await title.fill('Two Rooms');
  await tap(page, 'Edit Tracklist');
  await page.getByRole('textbox', { name: 'Title of track 1', exact: true }).fill('Side Door');

  await comeBack(page);
  await askFor(0);
  await expect(title).toHaveValue('Two Rooms');
  await tap(page, 'Edit Tracklist');
  await expect(page.getByRole('textbox', { name: 'Title of track 1', exact: true })).toHaveValue('Side Door');

  await comeBack(page);
  await askFor(1);
  await expect(page.getByText("Your record with Ada Moss isn't finished yet.")).toBeVisible();
  await tap(page, 'Start Fresh');
  await expect(title).not.toHaveValue('Two Rooms');
});

test('a magazine cover and the announcement of an album wait for their author', async ({ page }) => {
  await openCareer(page, ARTIST);
  const album = { id: 71, title: 'Night Swimming', songs: [72], status: 'unreleased' };
  await beforehand(page, {}, { album, song: { id: 72, title: 'Tide', project: 71, status: 'unreleased' } });
  const makeCover = async () => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await tap(page, /^Magazines/);
    await page.getByRole('region', { name: 'VOLUME' }).getByRole('button', { name: 'Make a cover' }).tap();
    await page.getByRole('tab', { name: 'Story' }).tap();
  };
  const headline = page.getByRole('textbox', { name: 'Headline' });
  await makeCover();
  await headline.fill('The quiet winter');
  await comeBack(page);
  await makeCover();
  await expect(headline).toHaveValue('The quiet winter');

  const announce = async () => {
    await page.evaluate(async () => {
      const { open } = await import('/src/core/page.ts' as string);
      open('showProjectDetails', { id: 71 });
    });
    await tap(page, /^Album announcement/);
  };
  const caption = page.getByRole('textbox', { name: 'Caption' });
  await announce();
  await caption.fill('It was always about the sea.');
  await tap(page, 'Choose a picture');
  await choosePhotos(page, () => tap(page, /^Upload from Device/), await photo('#3366aa'));
  await cutPhoto(page);
  const cover = () =>
    page.evaluate(async () => {
      const { state } = await import('/src/core/state.ts' as string);
      return String(state.unfinished.announcement[0].cover);
    });
  await expect.poll(cover).toMatch(/^data:image\/jpeg/);
  await comeBack(page);
  await announce();
  await expect(caption).toHaveValue('It was always about the sea.');
  expect(await cover()).toMatch(/^data:image\/jpeg/);
});

test('an interview about a song goes on with the question that the phone has cut off', async ({ page }) => {
  await openCareer(page, ARTIST);
  await beforehand(
    page,
    { energy: 100, settings: { mogulInfiniteEnergy: false } },
    { song: { id: 72, title: 'Tide', status: 'unreleased' } },
  );
  await page.evaluate(async () => {
    const { open } = await import('/src/core/page.ts' as string);
    open('startSongPromoInterview', { id: 72 });
  });
  const interview = page.locator('#view-song-interview');
  await expect(interview).toContainText('Q1/3 · "Tide"');
  await interview.getByRole('button', { name: 'Pass on this question' }).tap();
  await expect(interview).toContainText('Q2/3 · "Tide"');

  await leaveApp(page);
  await page.reload();
  await page
    .getByRole('button', { name: new RegExp(ARTIST) })
    .first()
    .tap();
  await expect(interview).toContainText('Q2/3 · "Tide"');
  for (const _ of [2, 3]) await interview.getByRole('button', { name: 'Pass on this question' }).tap();
  await expect(interview).toContainText('Interview Done');
  await interview.getByRole('button', { name: 'Done' }).tap();
  await comeBack(page);
  await expect(page.locator('#view-dashboard')).toBeVisible();
  await expect(interview).toBeHidden();
});

const show = (page: Page, screen: string, props?: object) =>
  page.evaluate(
    async ([name, props]) => {
      const { open } = await import('/src/core/page.ts' as string);
      await open(name, props);
    },
    [screen, props] as const,
  );

test('an offer, a party, a film, an album and a text wait where the phone has cut them off', async ({
  page,
}) => {
  await openCareer(page, ARTIST);
  const shop = { id: 71, type: 'club', name: 'Velvet Hour', balance: 9_000, availableProfit: 0, level: 1 };
  await beforehand(page, {
    cash: 900_000,
    fans: 500_000,
    investments: [{ ...shop, weeklyChange: 0, lifetimeProfit: 90_000, history: [] }],
  });
  await page.evaluate(async () => {
    const { pending } = await import('/src/business/ventures/decisions.ts' as string);
    pending.set({ what: 'buyout', business: 71, offer: 380_000 });
  });

  const guests = page.getByRole('button', { name: /^VIP/ });
  const marketing = page.getByRole('textbox', { name: 'Marketing' });
  const twoAlbums = page.getByRole('tab', { name: '2 albums' });
  const story = page.getByRole('textbox', { name: 'Your story, as visitors read it' });
  const showSite = () =>
    page.evaluate(async () => {
      const { showApp } = await import('/src/shell/phone/open-app.ts' as string);
      const { way } = await import('/src/apps/website/way.ts' as string);
      showApp(way, 'settings');
    });

  await show(page, 'events');
  await tap(page, /Yacht Gala/);
  await guests.tap();
  await show(page, 'openOwnMovieStudio');
  await marketing.fill('70000');
  await show(page, 'openCommandCenter');
  await twoAlbums.tap();
  await showSite();
  await story.fill('Born by the sea.');

  await comeBack(page);
  const offer = page.getByRole('dialog', { name: 'Buyout Offer' });
  await expect(offer).toContainText('Velvet Hour');
  await offer.getByRole('button', { name: 'Keep it' }).tap();
  await expect(offer).toBeHidden();
  await show(page, 'events');
  await expect(guests).toHaveAttribute('aria-pressed', 'true');
  await show(page, 'openOwnMovieStudio');
  await expect(marketing).toHaveValue(/70.?000/);
  await show(page, 'openCommandCenter');
  await expect(twoAlbums).toHaveAttribute('aria-selected', 'true');

  // What is written on a card in front of a screen doesn't replace what was written there.
  await tap(page, 'Or say it in your own words');
  const order = page.getByRole('textbox', { name: 'What do you want to make?' });
  await order.fill('Two sad songs');
  await show(page, 'openCommunityPost');
  const announcement = page.getByRole('textbox', { name: 'Your announcement' });
  await announcement.fill('Soon.');
  await page.keyboard.press('Escape');
  await expect(announcement).toBeHidden();
  await expect(order).toHaveValue('Two sad songs');

  await showSite();
  await expect(story).toHaveValue('Born by the sea.');
});

test('a bundle, a blueprint and a new title wait where the phone has cut them off', async ({ page }) => {
  await openCareer(page, ARTIST);
  const made = { revenue: 0, lastWeekProfit: 0, salesHistory: [], status: 'active', stock: 90 };
  const merch = [
    { ...made, id: 81, type: 'tote', name: 'Salt Tote', price: 20 },
    { ...made, id: 82, type: 'poster', name: 'Salt Poster', price: 10 },
  ];
  await beforehand(page, { merch }, { song: { id: 72, title: 'Tide', status: 'unreleased' } });

  const tote = page.getByRole('button', { name: 'Add Salt Tote to bundle' });
  const bundle = page.getByRole('textbox', { name: 'Bundle name' });
  const name = page.getByRole('textbox', { name: 'Name', exact: true });
  const teaser = page.getByRole('button', { name: 'Teaser' });
  const writeBlueprint = async () => {
    await show(page, 'blueprint-campaigns');
    await page.getByRole('tab', { name: 'Blueprints' }).tap();
    await page.getByRole('button', { name: 'Details' }).tap();
  };
  await writeBlueprint();
  await name.fill('Slow burn');
  await teaser.tap();
  await show(page, 'openBundleCreator');
  await tote.tap();
  await bundle.fill('Sea Box');
  const title = page.getByRole('textbox', { name: 'Title' });
  await show(page, 'openEditSongUI', { id: 72 });
  await title.fill('Ebb');

  await comeBack(page);
  await show(page, 'openEditSongUI', { id: 72 });
  await expect(title).toHaveValue('Ebb');
  await page.keyboard.press('Escape');
  await writeBlueprint();
  await expect(name).toHaveValue('Slow burn');
  await expect(teaser).toHaveAttribute('aria-pressed', 'false');
  await show(page, 'openBundleCreator');
  await expect(bundle).toHaveValue('Sea Box');
  await expect(tote).toHaveAttribute('aria-pressed', 'true');

  await tap(page, 'Back');
  await show(page, 'openBundleCreator');
  await expect(tote).toHaveAttribute('aria-pressed', 'false');
});
