/*
 * Describes the app's screens by the taps that lead to them, with the tapped ones depending on
 * `songOut`.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ songOut }) => [
  { screen: 'app Tixdal' },
  ...when(songOut, [
    { screen: 'app Tixdal', taps: ['Most Streamed'] },
    { screen: 'app Tixdal', taps: ['Glass Tide'] },
  ]),
];
