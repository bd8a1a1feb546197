/*
 * Plays through the life of a record deal: haggling, signing, fulfilling and renewing it, leaving
 * it early, and signing while an album already has its date. `sitDown` brings an artist to the
 * table of one label and `sign` accepts whatever terms are on it, so the journeys differ in what
 * they change before and after. Records that would take many weeks to earn are written into the
 * state of the running game, and `deal` reads the contract back from there to compare it with what
 * the screen says.
 */
import type { Page } from '@playwright/test';
import type { Career } from '../../src/core/record/career';
import { expect, test } from './journey';
import { enjoyCelebrations, leaveApp, openCareer, playWeek, returnTo } from './player';

const tap = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).tap();

/**
 * Replaces whole fields: a `label` given here would push out the old one with everything in it.
 * Nothing is drawn again, so callers open another screen or sheet afterwards to see the change.
 */
const change = (page: Page, fields: Partial<Career>) =>
  page.evaluate(async (changed) => {
    const { state } = await import('/src/core/state.ts' as string);
    Object.assign(state, changed);
  }, fields);

/**
 * A copy of the contract as it is at this moment, with the cash beside it. Later changes in the
 * game don't reach it, so it is asked for anew each time.
 */
const deal = (page: Page): Promise<Career['label'] & { cash: number }> =>
  page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    return { ...state.label, cash: state.cash };
  });

/** An artist whom the smallest labels know meets one of them. */
async function sitDown(page: Page): Promise<void> {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  // With no cash at the start, the cash after signing is the advance itself.
  await change(page, { buzz: 700, cash: 0 });
  await tap(page, 'World');
  await tap(page, /^Label/);
  await tap(page, /^Spare Room Entertainment/);
}

/**
 * Doesn't check whether the label agreed, because one journey also uses it for an offer that is
 * turned down.
 */
async function sign(page: Page): Promise<void> {
  await tap(page, 'Review Contract');
  await tap(page, 'Accept Offer and Sign');
}

test('a deal is talked over, signed, fulfilled and renewed', async ({ page }) => {
  await sitDown(page);
  const mood = page.locator('#deal-mood');
  await expect(mood).toHaveText('Eager to Sign');
  const advance = page.getByRole('slider', { name: 'Cash Advance' });
  await advance.press('ArrowRight');
  await expect(page.locator('#deal-advance-display')).toHaveText('$90,000');
  // End moves the slider to its highest value. That is more than the label will bear, so signing
  // must fail, and trying again must bring back an offer it likes.
  await advance.press('End');
  await expect(mood).toHaveText('Will Walk');
  await sign(page);
  await expect(page.getByText('Terms Too Aggressive')).toBeVisible();
  await tap(page, 'Try Again');
  await expect(mood).toHaveText('Eager to Sign');

  await page.getByRole('switch', { name: 'Surrender Masters' }).tap();
  await expect(page.locator('#deal-advance-display')).toHaveText('$437,500');
  // A visit to the manager and back must not lose the terms: the masters are still surrendered,
  // and the label is still interested.
  await tap(page, 'Send to Manager');
  await tap(page, 'Back to offer');
  await expect(page.getByRole('switch', { name: 'Surrender Masters' })).toBeChecked();
  await expect(mood).toHaveText('Interested');
  await sign(page);
  await tap(page, 'View Label Dashboard');
  await expect(page.getByText('0% cleared')).toBeVisible();
  // The cash was 0, so it now equals the advance of $437,500 that the slider showed.
  expect(await deal(page)).toMatchObject({ cash: 437_500, royaltyRate: 45, ownsMasters: false });

  await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    const { makeSong } = await import('/src/core/record/song.ts' as string);
    const { makeProject } = await import('/src/core/record/project.ts' as string);
    const { confirmReleaseProject } = await import('/src/music/release/album/release-album.ts' as string);
    // The approval is given beforehand, so the release below doesn't have to wait for the label.
    const heard = { approvalStatus: 'approved', genre: 'Pop', coverArt: 'assets/charts/charts(3).jpg' };
    const album = makeProject({ ...heard, id: 900, title: 'Salt Water', type: 'EP' });
    const tracks = ['Undertow', 'Cold Hands', 'Lighthouse'].map((title, place) =>
      makeSong({ ...heard, id: 901 + place, title, quality: 80, artist: state.name, project: 900 }),
    );
    // Songs and album point to each other: the tracks 901, 902 and 903 name project 900, and the
    // album lists their ids. Both sides have to agree.
    album.songs = tracks.map(({ id }) => id);
    state.songs.unshift(...tracks);
    state.projects.unshift(album);
    // The artist has also made the videos that the label asked for.
    state.videos = Array.from({ length: state.label.videosObligation }, (_, place) => ({
      id: 950 + place,
      title: 'Undertow',
      songId: 901,
      videoType: 'music_video',
      views: 0,
      likes: 0,
      comments: [],
      releasedWeek: state.week,
      revenue: 0,
    }));
    // The advance is nearly paid back, as after most years of the contract.
    state.label.recouped = state.label.cashAdvance - 3;
    // Gets just the id, so the album and its songs must already be in the state. Of the advance,
    // $437,497 is paid back by now and $3 is open.
    confirmReleaseProject(900);
    const { goLive } = await import('/src/apps/vidtube/making/go-live.ts' as string);
    const { PLAIN } = await import('/src/apps/vidtube/making/plan.ts' as string);
    const [song] = tracks;
    for (const title of ['Indoors', 'Outdoors', 'By Night', 'With a Dog']) {
      goLive({ ...PLAIN, title, songId: song.id, projectId: null, cover: song.coverArt }, song);
    }
  });
  await tap(page, 'Continue');
  // The fans have to be there before the next week is played, so that they count in it.
  await change(page, { fans: 200_000 });
  await tap(page, 'Back');
  await tap(page, 'Home');
  await playWeek(page, 2);
  await tap(page, 'World');
  await tap(page, /^Label/);
  await expect(page.getByText('100% cleared')).toBeVisible();
  await tap(page, /^Obligations/);
  await expect(page.getByText('Every obligation has been fulfilled.')).toBeVisible();
  await tap(page, 'Call Renewal Meeting');
  // A call comes in, and the phone closes the game.
  await leaveApp(page);
  await returnTo(page, 'Nova Reyes');
  // The offer must still be waiting after the game was closed in the middle of the meeting, and
  // its button may end in either word.
  await tap(page, /^Accept .*(Renewal|Terms)$/);
  await expect(page.getByRole('button', { name: /^Obligations 9/ })).toBeVisible();
  // The renewed contract counts from the start again, with no weeks behind it and the current
  // week, 2, as its date.
  expect(await deal(page)).toMatchObject({ albumsLeft: 1, weeksSigned: 0, signedWeek: 2 });
});

