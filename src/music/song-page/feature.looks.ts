/*
 * Lists the states in which the song page is to be looked at: released, upcoming, just released
 * with its debut pending, and taken down.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut, songAhead }) => {
  const justOut = {
    status: 'released',
    releasedWeek: career.week,
    pendingDebut: true,
    debutStreams: 189_700,
  } as const;
  // The changed song is a copy, so the career's own entry stays as it was.
  const songs = career.songs.map((song) => (song.id === songAhead ? { ...song, ...justOut } : song));
  const takenDown = career.songs.find(({ status }) => status === 'delisted')?.id;
  return [
    ...of(songOut, [{ screen: 'showSongDetails' }]),
    ...of(songAhead, [{ screen: 'showSongDetails' }, { screen: 'showSongDetails', given: { songs } }]),
    ...of(takenDown, [{ screen: 'showSongDetails' }]),
  ];
};
