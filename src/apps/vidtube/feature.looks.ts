import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career: { videos }, songOut, songAhead }) => [
  { screen: 'app VidTube' },
  ...videos.slice(0, 1).map(({ title }) => ({ screen: 'app VidTube' as const, taps: [title] })),
  { screen: 'app VidTube', taps: ['Playlists'] },
  { screen: 'app VidTube', taps: ['Analytics'] },
  ...when(videos.length, [
    { screen: 'app VidTube', taps: ['Select videos'] },
    { screen: 'app VidTube', taps: ['Playlists', 'Everything the Water Kept'] },
    { screen: 'app VidTube', taps: ['Playlists', 'Playlist options'] },
    { screen: 'app VidTube', taps: ['Playlists', 'New playlist'] },
    { screen: 'app VidTube', taps: ['Analytics', 'Charts'] },
    { screen: 'app VidTube', taps: ['Analytics', 'Videos'] },
  ]),
  ...when(songOut, [
    { screen: 'openVidTubeForSong', props: { id: songOut } },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['Next'] },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['Next', 'Next'] },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['Glass Tide'] },
  ]),
  ...when(songAhead, [{ screen: 'openVidTubeTeaserForSong', props: { id: songAhead } }]),
];
