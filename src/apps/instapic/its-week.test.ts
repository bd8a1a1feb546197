/*
 * Checks how many followers a week of likeOnInstapic brings, depending on the number and age of
 * the posts. Chance is fixed, so exact numbers can be expected.
 */
import { afterEach, expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { InstapicPost } from '../../core/record/social';
import { state } from '../../core/state';
import { newWeek } from '../../sim/week/week';
import { likeOnInstapic } from './its-week';

// Chance is shared by the whole module, so the fixed value must not outlive a test.
afterEach(() => setChance(Math.random));

const post = (id: number, week: number): InstapicPost => ({
  id,
  user: 'Vera Lune',
  caption: '',
  week,
  isPlayer: true,
  likes: 0,
  views: 0,
  igAudience: 'everyone',
});

/** Counts a week with these posts, and returns the gained followers. */
function weekWith(instapicPosts: InstapicPost[]): number {
  recordPage();
  setChance(() => 0.5);
  useCareer(career({ week: 20, instapicPosts }));
  const week = { ...newWeek(), calcInstapicFollowers: 200_000, streamMillions: 1 };
  likeOnInstapic(week);
  return state.instapicFollowers;
}

// Each counted post adds 150: three give 677, which is 300 more than one. The post of week 16 is 4
// weeks old and still counts, the one of week 15 doesn't.
it('brings followers for each post', () => {
  expect(weekWith([post(1, 20)])).toBe(377);
  expect(weekWith([post(1, 20), post(2, 20), post(3, 20)])).toBe(677);
  expect(weekWith([post(2, 20), post(1, 16)])).toBe(527);
  expect(weekWith([post(1, 15)])).toBe(50);
});

it('brings followers in the week of a post and in the four weeks after it', () => {
  // The limit of 300 lies between the 50 without a counted post and the 377 with one.
  const ages = [0, 1, 2, 3, 4, 5].map((age) => weekWith([post(1, 20 - age)]));
  expect(ages.map((followers) => followers > 300)).toEqual([true, true, true, true, true, false]);
});
