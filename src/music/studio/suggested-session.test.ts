/*
 * Checks that the suggested people cost no more than the purse in `suggestedSession` allows, but
 * at least a quarter of it.
 */
import { expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { suggestedSession } from './suggested-session';

// The limits: a fifth of 20,000; the minimum of 50,000, as 300,000 / 20 is less; and 6,000,000 /
// 20.
test.each([
  ['a beginner with $20K', 20_000, 1_000, 4_000],
  ['somebody who earns $300K a week', 5_000_000, 300_000, 50_000],
  ['a star who earns $6M a week', 200_000_000, 6_000_000, 300_000],
])('people are suggested who cost no more than a song earns back: %s', (_who, cash, music, most) => {
  recordPage();
  useCareer(career({ cash, weeklyFinancials: { ...career().weeklyFinancials, music } as never }));
  const hired = Object.values(suggestedSession().credits).flat();
  const wages = hired.reduce((sum, { cost }) => sum + cost, 0);
  expect(wages).toBeLessThanOrEqual(most);
  expect(wages).toBeGreaterThanOrEqual(most / 4);
});
