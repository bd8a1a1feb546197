/*
 * Lists the states in which the bank screen is shown: once with nothing given, then with a filled
 * bank, first untouched and then after a tap on one label at a time.
 */
import type { Looks } from '../../../testing/looks';
import { blankCareer } from '../../core/record/career';

/**
 * The blank bank is spread first, so the fields below replace its values while sweep and feesPaid
 * keep theirs. The deposit adds up: 500,000 plus 1,200 accrued is 501,200.
 */
const bank = {
  ...blankCareer().bank,
  current: 120_000,
  savings: 1_850_000,
  safebox: 40_000,
  opened: 1,
  lastWeek: 9_999,
  nextFeeWeek: 140,
  interestPaid: 4_120,
  deposits: [
    {
      id: 'fd1',
      amount: 501_200,
      principal: 500_000,
      rate: 0.0008,
      term: 12,
      termName: '12 weeks',
      openedWeek: 1,
      maturesWeek: 13,
      accrued: 1_200,
    },
  ],
  log: [
    {
      icon: 'fa-arrows-rotate',
      color: '#2563eb',
      title: 'Auto-save',
      sub: '10% of cash on hand',
      amount: 9_400,
      week: 9,
    },
    {
      icon: 'fa-right-left',
      color: '#7c3aed',
      title: 'Current to Cash',
      sub: 'Transfer',
      amount: -20_000,
      week: 8,
    },
  ],
};

export const looks: Looks = () => [
  { screen: 'bank' },
  { screen: 'bank', given: { bank } },
  { screen: 'bank', given: { bank }, taps: ['Locked'] },
  { screen: 'bank', given: { bank }, taps: ['Auto-save'] },
  { screen: 'bank', given: { bank }, taps: ['Fees'] },
  { screen: 'bank', given: { bank }, taps: ['Withdraw'] },
  { screen: 'bank', given: { bank }, taps: ['Lock a term'] },
  { screen: 'bank', given: { bank }, taps: ['Savings'] },
];
