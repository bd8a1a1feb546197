/*
 * Builds the list of screens to look at in Soundify for one career. Each entry names a screen and
 * can add taps to make on it, props to open it with, or settings given beforehand. The search,
 * charts and analytics entries come for any career, while the rest depend on a delisted song, a
 * rival or the song in songOut.
 */
import { type Looks, of, when } from '../../../testing/looks';
import { someRival } from '../../../testing/showcase/rival';

export const looks: Looks = ({ career, songOut }) => {
  // Only the first delisted song is taken, and a career without one leaves this undefined.
  const gone = career.songs.find(({ status }) => status === 'delisted')?.id;
  const rival = someRival(career);
  // The verdict screen comes twice for the same song and playlist, once accepted with a boost of
  // 7,700 over 8 weeks and once refused with a reason. The const on accepted keeps true and false
  // apart as types, so each answer carries its own fields. The name change at the end is listed
  // only without songOut.
  return [
    { screen: 'app Soundify' },
    { screen: 'app Soundify', taps: ['Search'] },
    { screen: 'app Soundify', taps: ['Search', { search: 'a song of nobody' }] },
    { screen: 'app Soundify', taps: ['Search', 'New Music Friday'] },
    { screen: 'app Soundify', taps: ['Charts'] },
    { screen: 'app Soundify', taps: ['Charts', 'Top Songs'] },
    { screen: 'app Soundify', taps: ['Charts', 'Your stats'] },
    { screen: 'app Soundify', taps: ['Charts', 'Create', 'Build a playlist'] },
    { screen: 'app Soundify', taps: ['Edit profile', 'Analytics'] },
    ...of(gone, [{ screen: 'song that left Soundify' }]),
    ...when(rival, [{ screen: 'openSoundifyArtistProfile', props: { name: rival } }]),
    ...when(songOut, [
      { screen: 'app Soundify', taps: ['Glass Tide'] },
      { screen: 'app Soundify', taps: ['Pin a track'] },
      { screen: 'app Soundify', taps: ['Search', 'New Music Friday', 'Pitch'] },
      ...[
        { accepted: true as const, boost: 7_700, weeks: 8 },
        { accepted: false as const, reason: "It doesn't fit the vibe." },
      ].map((answer) => ({
        screen: 'editorsVerdict' as const,
        props: { songId: songOut, playlistId: 'pop', ...answer },
      })),
      { screen: 'app Soundify', taps: ['Low Season'] },
      { screen: 'app Soundify', taps: ['Ring Road'] },
      { screen: 'app Soundify', taps: ['see more of the bio'] },
      { screen: 'app Soundify', taps: ['Songs for the last bus home'] },
      { screen: 'app Soundify', taps: ['Songs for the last bus home', 'Playlist options', 'Add Songs'] },
      { screen: 'app Soundify', taps: ['Everything the Water Kept'] },
      { screen: 'app Soundify', taps: ['Edit profile', 'Analytics', 'Songs', 'Glass Tide'] },
      { screen: 'app Soundify', taps: ['Edit profile', 'Artist merch'] },
      { screen: 'app Soundify', taps: ['Edit profile', 'Analytics', 'Settings'] },
      { screen: 'app Soundify', given: { soundifyWhiteMode: true }, taps: ['Edit profile', 'Analytics'] },
    ]),
    ...when(!songOut, [{ screen: 'app Soundify', taps: ['Edit profile', 'Change name'] }]),
  ];
};
