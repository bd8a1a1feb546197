import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut, songAhead, albumOut }) => {
  const justOut = {
    status: 'released',
    releasedWeek: career.week,
    pendingDebut: true,
    debutStreams: 189_700,
  } as const;
  const songs = career.songs.map((song) => (song.id === songAhead ? { ...song, ...justOut } : song));
  const heardAbroad = career.songs.map((song) => ({
    ...song,
    regionalStreams: {
      US: 0.4 * song.streams,
      BR: 0.3 * song.streams,
      DE: 0.2 * song.streams,
      NZ: 0.1 * song.streams,
    },
  }));
  const takenDown = career.songs.find(({ status }) => status === 'delisted')?.id;
  const scrapped = career.songs.find(({ status }) => status === 'scrapped')?.id;
  return [
    { screen: 'analysis-hub' },
    ...of(songOut, [
      { screen: 'showSongDetails' },
      { screen: 'openSongDeepDive' },
      { screen: 'openSongPlatformBreakdown' },
      { screen: 'openSingleSnapshot' },
      { screen: 'openAnalysisDetail', props: { kind: 'song' }, given: { songs: heardAbroad } },
    ]),
    ...of(songAhead, [{ screen: 'showSongDetails' }, { screen: 'showSongDetails', given: { songs } }]),
    ...of(takenDown, [{ screen: 'showSongDetails' }]),
    ...of(scrapped, [{ screen: 'showSongDetails' }]),
    ...of(albumOut, [
      { screen: 'openAlbumPerformance' },
      { screen: 'openAlbumSnapshot' },
      { screen: 'openAlbumSnapshot', taps: ['Design'] },
    ]),
  ];
};
