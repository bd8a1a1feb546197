/*
 * Lists the concert screens to look at in tests: the hub in any case, and those reached by taps
 * only when a song is out.
 */
import { type Looks, when } from '../../../testing/looks';

const TO_STAGE = ['Local Dive Bar', 'Glass Tide', 'Start Show'];

export const looks: Looks = ({ songOut }) => [
  { screen: 'openConcertHub' },
  ...when(songOut, [
    { screen: 'openConcertHub', taps: ['Local Dive Bar', 'Glass Tide'] },
    { screen: 'openConcertHub', taps: [...TO_STAGE, 'Hype Crowd', 'High Five Fans'] },
    { screen: 'openConcertHub', given: { lastConcertWeek: null }, taps: [...TO_STAGE, 'End Show'] },
  ]),
];
