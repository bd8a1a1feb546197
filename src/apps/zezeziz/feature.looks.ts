/*
 * Lists the app's screens: the start page, the open menu and, only if both are found, the pages of
 * a released song and album.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career: { songs, projects }, songOut, albumOut }) => {
  const [song, album] = [songs.find(({ id }) => id === songOut), projects.find(({ id }) => id === albumOut)];
  return [
    { screen: 'app Zez Eziz' },
    { screen: 'app Zez Eziz', taps: ['Menu'] },
    ...when(song && album, [
      { screen: 'app Zez Eziz', taps: ['Tracks', `“${song?.title}”`] },
      { screen: 'app Zez Eziz', taps: ['Albums', album?.title ?? ''] },
    ]),
  ];
};
