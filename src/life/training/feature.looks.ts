/*
 * Lists the screens to show, one with limited energy and cash.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'skills' },
  { screen: 'openActions' },
  { screen: 'skills', given: { settings: { mogulInfiniteEnergy: false }, energy: 35, cash: 4_000 } },
];
