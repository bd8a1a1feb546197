/*
 * Lists the management screens to look at. What is tapped depends on whether somebody is hired,
 * and the deal review needs `songOut`.
 */
import { type Looks, when } from '../../../testing/looks';
import { DEAL } from '../../../testing/showcase/label';

export const looks: Looks = ({ career, songOut }) => [
  { screen: 'openManagement' },
  { screen: 'openManagement', taps: [career.management.managerId ? 'Decisions' : 'Tier 2'] },
  { screen: 'manager-contract', props: { id: 'indie' } },
  ...when(songOut, [{ screen: 'cvtManagerReviewLabelDeal', props: DEAL }]),
];
