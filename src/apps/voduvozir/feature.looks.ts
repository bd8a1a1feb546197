/*
 * Lists the app's screens, with a work taken from a player's review.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career: { fanReviews } }) => [
  { screen: 'app VodUvozir' },
  ...of(fanReviews.find(({ isPlayer }) => isPlayer)?.songId, [{ screen: 'readFanReviews' }]),
];
