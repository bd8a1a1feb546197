/*
 * Records a song in a jail cell, where the equipment tier limits both its quality and the number
 * of songs a week. Every check comes before the payment; after it the song is stored, the week's
 * count goes up and the news for the player is returned.
 */
import { checkPrice, type Price, pay } from '../../common/price';
import { isBlank } from '../../core/blank';
import { whole } from '../../core/chance';
import { orZero, within } from '../../core/numbers';
import { updateUI } from '../../core/page';
import { makeSong } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import type { News } from './news';
import { songRecorded } from './news.data';

/** What each piece of equipment is good for. */
export const GEAR = {
  1: { most: 40, songs: 3, verdict: 'Max 40% (Garbage)', tone: 'text-down' },
  2: { most: 60, songs: 5, verdict: 'Max 60% (Decent)', tone: 'text-gold' },
  3: { most: 85, songs: 10, verdict: 'Max 85% (Pro)', tone: 'text-up' },
} as const;

export const RECORDING: Price = { energy: 50, tooTired: ['Tired', 'Need 50 Energy to record.'] };

/** Records a song with whatever can be smuggled into a cell. It waits in the vault until the artist is free. */
export function recordJailSong(typed: string): News {
  const title = typed.trim();
  if (isBlank(title)) throw new Refusal('Error', 'Enter a track title.');
  // Checks without charging, so an attempt that the weekly limit refuses below costs no energy.
  checkPrice(RECORDING);
  const { jail, week, genre, name, skills } = state;
  const { songs } = GEAR[jail.phoneTier];
  if (orZero(jail.songsRecordedByWeek?.[week]) >= songs) {
    throw new Refusal('Limit Reached', `You can only record ${songs} tracks this week with this equipment.`);
  }
  pay(RECORDING);
  // Tier 2 with 60 vocals gives 30 + 20 plus the roll. A roll of 8 makes 58, while 12 makes 62,
  // which the next line cuts to 60.
  const raw = Math.floor(skills.vocals * 0.5) + 10 * jail.phoneTier + whole(0, 14);
  const quality = within(10, raw, GEAR[jail.phoneTier].most);
  const song = makeSong({
    title,
    quality,
    genre,
    artist: name,
    theme: 'Struggle',
    explicit: true,
    producer: 'Cell Block Acoustics',
    coverArt: 'assets/covers/prison-tape.svg',
    type: 'original',
    playerOwned: true,
    isJailTrack: true,
  });
  state.songs.unshift(song);
  // The new object holds this week alone, so older counts are dropped. On tier 1, { 12: 2 }
  // becomes { 12: 3 }, and a fourth song in week 12 is refused.
  jail.songsRecordedByWeek = { [week]: orZero(jail.songsRecordedByWeek?.[week]) + 1 };
  state.buzz += 20;
  updateUI();
  return songRecorded(title, quality);
}
