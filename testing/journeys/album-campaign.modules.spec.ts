/*
 * Takes an unreleased EP through its campaign, a surprise release and the choice of a focus track,
 * then compares a forecast with what the week brought. The songs and the album are put straight
 * into the game's state, and the rest is done by tapping. The order matters: the campaign steps
 * come before the release, the radio screen after it, and the forecast is read before the week is
 * played.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, openCareer, playWeek } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  project: '/src/core/record/project.ts',
  page: '/src/core/page.ts',
};

test('an album is made known, comes out, and one of its songs leads on the radio', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(async (modules) => {
    const { state } = await import(modules.state);
    const { makeSong } = await import(modules.song);
    const { makeProject } = await import(modules.project);
    const { open } = await import(modules.page);
    const album = makeProject({ title: 'Low Water', type: 'EP', genre: 'Pop', coverArt: null });
    // The album's id in each song is what ties the three tracks to the EP. The album is therefore
    // made first.
    const track = { quality: 80, genre: 'Pop', artist: state.name, coverArt: null, project: album.id };
    state.songs.push(...['Ebb', 'Flow', 'Slack'].map((title) => makeSong({ ...track, title })));
    state.projects.push(album);
    // At this level nothing is celebrated on the way: tapping a celebration away also takes the notice below it.
    Object.assign(state, { careerLevel: 6, fans: 40_000, buzz: 900, cash: 40_000 });
    // Opened last, when the album, its songs and the money are already in the state.
    open('showProjectDetails', { id: album.id });
  }, MODULES);
  const album = page.locator('#view-project-detail');
  const told = page.locator('#toast-container');
  // Does one campaign step and waits for its notice. The notice is dismissed before the next step,
  // so that an old one can neither satisfy the next check nor cover a button. The film alone asks
  // for a second tap.
  const step = async (name: RegExp, answer: string) => {
    await album.getByRole('button', { name }).tap();
    if (answer === 'Album Film Live') await page.getByRole('button', { name: 'Create Movie' }).tap();
    await expect(told).toContainText(answer);
    await dismissToast(page);
  };

  await step(/^Tease tracklist/, 'Tracklist Teased');
  await step(/^Press run/, 'Press Run Complete');
  await step(/^Pre-save campaign/, 'Pre-Save Live');
  const presaves = album.getByRole('button', { name: /^Pre-save campaign/ });
  await expect(presaves).toContainText('Campaign active');
  // The button must keep the focus after the screen has changed. If it were replaced by a new
  // element, the focus would be lost.
  await expect(presaves).toBeFocused();
  await step(/^Album film/, 'Album Film Live');
  await expect(album.getByRole('button', { name: /^Album film/ })).toContainText('Already produced');

  await album.getByRole('button', { name: 'Open release setup' }).tap();
  await page.getByRole('button', { name: 'Surprise drop' }).tap();
  await page.getByRole('button', { name: 'Yes, release now' }).tap();
  await page.getByRole('button', { name: 'Continue' }).tap();

  await expect(album).toContainText('Choose a focus track');
  await album.getByRole('button', { name: 'Radio & Focus Tracks' }).tap();
  const radio = page.locator('#view-album-radio');
  // Rows are found by part of their text, so no title here may be contained in another row's text.
  const track = (title: string) => radio.getByRole('listitem').filter({ hasText: title });
  const choose = (title: string, act: string) =>
    track(title)
      .getByRole('button', { name: `${act} ${title}`, exact: true })
      .tap();
  await choose('Flow', 'Focus');
  await expect(track('Flow')).toContainText('CURRENT FOCUS');
  await dismissToast(page);
  // This tap is meant to be refused: Flow was chosen in the same week and has to stay for two
  // more. The pitch for Ebb below shows that a song without the focus can still go to the radio.
  await choose('Ebb', 'Focus');
  await expect(told).toContainText('Keep the current focus for 2 more game weeks.');
  await dismissToast(page);
  await choose('Ebb', 'Pitch');
  await page.getByRole('dialog').getByRole('button', { name: 'Local FM' }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Continue' }).tap();
  await expect(track('Ebb')).toContainText('Last pitch: Local FM · week 1');

  // Drops the plus sign and reads up to the first letter: "+12.3K streams" becomes 12.3. Two
  // figures can be compared only if both are shown in thousands.
  const thousands = async (figure: Locator) => Number.parseFloat((await figure.innerText()).trim().slice(1));
  // Read now, because the forecast belongs to the radio screen, which is left before the week is
  // played.
  const promised = await thousands(radio.getByText(/^\+\d/).first());
  await radio.getByRole('button', { name: 'Back', exact: true }).tap();
  await album.getByRole('button', { name: 'Back', exact: true }).tap();
  // Each Back is looked up within its own screen, as the album, the radio and the list all have a
  // button of that name.
  await page.locator('#view-full-list').getByRole('button', { name: 'Back', exact: true }).tap();
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
  await playWeek(page, 2);
  await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Studio' }).tap();
  await page
    .getByRole('button', { name: /^Top Album/ })
    .first()
    .tap();
  await expect(album).toContainText('Focus: Flow');
  // The fans won or lost during the week move it a little.
  const gained = await thousands(album.getByText(/^\+[\d.]+K streams$/));
  // Half a thousand streams either way: 12.3 promised and 12.6 gained passes, 12.9 does not.
  expect(Math.abs(gained - promised)).toBeLessThan(0.5);
  await expect(album).toContainText('Permanent first-week record');
});
