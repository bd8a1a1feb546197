/*
 * Lists the screens of Instapic to be looked at, as a start screen, the labels to tap from there
 * and the state to set beforehand. Taps run in the order of the array and name what the player
 * sees, so renaming a button in the app means changing it here too.
 */
import { type Looks, when } from '../../../testing/looks';
import { handleOf } from '../../common/accounts';
import { FAKE_ARTISTS } from '../../world/artists/pool';

/**
 * The first entries need nothing from the career. Those that depend on a released song or on
 * existing posts sit in `when` groups, because "Open post 3", for instance, has nothing to tap in
 * an empty profile.
 */
export const looks: Looks = ({ career: { instapicPosts }, songOut }) => [
  { screen: 'app Instapic' },
  { screen: 'app Instapic', taps: ['Profile'] },
  { screen: 'app Instapic', taps: ['Profile', 'Tagged'] },
  { screen: 'app Instapic', taps: ['Search'] },
  { screen: 'app Instapic', taps: ['Reels'] },
  { screen: 'app Instapic', taps: ['Profile', 'Followers'] },
  { screen: 'app Instapic', taps: ['Profile', 'Instapic settings'] },
  { screen: 'app Instapic', taps: ['Profile', 'Edit Profile'] },
  { screen: 'openInstapicCreation' },
  { screen: 'openInstapicCreation', props: { type: 'story' } },
  { screen: 'app Instapic', taps: [FAKE_ARTISTS[0]!.split(' ')[0]!] },
  ...when(songOut, [
    { screen: 'app Instapic', taps: ['Your story'] },
    {
      screen: 'app Instapic',
      given: { following: [handleOf(FAKE_ARTISTS[0]!)] },
      taps: ['Profile', 'Following'],
    },
    { screen: 'openInstapicCreation', taps: ['Tag people'] },
    { screen: 'openInstapicCreation', taps: ['Browse all'] },
    { screen: 'app Instapic', given: { instapicWhiteMode: true } },
    { screen: 'app Instapic', given: { instapicWhiteMode: true }, taps: ['Profile'] },
    { screen: 'openInstapicCreation', given: { instapicWhiteMode: true } },
    { screen: 'openInstapicCreation', given: { instapicWhiteMode: true }, taps: ['Tag people'] },
  ]),
  ...when(instapicPosts.length, [
    { screen: 'app Instapic', taps: ['Profile', 'Open post 3'] },
    { screen: 'app Instapic', taps: ['Profile', 'Open post 3', 'Post options'] },
    { screen: 'app Instapic', taps: ['Profile', 'Open post 3', 'Post options', 'Insights'] },
  ]),
];
