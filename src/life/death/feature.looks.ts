/*
 * Lists the screens about ended lives; a past life appears untouched and after a tap on either
 * tab.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'past-lives' },
  { screen: 'past lives' },
  { screen: 'a past life' },
  { screen: 'a past life', taps: ['Stats'] },
  { screen: 'a past life', taps: ['Legacy'] },
  { screen: 'end of a life' },
  { screen: 'what the world says of a death' },
  { screen: 'summary of a life' },
];
