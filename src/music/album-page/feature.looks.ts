import { type Looks, of } from '../../../testing/looks';
import { waitingForMates } from '../../../testing/showcase/label';

export const looks: Looks = ({ career, albumOut, albumAhead }) => {
  const givenUp = career.projects.find(({ status }) => status === 'scrapped')?.id;
  const takenDown = career.projects.find(({ status }) => status === 'delisted')?.id;
  return [
    ...of(albumOut, [
      { screen: 'showProjectDetails' },
      { screen: 'openEditProjectUI' },
      { screen: 'confirmDeleteProject' },
    ]),
    ...of(albumAhead, [
      { screen: 'showProjectDetails' },
      { screen: 'showProjectDetails', given: waitingForMates(career, albumAhead) },
      { screen: 'addSongToProject' },
    ]),
    ...of(givenUp, [{ screen: 'showProjectDetails' }]),
    ...of(takenDown, [{ screen: 'showProjectDetails' }]),
  ];
};
