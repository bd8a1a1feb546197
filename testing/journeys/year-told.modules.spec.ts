/*
 * Follows the yearly story from the mail that announces it to the list of past years. The state is
 * set shortly before the end of a year with a single released song, so the top song is known, and
 * two weeks are played. The story is then opened from the mail, closed, opened again, swiped to
 * its end and shared. After a reload it must come out of the stored career.
 */
import { expect, test } from './journey';
import { fingersOn, leaveApp, openCareer, playWeek, returnTo } from './player';

test('December ends, and the year is told, shared, and told again after a reload', async ({ page }) => {
  await openCareer(page, 'Ida Marlow');
  await page.evaluate(
    async ([stateModule, calendar, careers]) => {
      const [{ state }, { gameDay }, { song }] = await Promise.all([
        import(stateModule!),
        import(calendar!),
        import(careers!),
      ]);
      const year = state.date.getFullYear();
      // Two weeks played from week 47 reach week 49, by which time the mail must have come.
      Object.assign(state, { week: 47, date: gameDay(year, 11, 15) });
      // As the only song, released in this same year, 'Glass Tide' has no rival for the top of the
      // story.
      state.songs = [
        song({
          title: 'Glass Tide',
          artist: state.name,
          releasedWeek: 40,
          releaseYear: year,
          streams: 9_000,
        }),
      ];
    },
    ['/src/core/state.ts', '/src/core/calendar.ts', '/testing/careers.ts'],
  );
  const story = page.locator('#cinematic-wrapped');
  const app = page.locator('#app-overlay');
  const titled = (name: string) => expect(story.getByRole('heading', { level: 1, name })).toBeVisible();
  const openFromSocial = async (name: RegExp) => {
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Social' }).tap();
    await page.getByRole('button', { name }).first().tap();
  };
  await playWeek(page, 48);
  await playWeek(page, 49);

  await openFromSocial(/^Mail/);
  await app
    .getByRole('button', { name: /Artist Wrap of the Year is Ready/ })
    .first()
    .tap();
  await app.getByRole('button', { name: 'Open Wrapped' }).first().tap();
  await titled('YOUR WRAP.');
  await page.keyboard.press('Escape');
  await expect(story).toBeHidden();
  // The mail is still open.
  await app.getByRole('button', { name: 'Open Wrapped' }).first().tap();
  await titled('YOUR WRAP.');
  const touch = await fingersOn(page);
  const swipe = async () => {
    // The finger moves 180 pixels to the left, which leads to the next card.
    await touch('touchStart', { x: 300, y: 400 });
    await touch('touchMove', { x: 120, y: 400 });
    await touch('touchEnd');
  };
  // A finger takes longer to come down than the screen needs to rest.
  await page.waitForTimeout(500);
  const progress = story.getByRole('progressbar');
  // The story opens on card 1, so twelve swipes lead to card 13. Each waits for the progress to
  // change, or the next swipe could fall into the movement of the last. One more swipe reaches the
  // closing card.
  for (let card = 2; card <= 13; card++) {
    await swipe();
    await expect(progress).toHaveAttribute('aria-valuenow', String(card));
  }
  await swipe();
  await titled('KEEP MAKING NOISE.');
  await story.getByRole('button', { name: 'Share to social' }).tap();
  await expect(app).toContainText('🎵 Top Song: Glass Tide');
  await expect(app).toContainText('Ida Marlow DOMINATED this year.');

  // Leaving and returning drops what was only in memory, so the past year below has to come from
  // the save.
  await leaveApp(page);
  await returnTo(page, 'Ida Marlow');
  await openFromSocial(/^Soundify/);
  await app.getByRole('button', { name: 'Edit profile' }).tap();
  await page.getByRole('button', { name: 'Analytics' }).tap();
  await app.getByRole('button', { name: 'Past years' }).tap();
  // Without `first()`, the tap fails if several buttons match, so the list must hold exactly one
  // such year.
  await page
    .locator('#view-past-wraps')
    .getByRole('button', { name: /career streams/ })
    .tap();
  await titled('YOUR WRAP.');
  await page.keyboard.press('ArrowRight');
  await page.keyboard.press('ArrowRight');
  // The opening card and two steps to the right make this the third card.
  await titled('Glass Tide');
  await story.getByRole('button', { name: 'Close Wrap' }).tap();
  await expect(story).toBeHidden();
});
