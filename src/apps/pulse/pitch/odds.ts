import { count, within } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { PULSE_PLAYLISTS, type PulsePlaylist } from '../playlists.data';

/** Luck changes the score of a song by something between these two. */
const LUCK = { worst: -10, best: 15 };
const WRONG_GENRE = 25;

const buzzPoints = (): number => Math.min(25, count(state.buzz) / 20);

export const fitsPlaylist = ({ wants }: PulsePlaylist, { genre }: Pick<Song, 'genre'>): boolean =>
  !wants || wants.genres.test(genre || state.genre);

/** The chance that the curators take the song today, from 0 to 1. */
export const chanceOn = (playlist: PulsePlaylist, song: Song): number =>
  count(state.buzz) < playlist.buzzReq ? 0 : chanceBySound(playlist, song);

/** The same if they didn't care how well known the artist is. */
function chanceBySound(playlist: PulsePlaylist, song: Song): number {
  const score = song.quality + buzzPoints() - (fitsPlaylist(playlist, song) ? 0 : WRONG_GENRE);
  return within(0, (score + LUCK.best - playlist.difficulty) / (LUCK.best - LUCK.worst), 1);
}

export const isOnList = ({ id }: PulsePlaylist, { pulsePlaylists }: Song): boolean =>
  pulsePlaylists.includes(id);

/** With this chance, a pitch is worth the week. */
export const GOOD_CHANCE = 0.6;

/** The playlist with the best chance. Of several, the hardest: easier ones can still take the song next week. */
export const bestPlaylistFor = (song: Song): PulsePlaylist | undefined =>
  PULSE_PLAYLISTS.filter((playlist) => !isOnList(playlist, song)).sort(
    (one, other) => chanceOn(other, song) - chanceOn(one, song) || other.difficulty - one.difficulty,
  )[0];

export interface Objection {
  /** What the curators say. Missing if the fact says it all. */
  said?: string;
  /** The truth behind it, with figures. */
  fact: string;
}

/** Everything that speaks against the song. Empty if only luck does. */
export function objectionsTo(playlist: PulsePlaylist, song: Song): Objection[] {
  const { buzzReq, difficulty, wants } = playlist;
  const buzz = Math.floor(count(state.buzz));
  const objections: Objection[] = [];
  const isUnknown = buzz < buzzReq;
  if (isUnknown) objections.push({ fact: sentence`You have ${buzz} buzz, they want ${buzzReq}.` });
  // Curators who would have liked the song only mention the buzz.
  if (chanceBySound(playlist, song) >= (isUnknown ? GOOD_CHANCE : 1)) return objections;

  if (wants && !fitsPlaylist(playlist, song)) {
    objections.push({
      said: "It doesn't fit our current editorial vibe.",
      fact: sentence`They play ${wants.name} here.`,
    });
  }
  const wanted = Math.ceil(difficulty - buzzPoints());
  if (song.quality < wanted) {
    objections.push({
      said: "Production quality isn't high enough for this list.",
      fact: sentence`Its quality is ${song.quality}, they want ${wanted}.`,
    });
  }
  return objections;
}
