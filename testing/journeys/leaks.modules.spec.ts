/*
 * Plays one career through the question that a leak puts to the player, with a different answer
 * each time. A chosen work leaks from within the page, the week is played and read, and then the
 * question must stand there. The steps build on each other: Ebb gets four answers that leave it
 * leaked before it is released, then Neap leaks, and at last the whole EP. Statuses are read from
 * the state after the release and at the end.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { enjoyCelebrations, faceLeaks, leaveApp, openCareer, returnTo } from './player';

/**
 * Functions that run in the page cannot see this constant, so it is handed to them as an argument.
 */
const MODULES = {
  state: '/src/core/state.ts',
  page: '/src/core/page.ts',
  chance: '/src/core/chance.ts',
  song: '/src/core/record/song.ts',
  project: '/src/core/record/project.ts',
  candidates: '/src/music/leaks/leak-candidates.ts',
  leak: '/src/music/leaks/leak-music.ts',
};

/** An artist with an EP and two more songs in the vault. */
const fillVault = (page: Page) =>
  page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { makeSong } = await import(modules.song);
    const { makeProject } = await import(modules.project);
    // The EP is made before its tracks, since each of them carries its id.
    const ep = makeProject({ title: 'Low Water', type: 'EP', genre: 'Pop', coverArt: null });
    const track = { quality: 60, genre: 'Pop', artist: state.name, coverArt: null };
    const tracks = ['Flow', 'Slack', 'Spring'].map((title) => makeSong({ ...track, title, project: ep.id }));
    const singles = ['Ebb', 'Neap'].map((title) => makeSong({ ...track, title }));
    state.songs.push(...singles, ...tracks);
    state.projects.push(ep);
    Object.assign(state, { fans: 40_000, cash: 50_000 });
  }, MODULES);

/** This song leaks in the week that ends. */
const leak = (page: Page, title: string) =>
  page.evaluate(
    async ({ modules, title }) => {
      const { eligible } = await import(modules.candidates);
      const { leakMusic } = await import(modules.leak);
      // An entry with an album goes by the album's title, any other by its first track. So "Low
      // Water" finds the EP and "Ebb" a single.
      type Candidate = { album: { title: string } | null; tracks: [{ title: string }] };
      leakMusic(eligible().find(({ album, tracks }: Candidate) => (album ?? tracks[0]).title === title));
    },
    { modules: MODULES, title },
  );

const openSong = (page: Page, title: string) =>
  page.evaluate(
    async ({ modules, title }) => {
      const { state } = await import(modules.state);
      const { open } = await import(modules.page);
      // Throws if no song has this title, as `find` then gives undefined.
      open('showSongDetails', { id: state.songs.find((song: { title: string }) => song.title === title).id });
    },
    { modules: MODULES, title },
  );

const readWeek = async (page: Page) => {
  await page.getByRole('button', { name: 'Next Week' }).tap();
  await page.getByRole('button', { name: 'Continue Career' }).tap();
};

const careerOf = (page: Page) =>
  page.evaluate(async ({ state: path }) => {
    const { state } = await import(path);
    // Songs and projects end up in one record, so no title may occur twice: the later entry would
    // replace the earlier one.
    const statusOf = (work: { title: string; status: string }) => [work.title, work.status];
    return Object.fromEntries([...state.songs, ...state.projects].map(statusOf)) as Record<string, string>;
  }, MODULES);

test('a leak waits for the player after each week, and every answer has its day', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await fillVault(page);
  // The locator is fetched once and serves for all leaks, as it looks for the question anew at
  // each use.
  const question = await faceLeaks(page);
  const answer = async (name: string) => {
    await question.getByRole('button', { name }).tap();
    // The question must be gone before the next week is begun, or an old one could pass for the
    // new.
    await expect(question).toBeHidden();
  };

  await leak(page, 'Ebb');
  await readWeek(page);
  await expect(question).toContainText('Ebb');
  // Neither a reload nor an accidental tap removes the question.
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await expect(question).toContainText('Ebb');
  await answer('Investigate source');

  await readWeek(page);
  // The result of the investigation comes with the next week, and the same answer is not offered
  // again.
  await expect(question).toContainText('Investigation:');
  await expect(question.getByRole('button', { name: 'Investigate source' })).toBeHidden();
  await answer('Keep the plan');
  await readWeek(page);
  await expect(question.getByRole('button', { name: 'Keep the plan' })).toBeHidden();
  await answer('Make a statement');
  await readWeek(page);
  // Takedowns fail as long as this is set.
  const setLuck = (isOut: boolean) =>
    page.evaluate(
      async ([path, isOut]) => (await import(path as string)).setChance(isOut ? () => 0.99 : Math.random),
      [MODULES.chance, isOut],
    );
  // The next step needs the question once more, so the takedown has to fail. Chance is fixed only
  // for this answer and freed before the week is played.
  await setLuck(true);
  await answer('Issue takedowns');
  await setLuck(false);
  await readWeek(page);
  await answer('Release immediately');
  // Neap has not leaked yet and must be untouched by what was decided about Ebb.
  expect(await careerOf(page)).toMatchObject({ Ebb: 'released', Neap: 'unreleased' });

  await leak(page, 'Neap');
  await readWeek(page);
  await answer('Rework the music');
  await openSong(page, 'Neap');
  // Looks for the button inside the song's view only, so that a Back elsewhere on the page cannot
  // be meant.
  await page.locator('#view-track-detail').getByRole('button', { name: 'Back', exact: true }).tap();
  await page.evaluate(async ({ page: path }) => (await import(path)).open('openSecurityMenu'), MODULES);
  const vault = page.getByRole('dialog', { name: 'Vault Security' });
  await expect(vault).toContainText('Level 1: Basic Password');
  await vault.getByRole('button', { name: 'Level 3' }).tap();
  await expect(vault).toBeHidden();
  // Returns to the screen with the Next Week button, from which `readWeek` starts.
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();

  await leak(page, 'Low Water');
  await readWeek(page);
  // The EP leaks as a whole: Flow, Slack and Spring make three.
  await expect(question).toContainText('3 tracks circulating');
  const sure = page.getByRole('alertdialog');
  await question.getByRole('button', { name: 'Scrap release' }).tap();
  // Cancelling decides nothing, so the question must still be there and take the same answer
  // again.
  await sure.getByRole('button', { name: 'Cancel' }).tap();
  await expect(question).toBeVisible();
  await question.getByRole('button', { name: 'Scrap release' }).tap();
  // Both buttons have the same name, and only the one in the confirmation carries the answer out.
  await sure.getByRole('button', { name: 'Scrap release' }).tap();
  await expect(question).toBeHidden();
  // Scrapping the EP takes its three tracks along, while Neap, which belongs to no project, stays
  // as it was.
  const scrapped = { 'Low Water': 'scrapped', Flow: 'scrapped', Slack: 'scrapped', Spring: 'scrapped' };
  expect(await careerOf(page)).toMatchObject({ ...scrapped, Neap: 'unreleased' });
});
