/*
 * Takes a bribe at once and settles it two seconds later. executePayola checks and pays the price,
 * then leaves a timer that calls settle. That draws between a fine with a loss of buzz and a place
 * on the air, and reports the outcome either way. The deals still running are shared through
 * bribes.
 */
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { addPostToFeed } from '../../../common/posts';
import { charge, checkPrice, type Price, pay } from '../../../common/price';
import { chance } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { underWay } from '../../../core/under-way';
import type { RadioStation } from '../../../data/radio-stations';
import { sentence } from '../../../i18n/sentence';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { livingSong } from '../../catalog/find';
import { putOnAir } from './on-air';
import { followOnAir } from './tuned-in';

const TRANSFER_MS = 2_000;
const EXPOSED = 0.2;
export const SCANDAL = 500;

export const bribeFor = ({ cost }: RadioStation): Price & { cash: number } => ({
  cash: cost * 5,
  bookedAs: 'Radio Promotion',
  activity: 'promotion',
  tooPoor: ['Broke', 'Not enough cash for the bribe.'],
});
/**
 * At a station with a fee of 50, the bribe is 250 and the fine 1,250, so a player who is found out
 * loses 1,500 in all.
 */
export const fineFor = (station: RadioStation): number => bribeFor(station).cash * 5;

const bribes = underWay();

/** Buys eight weeks of heavy rotation for a song. If somebody finds out, the player is fined. */
export function executePayola(station: RadioStation, { id }: Song): void {
  const bribe = bribeFor(station);
  checkPrice(bribe);
  const deal = `${station.id} ${id}`;
  // Station and song together make the key. The same wire can't be paid twice while it runs, but
  // one for another song can.
  if (bribes.has(deal)) return;
  pay(bribe);
  showToast('Wire Sent', 'Money is transferring...', 'info');
  updateUI();
  bribes.answer(deal, TRANSFER_MS, () => settle(station, id));
}

function settle(station: RadioStation, songId: number): void {
  // The song may be gone after the wait, so it is looked up again by its id. The bribe isn't paid
  // back in that case.
  const song = livingSong(songId);
  if (!song) return;
  const isExposed = chance(EXPOSED);
  if (isExposed) {
    // A fine must be paid even if the player has too little money.
    charge({ cash: fineFor(station), bookedAs: 'Fines' });
    // Buzz stops at 0: 1,000 falls to 500, but 200 falls to 0.
    state.buzz = Math.max(0, state.buzz - SCANDAL);
    addPostToFeed(
      SPECIAL_ACCOUNTS.smz.name,
      sentence`BREAKING: ${state.name} under federal investigation for bribing radio stations.`,
    );
  } else {
    putOnAir(song, station, 'Heavy');
    state.buzz += 50;
  }
  tellForSure('payolaOutcome', { stationId: station.id, title: song.title, isExposed });
  updateUI();
  followOnAir();
}
