/*
 * Checks what one week does to the player's Chirp account: followers won by recent posts, the
 * extra views of Chirp Blue, and growth despite a ban. Each case loads a fresh career, runs
 * `readChirp` once and reads the result from the shared state.
 */
import { afterEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { makePost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { newWeek } from '../../sim/week/week';
import { readChirp } from './its-week';

// The chance source is shared by the whole module, so a fixed one would leak into the next test.
afterEach(() => setChance(Math.random));

it('each post of the last weeks wins followers', () => {
  setChance(() => 0.5);
  const followersAfter = (posts: number, week = 20) => {
    const post = { user: '', handle: '', text: '', week, isPlayer: true };
    useCareer(career({ week: 20, posts: Array.from({ length: posts }, () => makePost(post)) }));
    // Without streams and buzz, only the posts can win followers.
    readChirp({ ...newWeek(), streamMillions: 0, buzzSqrt: 0 });
    return state.chirpFollowers;
  };
  expect([1, 3, 30].map((posts) => followersAfter(posts))).toEqual([60, 180, 1_800]);
  // With the game in week 20, a post of week 16 is four weeks old and still counts, while one of
  // week 15 doesn't.
  expect([followersAfter(1, 16), followersAfter(1, 15)]).toEqual([60, 0]);
});

it('Chirp Blue brings a fifth more readers in every week, not only on the first day', () => {
  const viewsAfterAWeek = (chirpBlue: boolean) => {
    setChance(() => 0.5);
    const post = { user: '', handle: '', text: '', week: 20, isPlayer: true };
    // A million followers keep rounding and the minimum of four views from blurring the ratio.
    useCareer(career({ week: 20, chirpBlue, chirpFollowers: 1_000_000, posts: [makePost(post)] }));
    readChirp(newWeek());
    return state.posts[0]!.stats.views;
  };
  expect(viewsAfterAWeek(true) / viewsAfterAWeek(false)).toBeCloseTo(1.2);
});

it('people find a new account of somebody who was banned for good', () => {
  useCareer(career({ chirpBanned: true, chirpPermaBanned: true }));
  readChirp({ ...newWeek(), streamMillions: 50 });
  expect(state.chirpFollowers).toBe(2_000);
});
