/*
 * Checks that milestones unlock on a look and survive a later fall in the figures.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { lookAtMilestones } from './milestones';

test('what is reached when the player looks stays unlocked', () => {
  // Savings don't count as cash, so `wealth_3` stays locked. The unreleased song does count for
  // `music_1`.
  const bank = { savings: 1e6 } as Career['bank'];
  useCareer(career({ fans: 999, cash: 1_000, bank, songs: [song({ status: 'unreleased' })] }));
  lookAtMilestones();
  expect(state.unlockedAchievements).toEqual(['wealth_1', 'music_1']);
  // Cash falls below the target of `wealth_1`, while one more fan reaches `social_1`.
  Object.assign(state, { cash: -50, fans: 1_000 });
  lookAtMilestones();
  expect(state.unlockedAchievements).toEqual(['wealth_1', 'music_1', 'social_1']);
  expect(state.alerts).toEqual([]);
});
