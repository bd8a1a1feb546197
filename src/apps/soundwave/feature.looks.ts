/*
 * Lists the SoundWave screens to look at: the opening one, and with `songOut` also a banner, the
 * full list and two titles.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ songOut }) => [
  { screen: 'app Sound wave' },
  ...when(songOut, [
    { screen: 'app Sound wave', given: { scBanner: 'assets/concertstype/arena.png' } },
    { screen: 'app Sound wave', taps: ['See All'] },
    { screen: 'app Sound wave', taps: ['Glass Tide'] },
    { screen: 'app Sound wave', taps: ['Everything the Water Kept'] },
  ]),
];
