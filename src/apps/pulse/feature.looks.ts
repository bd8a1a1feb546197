import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career, songOut }) => {
  const { songs, week } = career;
  const placed = { releasedWeek: week, pulsePlaylists: ['p_viral', 'p_pop'] };
  const given = { songs: songs.map((song) => (song.id === songOut ? { ...song, ...placed } : song)) };
  return [
    { screen: 'app Pulse' },
    { screen: 'app Pulse', taps: ['Profile'] },
    { screen: 'app Pulse', taps: ['Trending everywhere'] },
    { screen: 'app Pulse', taps: ['GLOBAL #1'] },
    { screen: 'openPulsePitchModal' },
    ...when(songOut, [
      { screen: 'app Pulse', taps: ['YOUR ERA'] },
      { screen: 'app Pulse', given },
      { screen: 'app Pulse', given, taps: ['Trending everywhere'] },
      { screen: 'app Pulse', given, taps: ['Profile', 'Glass Tide'] },
      { screen: 'openPulsePitchModal', given, props: { songId: songOut }, taps: ['Other playlists'] },
      ...[
        { accepted: true as const, gain: { fans: 2_400, listeners: 58_000 } },
        { accepted: false as const, objections: [{ fact: 'You have 60 buzz, they want 800.' }] },
      ].map((answer) => ({
        screen: 'pulseVerdict' as const,
        props: { songId: songOut, playlistId: 'p_hits', ...answer },
      })),
    ]),
  ];
};
