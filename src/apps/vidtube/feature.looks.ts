/*
 * Lists the screens of the video app to look at for a given career, each with the labels to tap to
 * get there. Entries that need a video, a playlist or a song appear only if the career has one.
 */
import { song } from '../../../testing/careers';
import { type Looks, of, when } from '../../../testing/looks';

/** A video needs a thumbnail before it can be reviewed. */
const THUMBNAIL = ['Thumbnail', 'Use Game Asset', 'Random cover'];

/**
 * The optional id lets an empty channel pass without an error. Projects get a look at their
 * playlist only when a video belongs to them, and the playlist is found by the project's title.
 * The song entries exclude each other: without a released song, the creator opens on a career
 * given one for the occasion.
 */
export const looks: Looks = ({ career: { videos, projects }, songOut, songAhead }) => [
  { screen: 'app VidTube' },
  { screen: 'app VidTube', taps: ['Playlists'] },
  { screen: 'app VidTube', taps: ['Analytics'] },
  ...of(videos[0]?.id, [{ screen: 'openVideoDetail' }]),
  ...projects
    .filter(({ id }) => videos.some(({ projectId }) => projectId === id))
    .map(({ title }) => ({ screen: 'app VidTube' as const, taps: ['Playlists', title] })),
  ...when(videos.length, [
    { screen: 'app VidTube', given: { ytVerified: true }, taps: ['Select videos'] },
    { screen: 'app VidTube', taps: ['Playlists', 'Playlist options'] },
    { screen: 'app VidTube', taps: ['Playlists', 'New playlist'] },
    { screen: 'app VidTube', taps: ['Analytics', 'Charts'] },
    { screen: 'app VidTube', taps: ['Analytics', 'Videos'] },
  ]),
  ...when(songOut, [
    { screen: 'openVidTubeForSong', props: { id: songOut } },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['NEXT'] },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['NEXT', ...THUMBNAIL, 'NEXT'] },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['Glass Tide'] },
  ]),
  ...when(!songOut, [
    { screen: 'openFullVideoCreator', given: { songs: [song({ title: 'First Bus Home', streams: 2_104 })] } },
  ]),
  ...when(songAhead, [{ screen: 'openVidTubeTeaserForSong', props: { id: songAhead } }]),
];
