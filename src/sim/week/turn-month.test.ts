/*
 * Checks what the turn of a month does to the career: the statement, the pay for ads, the Chirp
 * Blue fee and the wealth tax. Most cases go through turn, which sets up a career and runs
 * turnMonth on it, and then read the cash, mails and transactions from the shared state or the
 * toasts from the recorded page. The label's cut and the tax brackets are tested directly, as
 * tables of inputs and results.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { Email, MailKind } from '../../core/record/mail';
import { state } from '../../core/state';
import { statementCut } from './monthly-statement';
import { setNeighbours } from './neighbours';
import { turnMonth } from './turn-month';
import { computeWealthTax } from './wealth-tax';
import { newWeek } from './week';

let page: PageRecord;

beforeEach(() => {
  setChance(() => 0.5);
  setNeighbours({});
  page = recordPage();
});

/**
 * Each call begins with a new career, so mails and transactions from an earlier call are gone.
 * Months count from 0: the date is February 1, and the week goes from month 0 to month 1 unless
 * the test passes 0 to stay in the same month.
 */
function turn(fields: Partial<Career>, newMonth = 1) {
  useCareer(career({ date: new Date(2024, 1, 1), ...fields }));
  turnMonth({ ...newWeek(), currentMonth: 0, newMonth, dateStr: 'Jan 22' });
}

const mail = <Kind extends MailKind>(type: Kind) =>
  state.emails.find((letter) => letter.type === type) as Email<Kind> | undefined;

// The cut is a tenth rounded down: 4,196 gives 419, which leaves 3,777. The rows in the mail are
// rounded one by one, so they needn't add up to the totals: 120.6, 30.6 and 12 make 163, though
// the rows read 120, 30 and 12.
test('a month is summed up when it is over', () => {
  const streams = {
    spotify: 1_000_000,
    apple: 10_000,
    youtube: 1_000,
    tidal: 500,
    soundcloud: 0,
    pulse: 100,
  };
  const songs = [
    song({ monthlyPlatStreams: streams }),
    song({ monthlyPlatStreams: streams, status: 'delisted' }),
  ];
  const fields = {
    songs,
    monthlyVidTubeRevenue: 120.6,
    monthlyClipTokRevenue: 30.6,
    instapicFollowers: 10_000,
  };
  turn({ ...fields, cash: 7 });
  expect(mail('monthly_pay')).toMatchObject({
    subject: 'Monthly Statement: February 2024',
    time: 'Feb 1, 2024',
    data: { gross: 4_196, cut: 419, net: 3_777, breakdown: { soundify: 4_000, vidtube: 120 } },
  });
  expect(mail('monthly_pay')!.body).toBe(`Your monthly earnings summary across all platforms.

[STREAMING PAYOUTS]
Soundify: $4.0K
Tunix: $30
Tixdal: $1
SoundWave: $0
Pulse: $0
Streaming Total: $4.0K

[SOCIAL MEDIA AD REVENUE]
VidTube: $120
ClipTok: $30
Chirp: $0
Instapic: $12
Social Total: $163

Royalties are paid weekly — this is a monthly summary only.`);
  // Only the ads on Chirp and Instapic are paid by the month.
  expect(state.cash).toBe(19);
  // Instapic pays 12 dollars for 10,000 followers, which lifts the cash from 7 to 19. Chirp earns
  // nothing here and leaves no entry.
  expect(state.transactions).toMatchObject([{ category: 'Instapic Ads', amount: 12 }]);

  // With the same month before and after, turnMonth returns at once, so not even the statement is
  // sent.
  turn(fields, 0);
  expect(state.emails).toEqual([]);
});

test.each<[what: string, label: Partial<Career['label']>, cut: number]>([
  ['a signed artist doesn’t keep what the label has', { signed: true, royaltyRate: 20 }, 644],
  ['half of it with a fair label', { signed: true, royaltyRate: 50 }, 403],
  ['a tenth if nobody has agreed on a rate', { signed: true, royaltyRate: Number.NaN }, 80],
  ['a tenth without a label', {}, 80],
])('%s', (_what, label, cut) => {
  // Of 805 dollars, a rate of 20 leaves the label 80%, which is 644. The halves show the rounding:
  // 402.5 becomes 403 for a signed artist, but a tenth, 80.5, becomes 80.
  expect(statementCut(805, { ...career().label, ...label })).toBe(cut);
});

