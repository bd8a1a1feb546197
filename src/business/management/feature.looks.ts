import { type Looks, when } from '../../../testing/looks';
import { DEAL } from '../../../testing/showcase/label';

export const looks: Looks = ({ songOut }) => [
  { screen: 'openManagement' },
  { screen: 'manager-contract', props: { id: 'indie' } },
  ...when(songOut, [{ screen: 'cvtManagerReviewLabelDeal', props: DEAL }]),
];
