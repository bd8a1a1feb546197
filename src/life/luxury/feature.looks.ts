/*
 * Lists the shop on each of its tabs and the sell sheet for the career's first asset. The first
 * look needs no tap, because opening the shop selects the garage.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career }) => [
  { screen: 'openLifestyleShop' },
  { screen: 'openLifestyleShop', taps: ['Aviation'] },
  { screen: 'openLifestyleShop', taps: ['Estates'] },
  { screen: 'openLifestyleShop', taps: ['Portfolio (luxury)'] },
  ...of(career.assets[0]?.id, [{ screen: 'sellLuxuryAsset' }]),
];
