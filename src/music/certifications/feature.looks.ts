import { type Looks, when } from '../../../testing/looks';
import { onTheWall } from '../../../testing/showcase/plaques';

const WALL = onTheWall();

export const looks: Looks = ({ songOut }) => [
  { screen: 'openCertification' },
  { screen: 'openCertification', taps: ['Info & rules'] },
  ...when(songOut, [
    { screen: 'openCertification', given: WALL },
    { screen: 'openCertification', given: WALL, taps: ['Countries'] },
    { screen: 'openCertification', given: WALL, taps: ['Countries', 'South Africa'] },
    { screen: 'openCertification', given: WALL, taps: ['Newest certification'] },
    { screen: 'plaque', given: WALL, props: { id: 90_002, type: 'song' } },
    { screen: 'plaque', given: WALL, props: { id: 90_000, type: 'project', country: 'JP' } },
    { screen: 'showProjectDetails', given: WALL, props: { id: 90_000 } },
  ]),
];
