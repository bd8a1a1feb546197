/*
 * Lists the views of Tunix to look at, each reached by opening a screen and tapping labels in
 * order. "New" is matched exactly because other labels, such as "New Music Mix", contain it. The
 * last groups are tied to `songOut`.
 */
import { type Looks, of, when } from '../../../testing/looks';

export const looks: Looks = ({ songOut }) => [
  { screen: 'app Tunix' },
  { screen: 'app Tunix', taps: [{ exactly: 'New' }] },
  { screen: 'app Tunix', taps: [{ exactly: 'Charts' }] },
  { screen: 'app Tunix', taps: ['Charts', 'Top 100: Global'] },
  { screen: 'app Tunix', taps: ['Charts', 'Top 100: Nigeria'] },
  { screen: 'app Tunix', taps: ['Profile'] },
  { screen: 'app Tunix', taps: ['Rap Life'] },
  { screen: 'app Tunix', given: { tunixUI: 'ios27' }, taps: ['Profile'] },
  { screen: 'app Tunix', taps: ['Profile', 'Name Style'] },
  ...of(songOut, [{ screen: 'renderTunixSong' }]),
  ...when(songOut, [
    { screen: 'app Tunix', taps: ['Essentials'] },
    { screen: 'app Tunix', taps: ['Profile', 'Choose featured'] },
    { screen: 'app Tunix', taps: ['Profile', 'Edit'] },
  ]),
];
