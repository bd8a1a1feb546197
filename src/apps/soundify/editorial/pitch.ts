import { type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isReleased, isScheduled } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { owe } from '../../../core/this-career';
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { songWith } from '../../../music/catalog/find';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { heardWeekly, placeOn } from '../../../sim/model/playlist-placements';
import { soundifyReleaseAge } from '../tracks';

export const PITCH = {
  energy: 15,
  tooTired: ['Tired', 'Need 15 Energy to pitch.'],
} satisfies Price;
const ANSWER_MS = 2_000;
const LUCK = 5;
const GAIN = { fans: 500, buzz: 10 };

/** Songs must be out for fewer weeks than this. */
const TOO_OLD: Partial<Record<string, number>> = { friday: 2, radar: 5 };

/** The editors listen to new songs, and to those with a release date. */
export const pitchableSongs = ({ id }: SoundifyPlaylist): Song[] =>
  state.songs.filter((song) => {
    const isNew = isReleased(song) && soundifyReleaseAge(song) < (TOO_OLD[id] ?? 4);
    return (isNew || isScheduled(song)) && !song.playlists.includes(id);
  });

export type EditorsVerdict = { songId: Song['id']; playlistId: string } & (
  | { accepted: true; boost: number; weeks: number }
  | { accepted: false; reason: string }
);

/** Offers a song to the editors. They answer a moment later, unless the song or the career is gone by then. */
export function submitPitch(playlist: SoundifyPlaylist, songId: number): void {
  pay(PITCH);
  updateUI();
  showToast('Pitch Sent', 'Curators are reviewing...', 'info');
  owe(ANSWER_MS, () => {
    const song = songWith(songId);
    if (song) tellForSure('editorsVerdict', judgePitch(playlist, song));
  });
}

export function judgePitch(playlist: SoundifyPlaylist, song: Song): EditorsVerdict {
  const about = { songId: song.id, playlistId: playlist.id };
  if (pitchScore(playlist, song) + uniform(-LUCK, LUCK) < playlist.difficulty) {
    return { ...about, accepted: false, reason: reasonAgainst(playlist, song) };
  }
  const { boostWeekly, boostWeeksTotal } = placeOn(playlist, song);
  state.fans += GAIN.fans;
  state.buzz += GAIN.buzz;
  updateUI();
  return { ...about, accepted: true, boost: boostWeekly, weeks: boostWeeksTotal };
}

/** The score of a song before chance, which changes it by up to `LUCK`. */
export function pitchScore({ id }: SoundifyPlaylist, song: Song): number {
  const quality = (song.quality || 50) * 0.65;
  const heard = Math.min(15, 2.5 * Math.log10(heardWeekly(song) + 1));
  const buzz = Math.min(12, Math.sqrt(count(state.buzz)) / 9);
  return quality + heard + buzz + (fitsPlaylist(id, song) ? 8 : -18);
}

/**
 * The genres that editors prefer for a playlist. They are stricter than the rules that fill the list. Other playlists
 * take every genre.
 */
const WANTED: Partial<Record<string, RegExp>> = {
  rap: /rap|hip.hop/,
  pop: /pop/,
  rock: /rock|alt/,
  indie: /indie|alt/,
  afro: /afro|amapiano/,
  late: /r&b|soul|jazz|indie/,
};

const fitsPlaylist = (id: string, { genre }: Song): boolean =>
  WANTED[id]?.test((genre || state.genre || '').toLowerCase()) ?? true;

function reasonAgainst({ difficulty, buzzReq }: SoundifyPlaylist, { quality }: Song): string {
  if (quality < difficulty - 20) return "Production quality isn't high enough.";
  return state.buzz < buzzReq ? "Artist profile isn't big enough yet." : "It doesn't fit the vibe.";
}
