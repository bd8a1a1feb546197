/*
 * Lists the states in which the award screens are looked at: which screen opens, with what given
 * career and props, and which controls are then tapped. The taps are texts from the menu, so a
 * section renamed there has to be renamed here.
 */
import { type Looks, when } from '../../../testing/looks';
import { onTheWall } from '../../../testing/showcase/plaques';

/**
 * One wall serves all entries that need awards. It has to hold the works 90_000 and 90_002, or the
 * plaque page draws nothing.
 */
const WALL = onTheWall();

export const looks: Looks = ({ songOut }) => [
  { screen: 'openCertification' },
  { screen: 'openCertification', taps: ['Open certification menu', 'Info & rules'] },
  ...when(songOut, [
    { screen: 'openCertification', given: WALL },
    { screen: 'openCertification', given: WALL, taps: ['Open certification menu'] },
    { screen: 'openCertification', given: WALL, taps: ['Open certification menu', 'Countries'] },
    {
      screen: 'openCertification',
      given: WALL,
      taps: ['Open certification menu', 'Countries', 'South Africa'],
    },
    { screen: 'openCertification', given: WALL, taps: ['Open certification menu', 'Sort awards'] },
    { screen: 'plaque', given: WALL, props: { id: 90_002, type: 'song' } },
    { screen: 'plaque', given: WALL, props: { id: 90_000, type: 'project', country: 'JP' } },
    { screen: 'showProjectDetails', given: WALL, props: { id: 90_000 } },
  ]),
];
