/*
 * Lists the analytics screens to be shown in a prepared career, grouped by the song or the album
 * they are opened for.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut, albumOut }) => {
  // Works on copies, so the career keeps its own songs. A song with 1000 streams gets 400, 300,
  // 200 and 100.
  const heardAbroad = career.songs.map((song) => ({
    ...song,
    regionalStreams: {
      US: 0.4 * song.streams,
      BR: 0.3 * song.streams,
      DE: 0.2 * song.streams,
      NZ: 0.1 * song.streams,
    },
  }));
  return [
    { screen: 'analysis-hub' },
    ...of(songOut, [
      { screen: 'openSongDeepDive' },
      { screen: 'openSongPlatformBreakdown' },
      { screen: 'openSingleSnapshot' },
      { screen: 'openAnalysisDetail', props: { kind: 'song' }, given: { songs: heardAbroad } },
    ]),
    ...of(albumOut, [
      { screen: 'openAlbumPerformance' },
      { screen: 'openAlbumPerformance', taps: ['Customize'] },
      { screen: 'openAlbumSnapshot' },
      { screen: 'openAlbumSnapshot', taps: ['Design'] },
    ]),
  ];
};
