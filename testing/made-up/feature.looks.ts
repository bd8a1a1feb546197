/*
 * Names the places where tarot can be seen; the one with a drawn card needs a released song.
 */
import { type Looks, when } from '../looks';

export const looks: Looks = ({ career, songOut }) => [
  { screen: 'app Tarot' },
  { screen: 'app Tarot', taps: ['Past'] },
  { screen: 'tarot-hall' },
  ...when(songOut, [
    {
      screen: 'app Tarot',
      given: { tarotCards: [{ name: 'The Sun', question: '', week: career.week, songId: 1, weeksLeft: 2 }] },
      taps: ['Past', 'The Sun'],
    },
  ]),
];
