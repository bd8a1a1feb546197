/*
 * Lists the screens of the app to look at, each reached by tapping the given words in order, so
 * they have to match the labels in the app.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'app Forbs' },
  { screen: 'app Forbs', taps: ['Nicco Ravello'] },
  { screen: 'app Forbs', taps: ['News'] },
  { screen: 'app Forbs', taps: ['Profile'] },
  { screen: 'app Forbs', taps: ['Profile', 'Edit Quote'] },
];
