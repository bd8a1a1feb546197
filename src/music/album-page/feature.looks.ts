/*
 * Lists the album screens to be pictured, grouped by the state of the album: released, still
 * ahead, scrapped and delisted. The deluxe variant is used in two groups, so the same pair of
 * albums is seen once from the parent's page and once from the edition's.
 */
import { type Looks, of } from '../../../testing/looks';
import { waitingForMates } from '../../../testing/showcase/label';
import type { Career } from '../../core/record/career';

/** The second album is out, too, as the deluxe edition of the first one. */
const withDeluxe = ({ projects, songs }: Career, parentId?: number, deluxe?: number): Partial<Career> => ({
  projects: projects.map((album) =>
    album.id === deluxe ? { ...album, status: 'released', parentId, isDeluxe: true } : album,
  ),
  songs: songs.map((song) =>
    song.project === deluxe ? { ...song, status: 'released', streams: 9_400_000, earnings: 37_600 } : song,
  ),
});

export const looks: Looks = ({ career, albumOut, albumAhead }) => {
  // This lookup and the next take the first album with that status, and give undefined if the
  // career has none.
  const givenUp = career.projects.find(({ status }) => status === 'scrapped')?.id;
  const takenDown = career.projects.find(({ status }) => status === 'delisted')?.id;
  return [
    ...of(albumOut, [
      { screen: 'showProjectDetails' },
      { screen: 'showProjectDetails', given: withDeluxe(career, albumOut, albumAhead) },
      { screen: 'openEditProjectUI' },
      { screen: 'confirmDeleteProject' },
    ]),
    ...of(albumAhead, [
      { screen: 'showProjectDetails' },
      { screen: 'showProjectDetails', given: waitingForMates(career, albumAhead) },
      { screen: 'showProjectDetails', given: withDeluxe(career, albumOut, albumAhead) },
      { screen: 'addSongToProject' },
    ]),
    ...of(givenUp, [{ screen: 'showProjectDetails' }]),
    ...of(takenDown, [{ screen: 'showProjectDetails' }]),
  ];
};
