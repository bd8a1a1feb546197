import { pay } from '../../common/price';
import { payForStage } from '../../common/stage-pay';
import { addNewest } from '../../core/add-newest';
import { formatCompact, withSign } from '../../core/format';
import { within } from '../../core/numbers';
import { open, updateUI } from '../../core/page';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { songWith } from '../../music/catalog/find';
import { isInBackground } from '../../platform/page-life';
import type { Shout } from '../scene/now-playing';
import { type Concert, concertState } from './concert';
import { applauseAfter } from './moods';
import { makeMove, refreshed, type StageMove, welcomeOf } from './moves';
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

export function concertAction(move: StageMove): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  const { answer, fresh } = makeMove(move, concert.fresh);
  concertState.set({
    ...concert,
    hype: Math.min(100, concert.hype + answer[1]),
    fresh,
    lastMove: move,
    answers: [inHype(answer)],
  });
}

let lastAnswer = 0;

const answerOf = (says: string, brings: string, isBad = false): Shout => ({
  says,
  brings,
  isBad,
  id: ++lastAnswer,
});

const inHype = ([says, hype]: [says: string, hype: number]): Shout =>
  answerOf(says, `${withSign(hype)} Hype`, hype < 0);

/** Ends the song. The player is paid according to the current hype, and the next song begins. */
export function nextSong(): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  const { venue, setlist, hype } = concert;
  const currentSongIdx = concert.currentSongIdx + 1;
  const pay = formatCompact(payForSong(venue, setlist.length, hype));
  const next: Concert = {
    ...concert,
    cashEarned: concert.cashEarned + takeOfSong(venue, setlist.length, hype),
    currentSongIdx,
    lastMove: null,
    heard: [...concert.heard, hype],
    answers: [answerOf(applauseAfter(concert.currentSongIdx, hype), `+$${pay}`)],
  };
  concertState.set(next);
  const song = songWith(setlist[currentSongIdx] ?? '');
  if (song) welcomeSong(next, song);
  else endConcert(true);
}

const LAST_CHANCE = 6;

function welcomeSong(concert: Concert, song: Song): void {
  const { hype, fresh, answers } = concert;
  const welcome = welcomeOf(song, concert.currentSongIdx);
  concertState.set({
    ...concert,
    // A weak song can't end the concert: the player gets time to win the audience back.
    hype: within(Math.min(LAST_CHANCE, hype), hype + welcome[1], 100),
    fresh: refreshed(fresh, song),
    answers: [...answers, inHype(welcome)],
  });
}

/** Shows the end of the concert, even if the player is on another screen. */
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

/** The player leaves, or cancels before the start. The price is not paid back. */
export function exitConcertHub(): void {
  stopClock();
  state.runningConcert = null;
  concertState.set(null);
}
