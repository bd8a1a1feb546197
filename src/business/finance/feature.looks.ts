/*
 * Lists the finance screens to show, one with a tap.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'finance' },
  { screen: 'openLifeStats' },
  { screen: 'openLifeStats', taps: ['Net'] },
  { screen: 'openLoanModal', props: { kind: 'borrow' } },
];
