/*
 * Lists the release screens to look at, each group tied to a song or album of the sample career.
 * The sample news has both presales and beatsBuzz above 0, so the success card shows both of its
 * optional rows.
 */
import { type Looks, of } from '../../../testing/looks';

export const looks: Looks = ({ career, songAhead, songOut, albumOut, albumAhead }) => {
  // Tracks of a project are left out, so this is a single with its own date.
  const songWithDate = career.songs.find(({ status, project }) => status === 'scheduled' && !project)?.id;
  // Goes by presaveEnabled alone and doesn't look at the status.
  const albumWithDate = career.projects.find(({ presaveEnabled }) => presaveEnabled)?.id;
  return [
    ...of(songAhead, [{ screen: 'openReleaseStrategy' }, { screen: 'promptReleaseDate' }]),
    ...of(songOut, [{ screen: 'firstSingleOut' }]),
    ...of(songWithDate, [{ screen: 'showSongDetails' }, { screen: 'cancelScheduledSongRelease' }]),
    ...of(albumOut, [
      { screen: 'releaseSuccessful', props: { buzzGain: 120, presales: 12_400, beats: 4, beatsBuzz: 80 } },
    ]),
    ...of(albumAhead, [
      { screen: 'openAlbumReleaseSetup' },
      { screen: 'openAlbumReleaseSetup', taps: ['Schedule album drop'] },
    ]),
    ...of(albumWithDate, [{ screen: 'showProjectDetails' }, { screen: 'openAlbumReleaseSetup' }]),
  ];
};
