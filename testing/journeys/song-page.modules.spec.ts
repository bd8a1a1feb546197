/*
 * Takes one song from the vault through promotion, release, reviews and radio, and then through
 * ten weeks, checking its page along the way. The song is made inside the browser from the game's
 * own modules and put into the state; from there on the test only taps and reads. Promotion has to
 * come before the release, and the pitch to the radio before the first week is played, because a
 * helper then looks for one week of airplay. The debut figure read in week one is kept and
 * compared in each later week.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { enjoyCelebrations, openCareer, playWeek } from './player';

const MODULES = {
  state: '/src/core/state.ts',
  song: '/src/core/record/song.ts',
  page: '/src/core/page.ts',
};

test('the page of a song follows it from its teaser through its first ten weeks', async ({ page }) => {
  await enjoyCelebrations(page);
  await openCareer(page, 'Ida Marlow');
  const title = 'Low Tide';
  // The callback runs in the browser and can't see the variables of the test, so the paths and the
  // title are handed over as its argument.
  await page.evaluate(
    async ({ modules, title }) => {
      const { state } = await import(modules.state);
      const { makeSong } = await import(modules.song);
      const { open } = await import(modules.page);
      // The song takes its artist from the state, so that it belongs to the career that was just
      // opened.
      const song = makeSong({ title, quality: 80, genre: 'Pop', artist: state.name, coverArt: null });
      Object.assign(state, { fans: 40_000, buzz: 900, cash: 2_000 });
      // Good relations with the presenters, so that no song of this quality is refused.
      state.radio.djs.college = 60;
      // The page is opened with nothing but the id, so the song has to be in the state before
      // that.
      state.songs.push(song);
      open('showSongDetails', { id: song.id });
    },
    { modules: MODULES, title },
  );
  const songPage = page.locator('#view-track-detail');
  await expect(songPage).toContainText('In the vault');

  await songPage.getByRole('button', { name: /^Chirp Teaser/ }).tap();
  await page.getByRole('button', { name: /^Post Chirp Teaser/ }).tap();
  await expect(songPage).toContainText('600 · NO CAP');
  await songPage.getByRole('button', { name: /^Press Interview/ }).tap();
  const interview = page.locator('#view-song-interview');
  // Waiting for the counter ties each tap to its own question; otherwise a quick second tap could
  // hit an answer to the question before. Answers are found by the quotation mark that their
  // labels begin with.
  for (const asked of ['Q1/3', 'Q2/3', 'Q3/3']) {
    await expect(interview).toContainText(asked);
    await interview.getByRole('button', { name: /^“/ }).first().tap();
  }
  await expect(interview).toContainText('Outstanding');
  await interview.getByRole('button', { name: 'Done' }).tap();

  await songPage.getByRole('button', { name: /^Create Song Snippet/ }).tap();
  const snippet = page.locator('#view-snippet-studio');
  // A sound on ClipTok may go viral in any week, which would count as promotion below.
  await snippet.getByRole('switch', { name: 'ClipTok' }).tap();
  // The label counts the platforms that are still switched on. With ClipTok off these are two, and
  // as many confirmations must follow.
  await snippet.getByRole('button', { name: 'Post to 2 platforms' }).tap();
  const posted = page.locator('#view-campaign-result');
  await expect(posted.getByText('Published successfully')).toHaveCount(2);
  await posted.getByRole('button', { name: 'Back to song' }).tap();
  await expect(songPage).toContainText('3 weeks left');

  await songPage.getByRole('button', { name: 'Surprise drop now' }).tap();
  await page.getByRole('button', { name: 'Drop it now' }).tap();
  await page
    .getByRole('dialog', { name: 'Release Successful' })
    .getByRole('button', { name: 'Continue' })
    .tap();
  await expect(songPage).toContainText('Out this week');
  await songPage.getByRole('button', { name: /^Press Reviews/ }).tap();

  await songPage.getByRole('button', { name: /^Submit to Radio Passive/ }).tap();
  const radio = page.locator('#view-radio');
  const college = radio.getByRole('article', { name: 'College Radio' });
  await college.getByRole('button', { name: 'Pitch Track' }).tap();
  const pitch = page.getByRole('dialog', { name: /^Pitch to DJ/ });
  await pitch.getByRole('button', { name: title }).tap();
  const verdict = page.getByRole('dialog', { name: 'On Air' });
  await expect(verdict).toContainText(`"${title}" is now in rotation at College Radio.`);
  await verdict.getByRole('button', { name: 'Continue' }).tap();
  await expect(college).toContainText('6w Cooldown');
  await radio.getByRole('tab', { name: 'On Air' }).tap();
  // The \1 demands the same digit on both sides: "5 / 5" passes, "4 / 5" does not. No week has
  // been played since the song was accepted, so none may be missing.
  await expect(radio).toContainText(/(\d) \/ \1 weeks remaining/);
  await radio.getByRole('button', { name: 'Back', exact: true }).tap();

  let debut = '';
  // The week given to playWeek runs one ahead of the age of the song: the first pass plays with 2
  // and expects "1 wk out", the last plays with 11 and expects "10 wk out".
  for (let week = 1; week <= 10; week++) {
    await songPage.getByRole('button', { name: 'Back', exact: true }).tap();
    await page.getByRole('navigation', { name: 'Main' }).getByRole('button', { name: 'Home' }).tap();
    await playWeek(page, week + 1);
    // Belongs to the first pass alone, since the helper accepts only a rotation of which exactly
    // one week is gone. It ends on Home, where the list of top tracks is looked for next.
    if (week === 1) await hearOnTheRadio(page);
    await page.locator('#db-top-tracks').getByRole('button', { name: title }).tap();
    await expect(songPage).toContainText(`${week} wk out`);

    // Climbs two levels from the label to the box around it, and reads the figure in there. The
    // label must match exactly, so that a longer text with the same words is not taken for it.
    const figure = await songPage
      .getByText('Debut streams', { exact: true })
      .locator('../..')
      .locator('.figure')
      .innerText();
    if (week === 1) debut = figure;
    // In week one this compares the figure with itself. From week two on it shows that the debut
    // stays as it was while the song goes on streaming.
    expect(figure).toBe(debut);
  }
  await expect(songPage).toContainText('Will never be overwritten');
  await expect(songPage).toContainText(/Chorus snippet.*Completed/);
  await expect(songPage).toContainText('Strict lifetime-stream milestone');
  // These words appear when a figure was worked out from a missing value or by dividing by zero.
  await expect(songPage).not.toContainText(/NaN|undefined|Infinity/);

  await songPage.getByRole('button', { name: /^Full Deep Dive/ }).tap();
  await expect(page.locator('#view-album-analytics')).toContainText('Era health');
  // The analysis opens in a view of its own, and the Share button is on the song's page behind it.
  await page.locator('#view-album-analytics').getByRole('button', { name: 'Back', exact: true }).tap();
  await songPage.getByRole('button', { name: 'Share' }).tap();
  const card = page.locator('#view-song-snapshot').getByRole('article');
  await expect(card.getByRole('heading', { name: title })).toBeVisible();
  await expect(card).toContainText('Total Snapshot');
});

/** Goes from the dashboard through one week and back, in which a station has played the song. */
async function hearOnTheRadio(page: Page): Promise<void> {
  const main = page.getByRole('navigation', { name: 'Main' });
  await main.getByRole('button', { name: 'World' }).tap();
  await page.locator('#view-world').getByRole('button', { name: 'Radio' }).tap();
  const radio = page.locator('#view-radio');
  await radio.getByRole('button', { name: 'View', exact: true }).tap();
  // One week less than the whole rotation, for rotations of three, five and eight weeks. Right
  // after the pitch both numbers were still equal.
  await expect(radio).toContainText(/2 \/ 3|4 \/ 5|7 \/ 8/);
  await radio.getByRole('button', { name: 'Back', exact: true }).tap();
  await main.getByRole('button', { name: 'Home' }).tap();
}
