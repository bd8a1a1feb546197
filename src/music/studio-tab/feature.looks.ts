/*
 * Lists four looks of the songs screen, reached by taps where needed.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'songs' },
  { screen: 'songs', taps: ['Catalog'] },
  { screen: 'songs', taps: ['Catalog', { search: 'o' }] },
  { screen: 'songs', taps: ['Studio actions'] },
];
