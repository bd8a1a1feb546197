/*
 * Puts a forgotten album into a career, remasters it and runs a campaign for one of its songs,
 * then plays a week to see the listeners return. `tenYearsLater` writes the album and its songs
 * straight into the page's state, and `beLucky` fixes chance before the launch. Everything else
 * goes through the screens, as a player would.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  project: '/src/core/record/project.ts',
  chance: '/src/core/chance.ts',
  page: '/src/core/page.ts',
};

/** An album that everybody once knew and nobody plays any more. */
const tenYearsLater = (page: Page) =>
  page.evaluate(async (modules) => {
    const [{ state }, { makeSong }, { makeProject }, { updateUI }] = await Promise.all([
      import(modules.state),
      import(modules.song),
      import(modules.project),
      import(modules.page),
    ]);
    const known = { genre: 'Pop', coverArt: null, status: 'released', releasedWeek: 10 };
    const album = makeProject({ ...known, title: 'Tides', type: 'Studio Album' });
    state.projects = [album];
    // Songs carry the album's id and the album lists theirs, so the album is made first and its
    // `songs` are filled in once the songs have ids.
    state.songs = ['Low Tide', 'Slack Water'].map((title) =>
      makeSong({
        ...known,
        title,
        quality: 90,
        artist: state.name,
        playerOwned: true,
        project: album.id,
        streams: 40_000_000,
        weeklyStreams: 30,
        recentWeeks: [40, 30],
      }),
    );
    album.songs = state.songs.map(({ id }: { id: number }) => id);
    // Week 490 less the release in week 10 gives the 480w that the catalog shows later. The cash
    // of 40,000 covers the remaster at $10K.
    Object.assign(state, { week: 490, fans: 900_000, buzz: 900, cash: 40_000 });
    updateUI();
  }, MODULES);

/**
 * Makes each draw of the game's chance 0.01. The test calls it just before the launch and doesn't
 * undo it, so the week played afterwards runs with it too.
 */
const beLucky = (page: Page) =>
  page.evaluate(async ({ chance }) => (await import(chance)).setChance(() => 0.01), MODULES);

test('an album of ten years ago comes out again, and people return to a song of it', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await tenYearsLater(page);
  const nav = page.getByRole('navigation', { name: 'Main' });
  await nav.getByRole('button', { name: 'World' }).tap();
  await page.locator('#view-world').getByRole('button', { name: 'Career Evolution' }).tap();
  const hub = page.locator('#view-career-evolution');
  await hub.getByRole('button', { name: 'Catalog', exact: true }).tap();
  await hub.getByRole('button', { name: 'CREATE REMASTER · $10K' }).tap();
  await expect(hub).toContainText('Tides (Remastered)');
  await dismissToast(page);
  // Two songs were put in, so four results mean that the remaster stands beside the old recordings
  // and doesn't replace them.
  await expect(hub).toContainText('4 results');
  await hub.getByRole('searchbox').fill('slack');
  await hub.getByRole('button', { name: 'Analytics for Slack Water', exact: true }).tap();
  await page.getByRole('button', { name: 'PLAN CATALOG CAMPAIGN' }).tap();
  await page.getByRole('button', { name: /Playlist Reactivation/ }).tap();
  await beLucky(page);
  await page.getByRole('button', { name: 'LAUNCH CAMPAIGN' }).tap();
  await expect(hub).toContainText('Tides · 480w · 40.0M streams');
  await expect(hub).toContainText('Resurging now');
  await dismissToast(page);
  await hub.getByRole('button', { name: 'Back', exact: true }).tap();

  await nav.getByRole('button', { name: 'Home' }).tap();
  await page.getByRole('button', { name: 'Next Week' }).tap();
  await page.getByRole('button', { name: 'Continue Career' }).tap();
  await nav.getByRole('button', { name: 'World' }).tap();
  await page.locator('#view-world').getByRole('button', { name: 'Career Evolution' }).tap();
  await hub.getByRole('button', { name: 'Catalog', exact: true }).tap();
  await hub.getByRole('button', { name: 'Analytics for Slack Water', exact: true }).tap();
  const analytics = page.getByRole('dialog', { name: 'Slack Water' });
  await expect(analytics).toContainText('Resurging · Curated playlist reactivation');
  // The song began with 30 streams a week. A figure in thousands shows that the campaign has
  // changed the numbers and not just the label.
  await expect(analytics).toContainText(/This week\s*\d+\.\dK/i);
});
