/**
 * Holds the table of editorial playlists with the two thresholds for getting on them, one for the
 * quality of the song and one for the buzz of its artist. A small helper turns each row of plain
 * values into an object, and the finished list is read-only.
 */
export interface SoundifyPlaylist {
  /**
   * The same word as a key of `PLAYLIST_COVERS` in `pictures.ts`, so rename both together.
   */
  id: string;
  name: string;
  /** A description for listeners. */
  desc: string;
  /** The quality that a song needs, from 0 to 100. */
  difficulty: number;
  /** The buzz that an artist needs. */
  buzzReq: number;
}

/**
 * The last two arguments are both numbers, so swapping them still compiles: `hits` needs quality
 * 90 and buzz 500, `rising` only 40 and 0.
 */
const playlist = (
  id: string,
  name: string,
  desc: string,
  difficulty: number,
  buzzReq: number,
): SoundifyPlaylist => ({ id, name, desc, difficulty, buzzReq });

/** Playlists by Soundify's editors. */
export const SOUNDIFY_PLAYLISTS: readonly SoundifyPlaylist[] = [
  playlist('hits', 'Soundify Hits', 'The biggest hits in the world.', 90, 500),
  playlist('rap', 'Golden Bars', 'New hip-hop joints.', 80, 200),
  playlist('pop', 'Pop Forward', 'The future of pop.', 70, 100),
  playlist('rock', 'Rock Monuments', 'Legends only.', 70, 100),
  playlist('indie', 'Indie Vibes', 'Bedroom pop & chill.', 50, 0),
  playlist('viral', 'Viral 50', 'Trending on social.', 60, 50),
  playlist('radar', 'Fresh on the Radar', 'Fresh releases from artists you follow.', 55, 0),
  playlist('friday', 'New Music Friday', "This week's standout new music.", 75, 100),
  playlist('discover', 'Discovery Lane', 'A mix based on your listening.', 50, 0),
  playlist('afro', 'Afrobeats Heat', 'The hottest Afrobeats releases.', 65, 75),
  playlist('late', 'Late Night Mix', 'Smooth tracks for after dark.', 45, 0),
  playlist('afrostation', 'Afro Station', 'Afrobeats and Amapiano, across borders.', 60, 50),
  playlist('street', 'Street Energy', 'Rap and street anthems with real momentum.', 60, 50),
  playlist('soul', 'Soul Sessions', 'R&B, soul and late-night voices.', 50, 0),
  playlist('rising', 'Next Up', 'Discover the next wave of new releases.', 40, 0),
  playlist('rewind', 'Rewind Hits', 'Established favourites worth revisiting.', 70, 100),
];