test('whoever wants to leave early pays for it', async ({ page }) => {
  await sitDown(page);
  await sign(page);
  await tap(page, 'View Label Dashboard');
  await tap(page, 'Terminate Contract — Penalty Applies');
  // One step up the slider made the advance $90,000 in the journey above, so the untouched offer
  // brings less than that, far too little for a penalty of $261,250.
  await expect(page.getByText('Insufficient Funds — Cannot Sign')).toBeVisible();
  await tap(page, '← Go Back');
  // Sets the cash, it doesn't add to it, so exactly $738,750 must be left after the penalty. The
  // sheet is closed first and opened again to see the new sum.
  await change(page, { cash: 1_000_000 });
  await tap(page, 'Terminate Contract — Penalty Applies');
  await tap(page, /^Tap to Sign & Pay/);
  await expect(page.getByText('Incoming Label Offers')).toBeVisible();
  // Without a label the artist keeps all royalties again, hence the 100.
  expect(await deal(page)).toMatchObject({ signed: false, royaltyRate: 100, cash: 1_000_000 - 261_250 });
});

test('an album that had its date before the signature waits for the label, and the player is told', async ({
  page,
}) => {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    const { makeSong } = await import('/src/core/record/song.ts' as string);
    const { makeProject } = await import('/src/core/record/project.ts' as string);
    const { scheduleAlbum } = await import('/src/music/release/album/plan-album.ts' as string);
    // Unlike the album in the first journey, this one carries no approval, so the label it is
    // signed to later still has to hear it.
    const look = { genre: 'Pop', coverArt: 'assets/charts/charts(3).jpg' };
    const album = makeProject({ ...look, id: 900, title: 'Glass Tide', type: 'EP' });
    const tracks = ['Undertow', 'Cold Hands', 'Lighthouse'].map((title, place) =>
      makeSong({ ...look, id: 901 + place, title, quality: 80, artist: state.name, project: 900 }),
    );
    album.songs = tracks.map(({ id }) => id);
    state.songs.unshift(...tracks);
    state.projects.unshift(album);
    // The date is set while the artist has no label. After the signature it would be a different
    // case from the one this journey is about.
    scheduleAlbum(900, 1);
    Object.assign(state, { buzz: 700, cash: 0 });
  });
  await tap(page, 'World');
  await tap(page, /^Label/);
  await tap(page, /^Spare Room Entertainment/);
  await sign(page);
  await tap(page, 'View Label Dashboard');
  await tap(page, 'Back');
  await tap(page, 'Home');
  await tap(page, 'Next Week');
  // A plain text matches any part of the notice. It stops before the apostrophe, so it doesn't
  // matter which kind of apostrophe the notice uses.
  await page.getByText('“Glass Tide” couldn').tap();
  await tap(page, 'Pitch to Spare Room Entertainment');
  // The pitch puts the album before the label, and the button now names that state instead of
  // offering to pitch again.
  await expect(page.getByRole('button', { name: 'Under A&R review' })).toBeVisible();
});
