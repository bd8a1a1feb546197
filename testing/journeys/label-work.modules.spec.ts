/*
 * Plays two journeys through a record label's screens, by taps, and reaches into the game's
 * modules to prepare a career or read its result. Both start with a signed artist, two label mates
 * and one song at the head of the list, and both begin on the label screen. The first journey
 * forces a refusal by fixing the game's chance, frees it again and follows the song to its
 * approval. The second plays on until a mate's answer arrives by mail, and then releases their
 * album.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { enjoyCelebrations, openCareer, playWeek } from './player';

/**
 * A string must match the whole name of the button, while a pattern suits buttons whose label
 * continues after the known words. The first match is taken, so several matches do not stop the
 * tap.
 */
const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .tap();

/** An artist with a song in the vault, signed to a label where another artist likes them. */
async function beSigned(page: Page): Promise<void> {
  await openCareer(page, 'Nova Reyes');
  await enjoyCelebrations(page);
  await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    const { makeSong } = await import('/src/core/record/song.ts' as string);
    // The collab screen is later expected to show a refusal as well as a joint album with Ada,
    // hence one relationship at 90 and one at 20.
    const mates = [
      { name: 'Ada Moss', buzz: 900, rel: 90, img: '' },
      { name: 'Bo Lind', buzz: 400, rel: 20, img: '' },
    ];
    Object.assign(state.label, { signed: true, name: 'Harbour Lights', tier: 1, royaltyRate: 40 });
    Object.assign(state.label, { albumsLeft: 2, albumsTotal: 2, relationship: 90, trust: 60, mates });
    Object.assign(state, { cash: 200_000, buzz: 5_000 });
    const single = { title: 'Glass Tide', quality: 60, genre: 'Pop', artist: state.name, coverArt: null };
    // The song goes to the front, because the first journey reads it back as `state.songs[0]`.
    state.songs.unshift(makeSong(single));
  });
  // Comes last, since the changes above ask for no redraw: the label screen is opened when they
  // are already in place.
  await toLabel(page);
}

async function toLabel(page: Page): Promise<void> {
  await tap(page, 'World');
  await tap(page, /^Label/);
}

/**
 * A function cannot be sent into the page, so only the number travels and the function is built
 * there. Null puts `Math.random` back.
 */
const luck = (page: Page, value: number | null) =>
  page.evaluate(async (fixed) => {
    const { setChance } = await import('/src/core/chance.ts' as string);
    setChance(fixed === null ? Math.random : () => fixed);
  }, value);

test('a song is turned down, mended and approved', async ({ page }) => {
  await beSigned(page);
  await luck(page, 0.99);
  await tap(page, 'Pitch a Track for Approval');
  await tap(page, /^Glass Tide/);
  await expect(page.getByText("“I don't hear a hit.”")).toBeVisible();
  // The refusal has been given, so chance is freed before the coming weeks are played with it.
  await luck(page, null);
  await tap(page, 'Close');
  await tap(page, /^Options/);
  await expect(page.getByText('The song is close')).toBeVisible();
  await tap(page, /^Revise and Resubmit/);
  await expect(page.getByText('Under Review')).toBeVisible();
  await tap(page, 'Back');
  await tap(page, 'Home');
  await playWeek(page, 2);
  await toLabel(page);
  await expect(page.getByText('No tracks under A&R review.')).toBeVisible();
  const song = await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    const { approvalStatus, quality } = state.songs[0];
    return { approvalStatus, quality, mail: state.emails.map((mail: { subject: string }) => mail.subject) };
  });
  // The song began with quality 60, and the revision adds 12.
  expect(song).toMatchObject({ approvalStatus: 'approved', quality: 72 });
  expect(song.mail).toContain('Track Approved!');
});

test('an album with a label mate waits for their word, and comes out', async ({ page }) => {
  await beSigned(page);
  await tap(page, /^Label Roster/);
  await tap(page, /^Ada Moss/);
  await tap(page, /^Request Collab/);
  await expect(page.getByText('Relationship too low for any collab.')).toBeVisible();
  await tap(page, 'Joint Album Ada Moss');
  await tap(page, 'Continue — Name Your Album');
  await page.getByRole('textbox', { name: 'Album Title' }).fill('Two Rooms');
  await tap(page, 'Edit Tracklist');
  // Without `exact`, the name would also match a track 10.
  await page.getByRole('textbox', { name: 'Title of track 1', exact: true }).fill('Side Door');
  await tap(page, /^Release Joint Album/);
  await tap(page, /^Two Rooms/);
  await expect(page.getByText('Answers next week')).toBeVisible();
  await expect(page.getByText('Side Door').first()).toBeVisible();
  await tap(page, 'Back');
  await tap(page, 'Back');
  await tap(page, 'Home');
  await playWeek(page, 2);
  const mail = await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    const { open } = await import('/src/core/page.ts' as string);
    open('showProjectDetails', { id: state.projects[0].id });
    // If Ada has not written, this gives undefined, and the comparison below fails instead of a
    // TypeError in the page.
    return state.emails.find((each: { sender: string }) => each.sender === 'Ada Moss (Label Mate)')?.subject;
  });
  expect(mail).toBe(`"Two Rooms" — I'm in, let's release it`);
  await expect(page.getByText('Everyone has signed off')).toBeVisible();
  await tap(page, 'Open release setup');
  await tap(page, /^Surprise drop/);
  await tap(page, 'Yes, release now');
  await tap(page, 'Continue');
  const left = await page.evaluate(async () => {
    const { state } = await import('/src/core/state.ts' as string);
    return [state.projects[0].status, state.label.albumsLeft];
  });
  // The contract began with two albums left, and the joint one counts: 2 - 1 = 1.
  expect(left).toEqual(['released', 1]);
});
