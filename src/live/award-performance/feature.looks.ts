/*
 * Lists the states in which the performance screens are looked at: the offer untouched, after one
 * tap and after two, and the result opened directly with a score of 64, which lands in the middle
 * tier.
 */
import { type Looks, when } from '../../../testing/looks';
import { BEFORE_THEIR_SONG } from '../../../testing/showcase/award-night';

export const looks: Looks = ({ songOut }) =>
  when(songOut, [
    { screen: 'performanceOffer', given: BEFORE_THEIR_SONG, props: { showId: 'grammy' } },
    {
      screen: 'performanceOffer',
      given: BEFORE_THEIR_SONG,
      props: { showId: 'grammy' },
      taps: ['Accept performance'],
    },
    {
      screen: 'performanceOffer',
      given: BEFORE_THEIR_SONG,
      props: { showId: 'grammy' },
      taps: ['Accept performance', 'Continue to Ceremony'],
    },
    { screen: 'performanceResult', given: BEFORE_THEIR_SONG, props: { showId: 'grammy', score: 64 } },
  ]);
