/*
 * Lists the screens to be looked at, with the props they need. Some always apply; the rest depend
 * on the career, such as one detail for each joint album.
 */
import { type Looks, of, type Place } from '../../../testing/looks';
import { jointAlbumsOf } from './discography/discography';

/**
 * The spread parts add nothing if the career has no joint album to show.
 */
export const looks: Looks = ({ career, songOut }) => [
  { screen: 'catalog' },
  { screen: 'discography' },
  { screen: 'discography-chart' },
  { screen: 'openDiscographyBar', props: { tab: 'song' } },
  { screen: 'openTrackVault' },
  { screen: 'feature-history' },
  { screen: 'openFullList', props: { type: 'singles' } },
  { screen: 'openFullList', props: { type: 'projects' } },
  { screen: 'showReleasedScreen' },
  { screen: 'showUnreleasedScreen' },
  { screen: 'showReleasesScreen' },
  ...of(songOut, [
    { screen: 'openEditSongUI' },
    { screen: 'openRemixCreator' },
    { screen: 'confirmDeleteSong' },
  ]),
  ...jointAlbumsOf(career.songs).map(
    ({ title }): Place => ({ screen: 'openJointAlbumDetail', props: { title } }),
  ),
];