// The fee comes before the ad income. With 500 the cash drops to 0 and then rises by 1,440; with
// 499 nothing is charged, Blue ends and the lower pay of 1,200 makes 1,699.
test.each<[what: string, cash: number, left: number, earned: number, isBlue: boolean]>([
  ['is paid and lifts what Chirp pays', 500, 1_440, 1_440, true],
  ['is cancelled without the money', 499, 1_699, 1_200, false],
])('Chirp Blue %s', (_what, cash, left, earned, isBlue) => {
  const chirpFollowers = 1_000_000;
  // The total starts at 1 to show that earnings are added to it and don't replace it.
  turn({ cash, chirpBlue: true, chirpMonetized: true, chirpFollowers, chirpTotalEarned: 1 });
  expect([state.cash, state.chirpTotalEarned, state.chirpBlue]).toEqual([left, earned + 1, isBlue]);
  expect(mail('monthly_pay')!.data!.breakdown!.chirp).toBe(earned);
  expect(page.toasts.map(({ title }) => title)).toEqual(isBlue ? [] : ['Chirp Blue Cancelled']);
});

test('great wealth is taxed each month, unless the artist is exempt', () => {
  turn({ cash: 3_000_000 });
  // With the neighbours' defaults the artist is exempt, so the only mail is the statement.
  expect([state.cash, state.emails.length]).toEqual([3_000_000, 1]);

  setNeighbours({ bankTaxExempt: () => false });
  turn({ cash: 999_999 });
  expect([state.cash, mail('tax')]).toEqual([999_999, undefined]);

  turn({ cash: 3_000_000 });
  // 3,000,000 times 0.0125 is 37,500. The mail shows the rate of 1.25% as 1.3% and the remaining
  // 2,962,500 as $3.0M, because both are rounded for display.
  expect(state.cash).toBe(2_962_500);
  expect(state.transactions).toMatchObject([{ category: 'Taxes', amount: -37_500, date: 'Jan 22' }]);
  expect(mail('tax')).toMatchObject({
    subject: 'Monthly Tax Notice: February 2024',
    data: { assessed: 3_000_000, tax: 37_500, tier: 'Tier 2' },
  });
  expect(mail('tax')!.body).toContain(`Assessed balance: $3.0M
Tax bracket: Tier 2 (1.3%)
Amount deducted: $37.5K

This amount has been automatically withdrawn from your account.
Remaining balance: $3.0M
`);
  expect(page.toasts.at(-1)).toMatchObject({ message: '$37.5K paid in monthly tax (Tier 2).' });
});

// The cases sit at the edges of the brackets. Cents are dropped before the rate applies:
// 1,999,999.99 counts as 1,999,999, and 0.75% of that is 14,999 in whole dollars. On extreme the
// middle rate of 0.0275 is multiplied by 1.5, which gives 0.04125.
test.each([
  [999_999, 'normal', { tax: 0, pct: 0, tier: 'Exempt' }],
  [-4_000_000, 'normal', { tax: 0, pct: 0, tier: 'Exempt' }],
  [1_000_000, 'normal', { tax: 7_500, pct: 0.0075, tier: 'Tier 1' }],
  [1_999_999.99, 'normal', { tax: 14_999, pct: 0.0075, tier: 'Tier 1' }],
  [2_000_000, 'easy', { tax: 25_000, pct: 0.0125, tier: 'Tier 2' }],
  [80_000_000, 'extreme', { tax: 3_300_000, pct: 0.04125, tier: 'Tier 5' }],
] as const)('wealth of %s pays its tax on %s', (cash, difficulty, expected) => {
  state.difficulty = difficulty;
  const draw = vi.fn(() => 0.5);
  setChance(draw);
  expect(computeWealthTax(cash)).toEqual({ ...expected, pct: expect.closeTo(expected.pct, 9) });
  // An exempt player returns before the rate is drawn, so no random number is used up.
  expect(draw).toHaveBeenCalledTimes(expected.tier === 'Exempt' ? 0 : 1);
});
