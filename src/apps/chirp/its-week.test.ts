import { afterEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { makePost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { newWeek } from '../../sim/week/week';
import { readChirp } from './its-week';

afterEach(() => setChance(Math.random));

it('posting all day wins no more followers than three posts a week', () => {
  setChance(() => 0.5);
  const followersAfter = (posts: number, week = 20) => {
    const post = { user: '', handle: '', text: '', week, isPlayer: true };
    useCareer(career({ week: 20, posts: Array.from({ length: posts }, () => makePost(post)) }));
    readChirp({ ...newWeek(), streamMillions: 0, buzzSqrt: 0 });
    return state.chirpFollowers;
  };
  expect([1, 3, 30].map((posts) => followersAfter(posts))).toEqual([60, 180, 180]);
  expect([followersAfter(1, 16), followersAfter(1, 15)]).toEqual([60, 0]);
});

it('shows the posts of a Chirp Blue subscriber to a fifth more people in every week', () => {
  setChance(() => 0.5);
  const [without, withBlue] = [false, true].map((chirpBlue) => {
    const post = makePost({ user: '', handle: '', text: '', week: 19, isPlayer: true });
    useCareer(career({ week: 20, chirpFollowers: 1_000_000, chirpBlue, posts: [post] }));
    readChirp({ ...newWeek(), streamMillions: 0, buzzSqrt: 0 });
    return post.stats.views;
  });
  expect(withBlue! / without!).toBeCloseTo(1.2);
});
