/*
 * Checks how the tracks of an album are changed, first in a finished project and then in a draft.
 * The first journey starts from the showcase career with a project cut to two songs, completes,
 * renames and deletes it, and follows the added song back to being a single. The second one puts a
 * draft into the state and reorders it by touch, then through the buttons that serve players who
 * can't drag.
 */
import { expect, test } from './journey';
import { dismissToast, fingersOn, openCareer } from './player';

const MODULES = ['/testing/showcase.ts', '/src/core/state.ts', '/src/core/page.ts'];

test('an EP gets its third song and another name, and leaves singles behind', async ({ page }) => {
  // Errors thrown in the page don't fail a test by themselves. They are gathered from before the
  // career opens and compared with an empty list at the end.
  const faults: string[] = [];
  page.on('pageerror', (fault) => faults.push(fault.message));
  await openCareer(page, 'Nova Reyes');
  await page.evaluate(async ([SHOWCASE, STATE, PAGE]) => {
    const { richCareer } = await import(SHOWCASE!);
    const { replaceState } = await import(STATE!);
    const { open, updateUI } = await import(PAGE!);
    const career = richCareer();
    // Leaves one song fewer than an EP needs.
    const missing = career.projects[0].songs.splice(2);
    // The call above cut the project down to its first two songs and returned the ids of the
    // others, which now leave the catalogue as well.
    career.songs = career.songs.filter(({ id }: { id: number }) => !missing.includes(id));
    replaceState(career);
    open('songs');
    updateUI();
  }, MODULES);
  // A name given as a string also matches longer names that contain it, so the first match is
  // taken.
  const tap = (name: string | RegExp) => page.getByRole('button', { name }).first().tap();

  await page.getByRole('tab', { name: 'Catalog' }).tap();
  await page.getByRole('tab', { name: /^Projects/ }).tap();
  const shelf = page.getByRole('list', { name: 'ALL PROJECTS' });
  await shelf.getByRole('button', { name: /^Night Swimming/ }).tap();
  const album = page.locator('#view-project-detail');
  await expect(album).toContainText('Finish the project');
  await tap('Open release setup');
  await expect(page.getByText('2/3 tracks. Add 1 more.')).toBeVisible();
  await dismissToast(page);

  await album.getByRole('button', { name: 'Add', exact: true }).tap();
  await tap('Salt & Neon');
  await tap('Confirm Selection');
  await expect(album).toContainText('Ready for release');
  // Places count from 0, so this is the third track: the new song joins at the end.
  await expect(album.getByRole('listitem').nth(2)).toContainText('Salt & Neon');
  await dismissToast(page);

  await tap('Album options');
  await tap('Edit album info');
  // The tags must come back as plain letters. If the page took them for markup, the heading's name
  // would lack them and the next check would fail.
  await page.getByRole('textbox', { name: 'Title' }).fill('Low <i>Water</i>');
  await tap('Save changes');
  await expect(album.getByRole('heading', { name: 'Low <i>Water</i>' })).toBeVisible();
  await dismissToast(page);

  await album.getByRole('button', { name: 'Salt & Neon' }).tap();
  await tap(/^Low .* Track 3$/);
  await tap('Album options');
  await tap('Delete project');
  // Anchored at both ends, so that it can't match the "Delete project" entry tapped before.
  await tap(/^Delete$/);
  await expect(shelf.getByRole('button', { name: /^Low <i>/ })).toHaveCount(0);
  await page.getByRole('tab', { name: /^Tracks/ }).tap();
  await page
    .getByRole('list', { name: 'ALL TRACKS' })
    .getByRole('button', { name: 'Salt & Neon' })
    .first()
    .tap();
  await expect(page.locator('#view-track-detail')).toContainText('Standalone single');
  expect(faults).toEqual([]);
});

test('tracks are dragged into their order', async ({ page }) => {
  await openCareer(page, 'Nova Reyes');
  await page.evaluate(async () => {
    // Widening the path to a string keeps TypeScript from looking for the module when it checks
    // the types.
    const { state } = await import('/src/core/state.ts' as string);
    const { makeSong } = await import('/src/core/record/song.ts' as string);
    const { newDraft } = await import('/src/music/album-creator/draft.ts' as string);
    const { open } = await import('/src/core/page.ts' as string);
    const titles = ['Undertow', 'Cold Hands', 'Lighthouse', 'Salt'];
    // The ids run from 1 to 4, and the draft below names its songs by them.
    state.songs = titles.map((title, place) =>
      makeSong({ id: place + 1, title, genre: 'Pop', artist: state.name }),
    );
    state.projectCreationDraft = {
      ...newDraft(),
      step: 1,
      title: 'Low Water',
      albumType: 'EP',
      cover: 'assets/charts/charts(3).jpg',
      songs: [1, 2, 3, 4],
    };
    open('openProjectCreator');
  });
  await page.getByRole('button', { name: 'Next', exact: true }).tap();
  await page.getByRole('tab', { name: 'Order' }).tap();
  const tracks = page.getByRole('list', { name: 'Track order' });
  const titles = () => tracks.getByRole('listitem').allInnerTexts();
  const { x, y, height } = (await tracks.boundingBox())!;
  const row = height / 4;
  const finger = await fingersOn(page);

  await finger('touchStart', { x: x + 150, y: y + row / 2 });
  // The finger rests before it moves, so this is a hold followed by a drag and not a quick swipe.
  await page.waitForTimeout(400);
  // Moves by a quarter of a row at a time. With rows 60 high, it goes down in steps of 15, from
  // the middle of the first row to the middle of the third, 120 lower.
  for (let way = 0; way <= 2 * row; way += row / 4)
    await finger('touchMove', { x: x + 150, y: y + row / 2 + way });
  await finger('touchEnd');
  // Each row's text is cut to one known word, and the list is read again until the order fits.
  // Undertow has passed two tracks and lies third.
  await expect
    .poll(async () => (await titles()).map((text) => /Undertow|Cold|Light|Salt/.exec(text)?.[0]))
    .toEqual(['Cold', 'Light', 'Undertow', 'Salt']);

  // Whoever plays by ear goes on from the buttons that move the track.
  await tracks.getByRole('button', { name: 'Salt' }).first().tap();
  const moves = page.getByRole('toolbar', { name: 'Move Salt' });
  await expect(moves.getByRole('button', { name: 'To the top' })).toBeFocused();
  await moves.getByRole('button', { name: 'Remove from album' }).tap();
  await expect(tracks.getByRole('listitem')).toHaveCount(3);
});
