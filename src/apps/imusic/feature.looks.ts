/*
 * Lists the store's screens to show, each as a screen name with the labels to tap in order. Song
 * and album screens depend on `songOut` and `albumOut`, passed through `of` and `when`.
 */
import { type Looks, of, when } from '../../../testing/looks';

export const looks: Looks = ({ songOut, albumOut }) => [
  { screen: 'app iTunesStore' },
  { screen: 'app iTunesStore', taps: ['Charts'] },
  { screen: 'app iTunesStore', taps: ['Profile'] },
  ...of(songOut, [
    { screen: 'renderITunesSongPage' },
    { screen: 'renderITunesSongPage', taps: ['Reviews'] },
    { screen: 'renderITunesSongPage', taps: ['Related'] },
  ]),
  ...when(albumOut, [
    { screen: 'app iTunesStore', taps: ['Profile', 'Everything the Water Kept'] },
    { screen: 'app iTunesStore', taps: ['Profile', 'Everything the Water Kept', 'Reviews'] },
  ]),
];
