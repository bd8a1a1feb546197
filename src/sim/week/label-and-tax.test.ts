/*
 * Checks how a week's income is divided between the player, the label and the state. The share
 * helper sets up a career and a week, runs shareIncome, and returns the changed week with its
 * event lines as text. Cash, ledger and the label's mood are read from the shared state, which
 * stays in place until the next career is used. The tests begin with the tax table alone and end
 * with the terms of a signed artist.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import type { Difficulty } from '../../core/record/identity';
import { state } from '../../core/state';
import { incomeTax, shareIncome } from './label-and-tax';
import { setNeighbours } from './neighbours';
import { newWeek, type Week } from './week';

beforeEach(() => setNeighbours({ bankTaxExempt: () => false }));

// A rate starts above its limit, not at it, and is then due on the whole amount: 20,000 still pays
// 3 percent, 600, while 30,000 pays 6 percent, 1,800. Extreme adds five points, so 5,001 pays 8
// percent, rounded down to 400.
test.each<[taxable: number, tax: number, onExtreme: number]>([
  [5_000, 0, 0],
  [5_001, 150, 400],
  [20_000, 600, 1_600],
  [30_000, 1_800, 3_300],
  [200_000, 24_000, 34_000],
  [1_000_000, 180_000, 230_000],
  [3_000_000, 750_000, 900_000],
])('of %i dollars the state takes %i, on extreme %i', (taxable, ...taxes) => {
  const difficulties: Difficulty[] = ['normal', 'extreme'];
  expect(difficulties.map((difficulty) => incomeTax(taxable, difficulty))).toEqual(taxes);
});

function share(label: Partial<Career['label']>, figures: Partial<Week>, fields: Partial<Career> = {}) {
  const running = career({ date: new Date(2031, 0, 22), ...fields });
  // Merged into the label that the career already has, so a test names just the terms that matter
  // to it.
  Object.assign(running.label, label);
  useCareer(running);
  const week = { ...newWeek(), ...figures };
  shareIncome(week);
  return { week, lines: week.weeklyEventsLog.map(({ parts }) => parts.join('')) };
}

/**
 * The state holds the newest booking first. Reversed, the rows stand in the order in which
 * bookWeek wrote them.
 */
const rows = () => state.transactions.map(({ category, amount, date }) => [category, amount, date]).reverse();

test('without a label the player keeps all but the tax', () => {
  // NaN counts as zero, so the gross is 25,000 + 4,000 + 1,000 = 30,000. Social income is part of
  // it but gets no row below, because INCOMES gives it no ledger category.
  const earned = {
    weeklyEarnings: 25_000,
    merchEarnings: 4_000,
    jobIncome: Number.NaN,
    socialEarnings: 1_000,
  };
  const { week } = share({}, earned);
  expect(week).toMatchObject({ grossIncome: 30_000, labelCut: 0, incomeTax: 1_800, totalDeductions: 1_800 });
  expect(state.weeklyFinancials).toEqual({ gross: 30_000, netIncome: 28_200, taxPaid: 1_800, music: 25_000 });
  expect(rows()).toEqual([
    ['Streaming', 25_000, 'Jan 22'],
    ['Merch', 4_000, 'Jan 22'],
    ['Taxes', -1_800, 'Jan 22'],
  ]);
});

test('who is exempt pays no tax, but the label takes its part', () => {
  setNeighbours({ bankTaxExempt: () => true });
  const { week } = share({ signed: true, royaltyRate: 50 }, { weeklyEarnings: 100_000 });
  expect(week).toMatchObject({ incomeTax: 0, labelCut: 50_000, totalDeductions: 50_000 });
  // A tax of zero is not booked, so there is no row for it.
  expect(rows().map(([category]) => category)).toEqual(['Streaming', 'Label Split']);
});

describe('a label', () => {
  const signed = { signed: true, royaltyRate: 20 };

  // The royalty is 20 percent of 10,000, so the label keeps 8,000. An open advance also takes the
  // artist's 2,000, or just the 500 that are still owed. The 360 deal adds a tenth of merch and
  // job: 500 + 100.
  test.each<[what: string, label: Partial<Career['label']>, cut: number, line: string | undefined]>([
    ['keeps what is not royalty', {}, 8_000, undefined],
    ['keeps half where nothing was agreed', { royaltyRate: Number.NaN }, 5_000, undefined],
    [
      'keeps all until the advance is paid back',
      { cashAdvance: 100_000 },
      10_000,
      'Recoupment: $2.0K applied to advance debt ($98.0K left)',
    ],
    [
      'takes no more than the rest of the advance',
      { cashAdvance: 100_000, recouped: 99_500 },
      8_500,
      'Recoupment: $500 applied to advance debt ($0 left)',
    ],
    [
      'has a tenth of everything in a 360 deal',
      { dealType: '360 Deal' },
      8_600,
      '360 Deal cut: -$600 from merch/job',
    ],
  ])('%s', (_what, label, cut, line) => {
    const { week, lines } = share(
      { ...signed, ...label },
      { weeklyEarnings: 10_000, merchEarnings: 5_000, jobIncome: 1_000 },
    );
    expect(week.labelCut).toBe(cut);
    expect(lines).toEqual(line ? [line] : []);
  });

  test('that has lost interest hides the music, and never has less than none', () => {
    // Trust would fall from 0.2 to -0.1, but mood stops it at 0.
    const { week, lines } = share({ ...signed, relationship: 29, trust: 0.2 }, { totalWeeklyStreams: 1_000 });
    expect([week.totalWeeklyStreams, state.label.relationship, state.label.trust]).toEqual([450, 28.5, 0]);
    expect(lines).toEqual(['WARNING: You are shelved. Streams cut by 55%.']);
    // A relationship of 30 is not yet below the limit. The weekly loss of 0.5 comes after that
    // check, so it counts from the next week.
    expect(share({ ...signed, relationship: 30 }, { totalWeeklyStreams: 1_000 }).lines).toEqual([]);
  });

  test('pays for the first number one, once and beside the income', () => {
    const songs = [song({ peakRank: 2 }), song({ peakRank: 1 })];
    const { week } = share({ ...signed, relationship: 80 }, {}, { songs });
    // The relationship would reach 80 - 0.5 + 30 = 109.5 and is held at 100. The bonus goes
    // straight to the cash, so the gross stays 0.
    expect([state.cash, state.label.relationship, week.grossIncome]).toEqual([250_000, 100, 0]);
    // Runs on the same career, where the milestone is already marked: the weeks signed go up, the
    // cash doesn't.
    shareIncome(newWeek());
    expect([state.cash, state.label.weeksSigned, state.transactions]).toEqual([250_000, 2, []]);
  });
});
