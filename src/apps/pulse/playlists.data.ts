export interface PulsePlaylist {
  id: string;
  name: string;
  desc: string;
  /** The two colours of its gradient. */
  color: string;
  img: string;
  /** The score from 0 to 100 that a song needs to be accepted. */
  difficulty: number;
  /** The buzz that an artist needs before they can offer a song. */
  buzzReq: number;
}

const playlist = (
  id: string,
  name: string,
  desc: string,
  color: string,
  picture: string,
  difficulty: number,
  buzzReq: number,
): PulsePlaylist => ({
  id,
  name,
  desc,
  color,
  img: `assets/playlistspulse/${picture}.jpg`,
  difficulty,
  buzzReq,
});

export const PULSE_PLAYLISTS: readonly PulsePlaylist[] = [
  playlist(
    'p_hits',
    'Pulse Hits',
    'The biggest tracks on Pulse.',
    'from-[#ff0050] to-[#00f2ea]',
    'hits',
    85,
    800,
  ),
  playlist('p_rap', 'Pulse Radar', 'Bars and beats.', 'from-gray-900 to-black', 'rap', 75, 300),
  playlist('p_pop', 'Pop Perfection', 'Pure pop bliss.', 'from-pink-600 to-purple-900', 'grey', 70, 200),
  playlist('p_indie', 'Indie Vibe', 'Underground gems.', 'from-blue-600 to-cyan-800', 'indie', 50, 0),
  playlist('p_rnb', 'R&B ', 'Smooth vocals.', 'from-indigo-900 to-black', 'rock', 65, 100),
  playlist('p_viral', 'Trending', 'Trending everywhere.', 'from-[#00f2ea] to-blue-900', 'viral', 55, 50),
];
