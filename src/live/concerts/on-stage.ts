import { pay } from '../../common/price';
import { payForStage } from '../../common/stage-pay';
import { addNewest } from '../../core/add-newest';
import { chance, uniform } from '../../core/chance';
import { formatCompact, withSign } from '../../core/format';
import { open, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { songWith } from '../../music/catalog/find';
import { isInBackground } from '../../platform/page-life';
import { type Concert, type CrowdAnswer, concertState } from './concert';
import { moodOf } from './moods';
import {
  attendanceAt,
  buzzFrom,
  fansFrom,
  isSoldOut,
  payForSong,
  payoutOf,
  recentConcerts,
  takeOfSong,
} from './pay';
import { checkConcert, concertPrice } from './plan';

export function startConcertPerformance(): void {
  const concert = concertState.value;
  if (concert?.stage !== 'planned') return;
  checkConcert(concert);
  pay(concertPrice(concert.venue));
  state.lastConcertWeek = state.week;
  state.runningConcert = concert.venue.id;
  concertState.set({ ...concert, stage: 'live' });
  keepTime();
  updateUI();
}

let stopClock = () => {};

/** A crowd cools down by the second. */
function keepTime(): void {
  stopClock();
  stopClock = later(1_000, () => {
    const concert = concertState.value;
    if (concert?.stage !== 'live') return;
    // Whoever takes a call finds it as it was.
    if (isInBackground()) return keepTime();
    const hype = concert.hype - 1;
    if (hype > 0) {
      concertState.set({ ...concert, hype });
      keepTime();
    } else endConcert(false);
  });
}

export type StageMove = 'hype' | 'sing' | 'dance' | 'interact';

const MOVES: Record<StageMove, () => [says: string, hype: number]> = {
  hype: () => ['MAKE SOME NOISE! 📣', 10],
  sing: () => (uniform(0, 100) < state.skills.vocals ? ['Flawless Note! 🎵', 15] : ['Decent Vocals.', 5]),
  dance: () => (chance(0.2) ? ['Tripped! 💀', -5] : ['Sick Moves! 🕺', 12]),
  interact: () => ['Fan Love! ❤️', 8],
};

export function concertAction(type: StageMove): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  const [says, hype] = MOVES[type]();
  const answer = answerTo(concert, says, `${withSign(hype)} Hype`, hype < 0);
  concertState.set({ ...concert, hype: Math.min(100, concert.hype + hype), answer });
}

const answerTo = ({ answer }: Concert, says: string, brings: string, isBad = false): CrowdAnswer => ({
  says,
  brings,
  isBad,
  move: (answer?.move ?? 0) + 1,
});

/** The song is over: the crowd pays for it as it feels now. */
export function nextSong(): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  const { venue, setlist, hype } = concert;
  const cashEarned = concert.cashEarned + takeOfSong(venue, setlist.length, hype);
  const currentSongIdx = concert.currentSongIdx + 1;
  const pay = formatCompact(payForSong(venue, setlist.length, hype));
  const answer = answerTo(concert, moodOf(hype).applause, `+$${pay}`);
  concertState.set({ ...concert, cashEarned, currentSongIdx, heard: [...concert.heard, hype], answer });
  if (!songWith(setlist[currentSongIdx] ?? '')) endConcert(true);
}

/** Wherever the player is by then, they see how it ended. */
export function endConcert(isPlayed: boolean): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  stopClock();
  state.runningConcert = null;
  concertState.set({ ...concert, stage: isPlayed ? 'played' : 'cancelled' });
  if (isPlayed) settle(concertState.value!);
  open('concert');
  updateUI();
}

function settle({ venue, hype, cashEarned }: Concert): void {
  const { name, cap } = venue;
  const earnings = payoutOf(cashEarned);
  const [fans, buzz] = [fansFrom(venue, hype), buzzFrom(venue)];
  const attendance = attendanceAt(venue, hype);
  state.concertLog = [...recentConcerts(), state.week];
  payForStage({ cash: earnings, bookedAs: 'Concerts', of: name });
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

/** The player walks off, or doesn't go on: what was paid is gone. */
export function exitConcertHub(): void {
  stopClock();
  state.runningConcert = null;
  concertState.set(null);
}
