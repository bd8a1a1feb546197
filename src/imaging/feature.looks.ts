import { type Looks, when } from '../../testing/looks';

export const looks: Looks = ({ songOut }) => [
  { screen: 'coverArtMenu', props: { title: 'Glass Tide', use() {} } },
  ...when(!songOut, [{ screen: 'photo to cut' }]),
];
