import { afterEach, expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { InstapicPost } from '../../core/record/social';
import { state } from '../../core/state';
import { newWeek } from '../../sim/week/week';
import { likeOnInstapic } from './its-week';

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

/** Counts a week with these posts, and returns the gained followers and the lines of the review. */
function weekWith(instapicPosts: InstapicPost[], luck = 0.5): [followers: number, lines: number] {
  recordPage();
  setChance(() => luck);
  useCareer(career({ week: 20, instapicPosts }));
  const week = { ...newWeek(), calcInstapicFollowers: 200_000, streamMillions: 1 };
  likeOnInstapic(week);
  return [state.instapicFollowers, week.weeklyEventsLog.length];
}

it('brings followers for each post', () => {
  const once = weekWith([post(1, 20)]);
  expect(once).toEqual([377, 0]);
  expect(weekWith([post(1, 20), post(2, 20), post(3, 20)])[0]).toBe(677);
  expect(weekWith([post(2, 20), post(1, 16)])[0]).toBe(527);
  expect(weekWith([post(1, 15)])[0]).toBe(50);
});

it('brings followers in the week of a post and in the four weeks after it', () => {
  const ages = [0, 1, 2, 3, 4, 5].map((age) => weekWith([post(1, 20 - age)])[0]);
  expect(ages.map((followers) => followers > 300)).toEqual([true, true, true, true, true, false]);
});

it('mentions a new post in the review only if it did far better than usual', () => {
  expect(weekWith([post(1, 20)], 0.9)[1]).toBe(0);
  expect(weekWith([post(2, 20), post(1, 19)], 0.97)[1]).toBe(1);
});
