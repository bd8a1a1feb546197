/*
 * Names the screens to look at: the app as it opens and, with a song out, two more taps.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career: { songs }, songOut }) => [
  { screen: 'app RateCritic' },
  ...when(songOut, [
    { screen: 'app RateCritic', taps: [songs.find(({ id }) => id === songOut)?.title ?? ''] },
    { screen: 'app RateCritic', taps: ['Toggle compact list'] },
  ]),
];
