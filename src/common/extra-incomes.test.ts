/*
 * Checks that the old stage total moves into the extra incomes once and adds up with later
 * earnings.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { state } from '../core/state';
import { countOlderStagePay, earn } from './extra-incomes';

test('what an older game had not told of the stage is told with what comes now, once', () => {
  useCareer(career({ cash: 10, ...{ stageIncome: 500 } }));
  countOlderStagePay();
  // The first call deleted the old field, so this adds nothing: 500 + 30 = 530, while cash is only
  // 10 + 30 + 5 = 45.
  countOlderStagePay();
  earn('Stage', { cash: 30, bookedAs: 'Local Gig' });
  earn('Awards', { cash: 5, bookedAs: 'Awards' });
  expect([state.cash, state.extraIncomes]).toEqual([45, { Stage: 530, Awards: 5 }]);
});
