import { checkPrice, type Price, pay } from '../../../common/price';
import { chance } from '../../../core/chance';
import { keepInCareer } from '../../../core/keep-in-career';
import { showToast, updateUI } from '../../../core/page';
import { canComeOut, isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { owe } from '../../../core/this-career';
import { livingSong } from '../../../music/catalog/find';
import { ownSongs } from '../../../music/catalog/ownership';
import { isNew } from '../../../music/release/waiting';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import type { PulsePlaylist } from '../playlists.data';
import { chanceOn, isOnList, type Objection, objectionsTo } from './odds';

interface PulseFields {
  /** The week in which the player last pitched a song to Pulse. */
  pulseLastPitch: number;
}

declare module '../../../core/record/career' {
  interface Career extends PulseFields {}
}

keepInCareer<PulseFields>({}, () => ({ pulseLastPitch: 0 }));

export const PITCH = {
  activity: 'promotion',
  energy: 15,
  tooTired: ['Tired', 'Need 15 Energy to pitch.'],
} satisfies Price;

const REVIEW_MS = 2_000;
const BUZZ = 12;

/** The curators listen to one song a week. */
export const isPulseListening = (): boolean => state.pulseLastPitch !== state.week;

/** Refuses if no song can be pitched this week. */
export function checkPitch(): void {
  if (!isPulseListening()) throw new Refusal('One song a week', 'Pulse listens again next week.');
  checkPrice(PITCH);
}

/** Songs that the curators listen to: new ones, and those that can still come out. */
export const pitchableSongs = (): Song[] => ownSongs().filter((song) => isNew(song) || canComeOut(song));

export interface Gain {
  fans: number;
  /** Streams at once or, before the release, people who wait for the song. */
  listeners: number;
}

/** What a place on a playlist brings. */
export const GAIN: Gain = { fans: 2_500, listeners: 60_000 };

export type PulseVerdict = { songId: Song['id']; playlistId: string } & (
  | { accepted: true; gain: Gain }
  | { accepted: false; objections: readonly Objection[] }
);

/** Offers a song to the curators of a playlist. They answer a moment later. */
export function submitPulsePitch(playlist: PulsePlaylist, songId: Song['id']): void {
  checkPitch();
  const song = pitchableSongs().find(({ id }) => id === songId);
  if (!song || isOnList(playlist, song)) return;
  pay(PITCH);
  state.pulseLastPitch = state.week;
  updateUI();
  showToast('Pitch Sent', 'Pulse Curators are reviewing...', 'info');
  owe(REVIEW_MS, () => {
    const heard = livingSong(songId);
    if (heard) tellForSure('pulseVerdict', judge(playlist, heard));
  });
}

function judge(playlist: PulsePlaylist, song: Song): PulseVerdict {
  const about = { songId: song.id, playlistId: playlist.id };
  if (!chance(chanceOn(playlist, song))) {
    return { ...about, accepted: false, objections: objectionsTo(playlist, song) };
  }
  const gain = GAIN;
  song.pulsePlaylists = [...song.pulsePlaylists, playlist.id];
  if (isReleased(song)) {
    song.streams += gain.listeners;
    song.platStreams.pulse += gain.listeners;
  } else {
    // Streams would be lost on the day of the release, when the count begins.
    song.preReleaseDemand += gain.listeners;
  }
  state.fans += gain.fans;
  state.buzz += BUZZ;
  updateUI();
  return { ...about, accepted: true, gain };
}
