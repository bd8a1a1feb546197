import { checkPrice, type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { sameId } from '../../../core/ids';
import { count, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isReleased, isScheduled } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { underWay } from '../../../core/under-way';
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { songWith } from '../../../music/catalog/find';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { heardWeekly, placeOn } from '../../../sim/model/playlist-placements';
import { soundifyReleaseAge } from '../tracks';
import './last-pitch';

export const PITCH = {
  activity: 'promotion',
  energy: 15,
  tooTired: ['Tired', 'Need 15 Energy to pitch.'],
} satisfies Price;
const ANSWER_MS = 2_000;
const LUCK = 5;
const BUZZ = 10;
/** One in fifty of those who find the song on the playlist stays a fan. */
const FINDERS_PER_FAN = 50;
const MOST_FANS = 500;

/**
 * The editors listen to one song a week. Otherwise a newcomer would pitch every song to every playlist, week after week,
 * and have seven times the fans after two years.
 */
export const areEditorsListening = (): boolean => state.soundifyLastPitch !== state.week;

export function checkPitch(): void {
  if (!areEditorsListening()) {
    throw new Refusal('One song a week', "Soundify's editors listen again next week.");
  }
  checkPrice(PITCH);
}

/** Songs must be out for fewer weeks than this. */
const TOO_OLD: Partial<Record<string, number>> = { friday: 2, radar: 5 };

/** The editors listen to new songs, and to those with a release date. */
export function isPitchable(song: Song, { id }: SoundifyPlaylist): boolean {
  const isNew = isReleased(song) && soundifyReleaseAge(song) < (TOO_OLD[id] ?? 4);
  return (isNew || isScheduled(song)) && !song.playlists.includes(id) && isLedByPlayer(song);
}

export const pitchableSongs = (playlist: SoundifyPlaylist): Song[] =>
  state.songs.filter((song) => isPitchable(song, playlist));

export type EditorsVerdict = { songId: Song['id']; playlistId: string } & (
  | { accepted: true; boost: number; weeks: number }
  | { accepted: false; reason: string }
);

const pitches = underWay();

/** Offers a song to the editors. They answer a moment later, unless the song or the career is gone by then. */
export function submitPitch(playlist: SoundifyPlaylist, songId: number): void {
  checkPitch();
  const pitch = `${playlist.id} ${songId}`;
  if (pitches.has(pitch) || !pitchableSongs(playlist).some(({ id }) => sameId(id, songId))) return;
  pay(PITCH);
  state.soundifyLastPitch = state.week;
  updateUI();
  showToast('Pitch Sent', 'Curators are reviewing...', 'info');
  pitches.answer(pitch, ANSWER_MS, () => {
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
  state.fans += Math.min(MOST_FANS, Math.floor(boostWeekly / FINDERS_PER_FAN));
  state.buzz += BUZZ;
  updateUI();
  return { ...about, accepted: true, boost: boostWeekly, weeks: boostWeeksTotal };
}

/** The chance that the editors take a song. */
export const chanceOn = (playlist: SoundifyPlaylist, song: Song): number =>
  within(0, (pitchScore(playlist, song) + LUCK - playlist.difficulty) / (2 * LUCK), 1);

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
