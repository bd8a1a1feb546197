/*
 * Checks the balance sheet, the revenue, last week's result and the chart series against small
 * careers. Each case first installs its career with useCareer, because the functions take no
 * career and read the shared state.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { ownLabelDefaults } from '../../core/record/own-label';
import { balanceSheet, lastWeek, revenue, seriesOf, weekOfColumn } from './accounts';
import { streamingIncome } from './figures';

it('the balance counts streams, capital, subscribers and a label, and takes off what is owed', () => {
  useCareer(
    career({
      cash: 1_000,
      loan: 400,
      songs: [song({ streams: 1_000_000 }), song({ streams: 5_000_000, status: 'unreleased' })],
      investments: [{ balance: 70, availableProfit: 30 }] as never,
      bank: { ...career().bank, savings: 50 },
      ytSubscribers: 500,
      ownedLabel: ownLabelDefaults(),
    }),
  );
  // The released song gives 1,000,000 × 0.003 = 3,000, and the unreleased one nothing. Investments
  // count their balance of 70 without the profit of 30, and 500 subscribers count half a dollar
  // each. The savings of 50 appear in no line.
  expect(balanceSheet()).toEqual({
    cash: 1_000,
    catalogue: 3_000,
    investments: 70,
    channel: 250,
    label: 50_000,
    total: 54_320,
    debt: 400,
    netWorth: 53_920,
  });
});

it('the accounts have what songs have earned, the finances what their streams should bring', () => {
  const platStreams = {
    spotify: 1_000,
    apple: 1_000,
    youtube: 1_000,
    tidal: 1_000,
    soundcloud: 1_000,
    pulse: 1_000,
  };
  useCareer(
    career({
      songs: [song({ earnings: 300, platStreams }), song({ earnings: 400, platStreams, status: 'delisted' })],
      videos: [{ revenue: 40 }, { revenue: 2 }] as never,
    }),
  );
  expect(revenue()).toMatchObject({ streaming: 300, social: 42, gross: 342 });
  // One released song with 1,000 streams on each service brings 4 + 3 + 2 + 2 + 6 + 5 = 22
  // dollars. The delisted song is left out here too.
  expect(streamingIncome()).toBeCloseTo(22);
});

it.each([
  ['before the first week', undefined, { gross: 0, tax: 0, rate: 0, net: 0 }],
  [
    'a label that took everything leaves nothing',
    { gross: 900, netIncome: 0, taxPaid: 27 },
    { gross: 900, tax: 27, rate: 3, net: 0 },
  ],
])('last week: %s', (_case, weeklyFinancials, expected) => {
  useCareer(career({ weeklyFinancials }));
  // A recorded net of 0 must survive. Only a missing one is replaced by gross minus tax, which
  // would be 873 here.
  expect(lastWeek()).toEqual(expected);
});

it('the newest weeks of both histories meet, and count back from today', () => {
  useCareer(
    career({
      week: 5,
      financialHistory: [10, 20, 30, 40, 50],
      expenseHistory: [1, 2, 300],
    }),
  );
  // The three expenses belong to the newest three weeks: 30 - 1, 40 - 2 and 50 - 300. Earlier
  // weeks count as having none.
  expect(seriesOf('net').slice(-6)).toEqual([0, 10, 20, 29, 38, -250]);
  expect([11, 7, 6].map(weekOfColumn)).toEqual([5, 1, null]);
});
