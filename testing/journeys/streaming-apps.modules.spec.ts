/*
 * Plays one career through the in-game streaming apps and checks what each screen tells the
 * player. Songs and an album are first written straight into the running page's state, and from
 * then on the steps go through the interface. One strong song is pitched and accepted, the album
 * is opened from Pulse, Tixdal and SoundWave with the same checks, and after another week the weak
 * song is pitched and refused. The order matters, because the later steps build on the same page
 * and state.
 */
import { expect, test } from './journey';
import { dismissToast, enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

test('a song is pitched on Pulse, a yes and a no say why, and one album opens in three apps', async ({
  page,
}) => {
  await openCareer(page, 'Ida Marlow');
  await enjoyCelebrations(page);
  await page.evaluate(
    async ([state, careers]) => {
      // The callback runs in the browser and can't see the test's variables, so the module paths
      // come in as arguments.
      const [career, { song, project }] = await Promise.all([import(state!), import(careers!)]);
      const album = project({ title: 'Everything the Water Kept', status: 'released', releasedWeek: 1 });
      const debut = { officialDebutStreams: 9_000, streams: 9_000 };
      // Projects and songs are replaced whole, while fields not named here keep their values. The
      // album id on the second song is what puts Low Water in the track list checked later.
      Object.assign(career.state, {
        buzz: 900,
        projects: [album],
        songs: [
          song({ title: 'Glass Tide', quality: 100, ...debut }),
          song({ title: 'Low Water', quality: 30, project: album.id, ...debut }),
        ],
      });
    },
    ['/src/core/state.ts', '/testing/careers.ts'],
  );
  const app = page.locator('#app-overlay');
  const openApp = async (name: RegExp) => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name }).tap();
  };

  await openApp(/^Pulse/);
  await app.getByRole('button', { name: 'Pitch →' }).tap();
  await page
    .getByRole('dialog', { name: 'Pitch to Pulse Hits' })
    .getByRole('button', { name: /^Glass Tide/ })
    .tap();
  const verdict = page.getByRole('dialog', { name: 'Pitch Accepted! ✨' });
  await expect(verdict).toContainText('"Glass Tide" is now featured on Pulse Hits.');
  await verdict.getByRole('button', { name: 'Close' }).tap();
  // The player is on the list now, and so is the song: somewhere on it, so all of it has to be in view.
  await page.setViewportSize({ width: 390, height: 1600 });
  await expect(app.getByRole('list', { name: 'Pulse Hits' })).toContainText('Glass Tide');
  await app.getByRole('button', { name: 'Discover' }).first().tap();

  // Ends with Back, so the caller lands on the screen the album was opened from.
  const albumOpens = async () => {
    await expect(app.getByRole('heading', { name: 'Everything the Water Kept' })).toBeVisible();
    await expect(app.getByRole('list', { name: 'Tracks' })).toContainText('Low Water');
    await app.getByRole('button', { name: 'Back', exact: true }).tap();
  };
  await dismissToast(page);
  await app.getByRole('button', { name: 'YOUR ERA' }).tap();
  await albumOpens();
  await app.getByRole('button', { name: 'Close Pulse' }).tap();
  await openApp(/^Tixdal/);
  await app.getByRole('button', { name: 'Most Streamed' }).tap();
  await albumOpens();
  // The helper's Back only left the album; this one goes a step further before SoundWave is
  // opened.
  await app.getByRole('button', { name: 'Back', exact: true }).tap();
  await openApp(/^SoundWave/);
  await app.getByRole('button', { name: /^Everything the Water Kept/ }).tap();
  await albumOpens();

  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await playWeek(page, 2);
  await page.evaluate(async (state) => {
    // Set after the week is played, so the second pitch starts from 600 whatever the week did to
    // buzz.
    (await import(state)).state.buzz = 600;
  }, '/src/core/state.ts');
  await openApp(/^Pulse/);
  await app.getByRole('button', { name: 'Pitch →' }).tap();
  await page
    .getByRole('dialog', { name: 'Pitch to Pulse Hits' })
    .getByRole('button', { name: /^Low Water/ })
    .tap();
  // Low Water has quality 30 against 100 for Glass Tide, and the refusal has to name quality as
  // the reason.
  const no = page.getByRole('dialog', { name: 'Pitch Rejected ❌' });
  await expect(no).toContainText("Production quality isn't high enough for this list.");
});
