/*
 * Sells pitches to radio stations and draws their answers. processRadioSubmission makes its
 * checks, takes the fee, starts the cooldown and leaves decide to run 1.8 seconds later. decide
 * adds up the odds, draws a level and lets accept hand out the rewards. The fee, the cooldown and
 * the bonuses are exported, so that the cards show the same numbers that the draw uses.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { addPostToFeed } from '../../../common/posts';
import { canPay, type Price, pay } from '../../../common/price';
import { chance } from '../../../core/chance';
import { count } from '../../../core/numbers';
import { saveGame, showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { state } from '../../../core/state';
import { owe } from '../../../core/this-career';
import { type RadioStation, stationWith } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';
import { closeModal } from '../../../shell/overlays/modal';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { livingSong } from '../../catalog/find';
import { relationWith } from './hosts';
import { putOnAir } from './on-air';
import { followOnAir } from './tuned-in';

const WEEKS_BETWEEN_PITCHES = 6;
const LISTENING_MS = 1_800;

/** The weeks until the player can pitch to the station again, or 0. */
export function pitchCooldown({ id }: RadioStation): number {
  // Without an earlier pitch there is no wait. After a pitch in week 10, week 15 gives 6 - 5 = 1
  // and week 16 gives 0.
  const last = count(state.radio.lastSubmission[id]);
  return last > 0 ? Math.max(0, WEEKS_BETWEEN_PITCHES - (state.week - last)) : 0;
}

/**
 * Meant for a running cooldown: callers check pitchCooldown first, or the text would ask for a
 * wait of 0 weeks.
 */
export function cooldownText(station: RadioStation): string {
  const weeks = pitchCooldown(station);
  return `Wait ${weeks} more week${weeks === 1 ? '' : 's'} before pitching to ${station.name} again.`;
}

/** The bonus for knowing the host, in percent. */
export const hostBonus = (station: RadioStation): number => Math.floor(relationWith(station) / 2);
const OF_SIGNED = 20;
export const labelBonus = (): number => (state.label.signed ? OF_SIGNED : 0);

/** The price of a pitch. It is due even if the station refuses the song. */
export const hearing = ({ cost }: RadioStation): Price => ({
  activity: 'promotion',
  cash: cost,
  bookedAs: 'Radio Promotion',
});

/**
 * Pays for a pitch and returns whether the station listens. Its answer comes a moment later, wherever the player is by
 * then.
 */
export function processRadioSubmission(stationId: number | string, songId: number | string): boolean {
  // The ids may come as text, so everything below uses the ids of the station and song that were
  // found.
  const station = stationWith(stationId);
  const song = livingSong(songId);
  if (!station || !song) return refuse('Pitch Unavailable', 'That station or track could not be found.');
  closeModal();
  // The result isn't used, so only an exception can stop the pitch here. Nothing has been paid
  // yet.
  refuseOnBreak('promotion');
  if (!canPay(hearing(station))) return refuse('Broke', 'Not enough cash.');
  if (pitchCooldown(station) > 0) return refuse('Too Soon', cooldownText(station));

  pay(hearing(station));
  // The cooldown starts with the payment, not with the answer, so a second pitch can't slip in
  // while the station listens.
  state.radio.lastSubmission[station.id] = state.week;
  showToast('Submitted', sentence`Awaiting review from ${station.dj}...`, 'info');
  updateUI();
  owe(LISTENING_MS, () => decide(station, song.id));
  return true;
}

function refuse(title: string, message: string): false {
  showToast(title, message, 'error');
  return false;
}

function decide(station: RadioStation, songId: number): void {
  const song = livingSong(songId);
  if (!song) return;
  // Quality 60 and a relation of 51 give 60 + 25 = 85%. The sum may pass 100%, and then the
  // station can't refuse.
  const odds = (count(song.quality) + hostBonus(station) + labelBonus()) / 100;
  const level = chance(odds) ? drawLevel(odds) : null;
  if (level) accept(song, station, level);
  tellForSure('radioVerdict', { stationId: station.id, title: song.title, level });
  updateUI();
  followOnAir();
}

/**
 * Heavy beats Medium, though Medium is drawn first. With odds of 0.6, Heavy has 15%, Medium 30% of
 * the rest (25.5%), and Light the remaining 59.5%. Tests that fix the draws rely on this order.
 */
function drawLevel(odds: number): RotationLevel {
  const isMedium = chance(odds / 2);
  if (chance(odds / 4)) return 'Heavy';
  return isMedium ? 'Medium' : 'Light';
}

const ROTATION: Record<RotationLevel, string> = {
  Heavy: 'Heavy rotation',
  Medium: 'Medium rotation',
  Light: 'Light rotation',
};

function accept(song: Song, station: RadioStation, level: RotationLevel): void {
  putOnAir(song, station, level);
  state.buzz += station.tier * 10;
  song.streams += station.impact * 2;
  addPostToFeed(
    state.name,
    sentence`"${song.title}" just got added to ${station.name} — ${ROTATION[level]}. We in there.`,
  );
}

/**
 * Pitches a track of an album to a radio station, and remembers that the station has heard it. A refused attempt
 * doesn't count.
 */
export function cvtPitchSpecificAlbumTrack(stationId: string, songId: number): void {
  const station = stationWith(stationId);
  const song = livingSong(songId);
  // True means paid, not accepted, so the history also holds pitches that the station later turns
  // down.
  if (!station || !song || !processRadioSubmission(station.id, song.id)) return;
  const pitch = { station: station.name, stationId: station.id, week: state.week, projectId: song.project };
  // The newest pitch comes first. A song without a history starts one.
  song.radioPitchHistory = [pitch, ...(song.radioPitchHistory ?? [])];
  saveGame();
}
