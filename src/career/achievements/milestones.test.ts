import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { checkAchievements, lookAtMilestones } from './milestones';

function week(): WeeklyEventLog {
  const log: WeeklyEventLog = [];
  checkAchievements(log);
  return log;
}

test('what is reached is told once and stays', () => {
  useCareer(career({ fans: 999, songs: [song({ status: 'unreleased' })] }));
  // An unreleased song doesn't count as a debut.
  expect(week()).toEqual([]);
  state.songs[0]!.status = 'released';
  state.cash = 1_000;
  expect(week()).toHaveLength(2);
  expect(state.unlockedAchievements).toEqual(['wealth_1', 'music_1']);
  expect(state.alerts).toMatchObject([{ title: '2 milestones reached', leadsTo: 'milestones' }]);

  state.cash = -50;
  expect(week()).toEqual([]);
  state.fans = 1_000;
  lookAtMilestones();
  expect(state.unlockedAchievements).toEqual(['wealth_1', 'music_1', 'social_1']);
  expect(week()).toEqual([]);
  expect(state.alerts[0]).toMatchObject({
    title: 'Milestone reached',
    msg: 'Hello World: Reach 1,000 fans.',
  });
});

test('money in the bank is money, too', () => {
  useCareer(career({ cash: 400 }));
  state.bank.savings = 600;
  expect(week()).toHaveLength(1);
});
