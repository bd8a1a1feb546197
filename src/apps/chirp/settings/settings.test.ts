/*
 * Checks the rules for the three ticks and for the auto-post protection against the real state of
 * a career. The tests set followers, cash, songs or posts directly, call the functions behind the
 * settings, and read the result through playerTick, the returned texts or the recorded toasts.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { addPostToFeed } from '../../../common/posts';
import { makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { playerTick } from '../ticks';
import { toggleChirpAutoPost } from './account-settings';
import {
  checkChirpGold,
  claimChirpGoldTick,
  claimChirpSilverVerify,
  missingForSilver,
  purchaseChirpVerification,
  whyNotVerified,
} from './badges';

let page: PageRecord;

// Each test starts with a new page record and career. The name matters, since posts are matched
// against "Vera Lune" below.
beforeEach(() => {
  page = recordPage();
  useCareer(career({ name: 'Vera Lune' }));
});

// The first two rows miss one limit by a single follower or dollar. The third has a follower count
// that is not a number, which must count as none, so all 500,000 are missing.
it.each([
  [499_999, 50_000, 'Need 1 more followers', 'Need 500K Chirp followers.'],
  [500_000, 49_999, 'Need $50,000', 'Need $50,000 to get verified.'],
  [Number.NaN, 50_000, 'Need 500,000 more followers', 'Need 500K Chirp followers.'],
])('refuses the blue tick with %i followers and $%i', (chirpFollowers, cash, obstacle, refusal) => {
  // Fans outside Chirp don't count.
  Object.assign(state, { chirpFollowers, cash, fans: 9_000_000 });
  expect(whyNotVerified()).toBe(obstacle);
  expect(purchaseChirpVerification).toThrow(refusal);
  // A refused purchase must take no cash and give no tick.
  expect([state.cash, playerTick()]).toEqual([cash, null]);
});

it('sells the blue tick once', () => {
  Object.assign(state, { chirpFollowers: 500_000, cash: 100_000 });
  purchaseChirpVerification();
  // The second call returns early because chirpVerified is set, so $100,000 drops to $50,000 and
  // not to zero.
  purchaseChirpVerification();
  expect([state.cash, playerTick()]).toEqual([50_000, 'blue']);
});

it('gives the gold tick for as long as its followers stay', () => {
  state.chirpFollowers = 29_999_999;
  expect(claimChirpGoldTick).toThrow('Gold Tick requires 30M followers on Chirp.');
  expect(playerTick()).toBeNull();
  // One more follower makes exactly 30,000,000, which is enough.
  state.chirpFollowers += 1;
  claimChirpGoldTick();
  checkChirpGold();
  expect(playerTick()).toBe('gold');
  state.chirpFollowers -= 1;
  checkChirpGold();
  // Blue remains because the gold claim also set chirpVerified, and checkChirpGold clears only
  // chirpGold.
  expect(playerTick()).toBe('blue');
  claimChirpSilverVerify();
  expect(playerTick()).toBe('silver');
});

it('says what the silver tick still takes', () => {
  const post = (user: string, handle: string, isPlayer: boolean) =>
    makePost({ user, handle, isPlayer, text: '', week: 1 });
  // Only the released song counts: 1,000,000 − 600,000 leaves 400,000 streams.
  state.songs = [song({ streams: 600_000 }), song({ streams: 9_000_000, status: 'unreleased' })];
  // Three of these four count, one each by the isPlayer flag, by the handle and by the name
  // without regard to spaces and capitals. That leaves 30 − 3 = 27.
  state.posts = [
    post('Old Name', 'OldName', true),
    post('x', 'veralune', false),
    post(' vera lune', 'x', false),
    post('Ida', 'Ida', false),
  ];
  expect(missingForSilver()).toEqual(['400.0K more streams needed', '27 more posts needed']);
  // Brings the streams to exactly 1,000,000, where nothing is missing any more.
  state.songs.push(song({ streams: 400_000 }));
  state.posts = Array.from({ length: 30 }, () => post('Vera Lune', 'VeraLune', true));
  expect(missingForSilver()).toEqual([]);
});

it('keeps the game from posting for the player, and nobody else', () => {
  toggleChirpAutoPost();
  // With the protection on, a post in the player's name gives null unless it is marked as made by
  // hand.
  expect(addPostToFeed('Vera Lune', 'Out now')).toBeNull();
  expect(addPostToFeed('Vera Lune', 'Out now', { byHand: 'typed' })).not.toBeNull();
  toggleChirpAutoPost();
  expect(addPostToFeed('Vera Lune', 'Out now')).not.toBeNull();
  expect(page.toasts.map(({ title }) => title)).toEqual(['Auto Post Blocked', 'Auto Post Off']);
});
