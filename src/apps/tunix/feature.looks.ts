import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ songOut }) => [
  { screen: 'app Tunix' },
  { screen: 'app Tunix', taps: [{ exactly: 'New' }] },
  { screen: 'app Tunix', taps: [{ exactly: 'Charts' }] },
  { screen: 'app Tunix', taps: ['Charts', 'Top 100: Global'] },
  { screen: 'app Tunix', taps: ['Charts', 'Top 100: Nigeria'] },
  { screen: 'app Tunix', taps: ['Profile'] },
  { screen: 'app Tunix', taps: ['Rap Life'] },
  ...when(songOut, [{ screen: 'app Tunix', taps: ['Essentials'] }]),
];
