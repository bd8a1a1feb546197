import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { ownLabelDefaults } from '../../core/record/own-label';
import { balanceSheet, lastWeek, seriesOf, weekOfColumn } from './accounts';

it('the balance counts what could be sold, and takes off what is owed', () => {
  useCareer(
    career({
      cash: 1_000,
      loan: 400,
      buzz: 5,
      songs: [song({ earnings: 1_000 }), song({ earnings: 5_000, status: 'unreleased' })],
      investments: [
        { type: 'lemonade', balance: 70 },
        { type: 'club', availableProfit: 30 },
      ] as never,
      bank: { ...career().bank, savings: 50 },
      ytSubscribers: 500,
      ownedLabel: { ...ownLabelDefaults(), bank: 50_000 },
    }),
  );
  expect(balanceSheet()).toEqual({
    cash: 1_000,
    catalogue: 3_000,
    bank: 50,
    investments: 75_100,
    channel: 250,
    label: 50_000,
    total: 129_400,
    debt: 400,
    netWorth: 129_000,
  });
});

it.each([
  ['before the first week', undefined, { gross: 0, tax: 0, rate: 0, labelSplit: 0, net: 0 }],
  [
    'a label that took everything leaves nothing',
    { gross: 900, netIncome: 0, taxPaid: 27 },
    { gross: 900, tax: 27, rate: 3, labelSplit: 873, net: 0 },
  ],
])('last week: %s', (_case, weeklyFinancials, expected) => {
  useCareer(career({ weeklyFinancials }));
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
  expect(seriesOf('net').slice(-6)).toEqual([0, 10, 20, 29, 38, -250]);
  expect([11, 7, 6].map(weekOfColumn)).toEqual([5, 1, null]);
});
