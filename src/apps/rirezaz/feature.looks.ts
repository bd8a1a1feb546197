/*
 * Lists the app's screens with the taps that lead there; the rival's page is added only if one is
 * found.
 */
import { type Looks, when } from '../../../testing/looks';
import { someRival } from '../../../testing/showcase/rival';

export const looks: Looks = ({ career }) => {
  const rival = someRival(career);
  return [
    { screen: 'app Rirezaz' },
    { screen: 'app Rirezaz', taps: ['CHARTS'] },
    { screen: 'app Rirezaz', taps: ['CHARTS', 'Careers'] },
    ...when(rival, [{ screen: 'app Rirezaz', taps: [String(rival)] }]),
  ];
};
