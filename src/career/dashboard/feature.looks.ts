/*
 * Lists the dashboard as given and, if `songAhead` is set, with only that song.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career, songAhead }) => [
  { screen: 'dashboard' },
  // After the first recording.
  ...when(songAhead, [
    { screen: 'dashboard', given: { songs: career.songs.filter(({ id }) => id === songAhead) } },
  ]),
];
