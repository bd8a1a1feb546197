/**
 * Holds the fixed table of Pulse's playlists and finds one by its id. The pitch code takes the
 * demands on score and buzz from it, the playlist page the name, text, picture and colours. Songs
 * keep the ids of the lists they are on in `pulsePlaylists`, so changing an id here would cut them
 * off from their list.
 */
export interface PulsePlaylist {
  id: string;
  name: string;
  desc: string;
  /** The two colours of its gradient. */
  color: readonly [string, string];
  img: string;
  /** The score from 0 to 100 that a song needs to be accepted. */
  difficulty: number;
  /** The buzz that an artist needs before they can offer a song. */
  buzzReq: number;
}

/**
 * `hits` becomes `assets/playlistspulse/hits.jpg`, a path without a leading slash, so it is
 * resolved against the page's base address.
 */
const picture = (name: string): string => `assets/playlistspulse/${name}.jpg`;

/**
 * Each id may occur only once, since the search below stops at the first match.
 */
export const PULSE_PLAYLISTS: readonly PulsePlaylist[] = [
  {
    id: 'p_hits',
    name: 'Pulse Hits',
    desc: 'The biggest tracks on Pulse.',
    color: ['#ff0050', '#00f2ea'],
    img: picture('hits'),
    difficulty: 85,
    buzzReq: 800,
  },
  {
    id: 'p_rap',
    name: 'Pulse Radar',
    desc: 'Bars and beats.',
    color: ['#111827', '#000000'],
    img: picture('rap'),
    difficulty: 75,
    buzzReq: 300,
  },
  {
    id: 'p_pop',
    name: 'Pop Perfection',
    desc: 'Pure pop bliss.',
    color: ['#db2777', '#581c87'],
    img: picture('grey'),
    difficulty: 70,
    buzzReq: 200,
  },
  {
    id: 'p_indie',
    name: 'Indie Vibe',
    desc: 'Underground gems.',
    color: ['#2563eb', '#155e75'],
    img: picture('indie'),
    difficulty: 50,
    buzzReq: 0,
  },
  {
    id: 'p_rnb',
    name: 'R&B ',
    desc: 'Smooth vocals.',
    color: ['#312e81', '#000000'],
    img: picture('rock'),
    difficulty: 65,
    buzzReq: 100,
  },
  {
    id: 'p_viral',
    name: 'Trending',
    desc: 'Trending everywhere.',
    color: ['#00f2ea', '#1e3a8a'],
    img: picture('viral'),
    difficulty: 55,
    buzzReq: 50,
  },
];

/**
 * Undefined for an unknown id, so callers have to check before they use the result.
 */
export const pulsePlaylistWith = (id: string): PulsePlaylist | undefined =>
  PULSE_PLAYLISTS.find((playlist) => playlist.id === id);
