import { charge, pay, receive } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { chance, uniform } from '../../core/chance';
import { open, showToast, updateUI } from '../../core/page';
import { refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { songWith } from '../../music/catalog/find';
import { isInBackground } from '../../platform/page-life';
import { confirmSheet } from '../../shell/overlays/question';
import { type Concert, concertState } from './concert';
import { attendanceAt, buzzFrom, fansFrom, isSoldOut, payoutOf, recentConcerts, takeOfSong } from './pay';
import { checkConcert, concertPrice } from './plan';

export function startConcertPerformance(): void {
  const concert = concertState.value;
  if (concert?.stage !== 'planned') return;
  checkConcert(concert);
  const price = concertPrice(concert.venue);
  pay({ ...price, cash: 0 });
  // The venue was booked when the player could afford it, so the fee is due in any case.
  charge(price);
  state.lastConcertWeek = state.week;
  state.runningConcert = concert.venue.id;
  concertState.set({ ...concert, stage: 'live' });
  keepTime();
  updateUI();
}

let stopClock = () => {};

/** Lowers the hype every second. */
function keepTime(): void {
  stopClock();
  stopClock = later(1_000, () => {
    const concert = concertState.value;
    if (concert?.stage !== 'live') return;
    // Pauses while the player is in another app.
    if (isInBackground()) return keepTime();
    const hype = concert.hype - 1;
    if (hype > 0) {
      concertState.set({ ...concert, hype });
      keepTime();
    } else endConcert(false);
  });
}

export type StageMove = 'hype' | 'sing' | 'dance' | 'interact';

/** What the player says and does on stage, and the hype that it brings. */
const MOVES: Record<StageMove, () => readonly [says: string, hype: number]> = {
  hype: () => ['MAKE SOME NOISE! 📣', 10],
  sing: () => (uniform(0, 100) < state.skills.vocals ? ['Flawless Note! 🎵', 15] : ['Decent Vocals.', 5]),
  dance: () => (chance(0.2) ? ['Tripped! 💀', -5] : ['Sick Moves! 🕺', 12]),
  interact: () => ['Fan Love! ❤️', 8],
};

/** A move in front of the audience, which changes the hype. */
export function concertAction(move: StageMove): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  const [says, hype] = MOVES[move]();
  concertState.set({ ...concert, hype: Math.min(100, concert.hype + hype) });
  showToast(says, `${hype > 0 ? `+${hype}` : hype} Hype`, 'info');
}

/** Ends the song. The player is paid according to the current hype, and the next song begins. */
export function nextSong(): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  // Its button has taken the place of "Start Show".
  if (concert.currentSongIdx === 0) refuseUnread(false);
  const { venue, setlist, hype } = concert;
  const currentSongIdx = concert.currentSongIdx + 1;
  const cashEarned = concert.cashEarned + takeOfSong(venue, setlist.length, hype);
  concertState.set({ ...concert, cashEarned, currentSongIdx });
  if (!songWith(setlist[currentSongIdx] ?? '')) endConcert(true);
}

export function endConcert(isPlayed: boolean): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  stopShow();
  if (isPlayed) settle(concert);
  updateUI();
  open('concertEnd', { venueId: concert.venue.id, isPlayed });
}

function settle({ venue, hype, cashEarned }: Concert): void {
  const { name, cap } = venue;
  const earnings = payoutOf(cashEarned);
  const [fans, buzz] = [fansFrom(venue, hype), buzzFrom(venue)];
  const attendance = attendanceAt(venue, hype);
  state.concertLog = [...recentConcerts(), state.week];
  receive({ cash: earnings, bookedAs: 'Concerts', of: name });
  state.fans += fans;
  state.buzz += buzz;
  addNewest('pastEvents', {
    type: 'concert',
    name,
    date: `Week ${state.week}`,
    year: state.date.getFullYear(),
    outcome: isSoldOut(venue, hype) ? 'Sold Out' : 'Completed',
    attendance,
    capacity: cap,
    fillRate: Math.round((attendance / cap) * 100),
    earnings,
    buzz,
    fans,
  });
}

/** The way out to World. It ends a running concert without pay. Whoever leaves by another way finds it still running. */
export function exitConcertHub(): void {
  stopShow();
  open('world');
}

/** Asks before the player walks off the stage. The concert goes on meanwhile. */
export function askToEndShow(): void {
  confirmSheet("You won't be paid, and the booking fee is gone.", exitConcertHub, {
    title: 'Walk off the stage?',
    yesLabel: 'Walk off',
    noLabel: 'Keep playing',
  });
}

function stopShow(): void {
  stopClock();
  state.runningConcert = null;
  concertState.set(null);
}
