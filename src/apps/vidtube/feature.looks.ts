import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career: { videos }, songOut, songAhead }) => [
  { screen: 'app VidTube' },
  ...videos.slice(0, 1).map(({ title }) => ({ screen: 'app VidTube' as const, taps: [title] })),
  ...when(songOut, [
    { screen: 'openVidTubeForSong', props: { id: songOut } },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['Next'] },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['Next', 'Next'] },
    { screen: 'openVidTubeForSong', props: { id: songOut }, taps: ['Glass Tide'] },
  ]),
  ...when(songAhead, [{ screen: 'openVidTubeTeaserForSong', props: { id: songAhead } }]),
];
