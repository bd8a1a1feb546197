/*
 * Lists the looks of this screen; 7e8 followers exceed the 669,000,000 record, showing it broken.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ songOut }) => [
  { screen: 'openAchievements' },
  { screen: 'openAchievements', taps: ['World records'] },
  ...when(songOut, [
    { screen: 'openAchievements', given: { instapicFollowers: 7e8 }, taps: ['World records'] },
  ]),
];
