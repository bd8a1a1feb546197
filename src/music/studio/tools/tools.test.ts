/*
 * Checks the scores behind the short lists and the replies to a feature offer, with values at the
 * edges of each rule.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { PRODUCER_LIST, type RosterRow } from '../rosters.data';
import { replyTo } from './feature-offer';
import { ratedProducer, ratedWriter } from './ratings';

const row = (quality: number, tier?: string): RosterRow => ({
  id: '',
  name: '',
  cost: 0,
  quality,
  known: '',
  tier,
});

// Trending has a floor but no ceiling: 2 × 45 + 15 = 105. 'Local' has no entry among the tiers, so
// its rating is 0 + 40.
test('the short lists rate people by what they add', () => {
  expect(ratedWriter(row(45, 'Iconic'))).toMatchObject({ trending: 105, rating: 99 });
  expect(ratedWriter(row(0, 'Local'))).toMatchObject({ trending: 15, rating: 40 });
  expect(ratedProducer(row(60))).toMatchObject({ trending: 170, rating: 110 });
  expect(PRODUCER_LIST).toHaveLength(15);
});

// The first case lacks both buzz and cash, which shows that buzz decides first.
test.each([
  [9, 0, 'Offer Declined ❌'],
  [10, 499, 'Insufficient Funds 💸'],
  [10, 500, 'Offer Accepted! ✅'],
])('with buzz %i and $%i, a feature answers %s', (buzz, cash, reply) => {
  useCareer(career({ buzz, cash }));
  expect(replyTo({ name: 'Mara Fox', price: 500, requiredBuzz: 10 })).toBe(reply);
});
