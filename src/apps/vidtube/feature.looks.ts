import type { Looks } from '../../../testing/looks';

export const looks: Looks = ({ career: { videos } }) => [
  { screen: 'app VidTube' },
  ...videos.slice(0, 1).map(({ title }) => ({ screen: 'app VidTube' as const, taps: [title] })),
];
