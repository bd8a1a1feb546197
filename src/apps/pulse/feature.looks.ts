/*
 * Lists the states of Pulse to be looked at, as screens with the taps, career changes and props
 * that lead there. Those that need a released song are added only if songOut names one.
 */
import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut }) => {
  const { songs, week } = career;
  const placed = { releasedWeek: week, pulsePlaylists: ['p_viral', 'p_pop'] };
  // Builds new song objects instead of changing the career, because the looks without given use it
  // as it is.
  const given = { songs: songs.map((song) => (song.id === songOut ? { ...song, ...placed } : song)) };
  return [
    { screen: 'app Pulse' },
    { screen: 'app Pulse', taps: ['Profile'] },
    { screen: 'app Pulse', taps: ['Trending everywhere'] },
    { screen: 'app Pulse', taps: ['GLOBAL #1'] },
    ...when(songOut, [
      { screen: 'app Pulse', taps: ['YOUR ERA'] },
      { screen: 'app Pulse', given },
      { screen: 'app Pulse', given, taps: ['Trending everywhere'] },
      { screen: 'app Pulse', given, taps: ['Profile', 'Glass Tide'] },
      { screen: 'openPulsePitchModal', given, props: { playlistId: 'p_hits' } },
      { screen: 'pulseVerdict', props: { songId: songOut, playlistId: 'p_hits', accepted: true } },
      {
        screen: 'pulseVerdict',
        props: {
          songId: songOut,
          playlistId: 'p_hits',
          accepted: false,
          reason: "It doesn't fit our current editorial vibe.",
        },
      },
    ]),
  ];
};
