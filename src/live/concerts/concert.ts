import { cvtCareerActionAllowed } from '../../common/career-guard';
import { checkPrice, type Price, pay, receive } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { chance, uniform } from '../../core/chance';
import { formatCompact, withSign } from '../../core/format';
import { keepInCareer } from '../../core/keep-in-career';
import { open, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { careerMemory, later } from '../../core/this-career';
import { songWith } from '../../music/catalog/find';
import { isInBackground } from '../../platform/page-life';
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
import { CONCERT_VENUES, type ConcertVenue } from './venues.data';

/** A concert, from the choice of its venue to the end of the evening. */
export interface Concert {
  venue: ConcertVenue;
  /** Ids, in the order in which they are played. */
  setlist: readonly number[];
  stage: 'planned' | 'live' | 'cancelled' | 'played';
  currentSongIdx: number;
  /** Of the crowd, up to 100. At 0 it leaves. */
  hype: number;
  /** Takings of the songs so far. */
  cashEarned: number;
  /** The hype as each song so far was over. */
  heard: readonly number[];
  /** What the crowd said to the latest move. */
  answer: CrowdAnswer | null;
}

export interface CrowdAnswer {
  says: string;
  /** "+10 Hype", or what a song has earned. */
  brings: string;
  isBad: boolean;
  /** Tells two alike apart. */
  move: number;
}

interface RunningConcert {
  /** The venue where the player is on stage now. */
  runningConcert: string | null;
}

declare module '../../core/record/career' {
  interface Career extends RunningConcert {}
}

keepInCareer<RunningConcert>({}, () => ({ runningConcert: null }));

export const concertState = careerMemory<Concert | null>(() => null);

export const MOST_SONGS = 5;
const REST_WEEKS = 2;
const FIRST_HYPE = 50;

export const concertPrice = ({ name, cost }: ConcertVenue): Price => ({
  cash: cost,
  energy: 20,
  bookedAs: 'Concerts',
  of: name,
  tooPoor: ['Broke', `Need $${formatCompact(cost)} to book.`],
  tooTired: ['Tired', 'Need 20 Energy.'],
});

export const playableSongs = (): Song[] => state.songs.filter(isReleased);

/** Puts the player where concerts are planned. A show that runs goes on. */
export function openConcertHub(): void {
  if (concertState.value?.stage !== 'live') concertState.set(null);
  open('concert');
}

export const isOpenToPlayer = ({ reqBuzz }: ConcertVenue): boolean => state.buzz >= reqBuzz;

export function selectConcertVenue(id: string): void {
  const venue = CONCERT_VENUES.find((each) => each.id === id);
  if (!venue || !isOpenToPlayer(venue) || concertState.value?.stage === 'live') return;
  const { cash, tooPoor } = concertPrice(venue);
  checkPrice({ cash, tooPoor });
  if (playableSongs().length === 0) throw new Refusal('Error', 'Release songs first!');
  concertState.set({
    venue,
    setlist: [],
    stage: 'planned',
    currentSongIdx: 0,
    hype: FIRST_HYPE,
    cashEarned: 0,
    heard: [],
    answer: null,
  });
}

export function toggleConcertSong(id: number): void {
  const concert = concertState.value;
  if (concert?.stage !== 'planned') return;
  const { setlist } = concert;
  const others = setlist.filter((each) => each !== id);
  if (others.length === MOST_SONGS) throw new Refusal('Full', `Max ${MOST_SONGS} songs.`);
  concertState.set({ ...concert, setlist: others.length < setlist.length ? others : [...setlist, id] });
}

/** Refuses whoever can't go on stage tonight. */
export function checkConcert({ venue, setlist }: Concert): void {
  if (setlist.length === 0) throw new Refusal('Empty', 'Pick at least 1 song.');
  checkPrice({ ...concertPrice(venue), cash: 0 });
  const wait = REST_WEEKS - (state.week - (state.lastConcertWeek ?? Number.NEGATIVE_INFINITY));
  if (wait > 0) {
    throw new Refusal(
      'On Cooldown',
      `You just performed. Rest ${wait} more ${wait === 1 ? 'week' : 'weeks'} before the next show.`,
    );
  }
}

export function startConcertPerformance(): void {
  const concert = concertState.value;
  if (concert?.stage !== 'planned' || !cvtCareerActionAllowed('performance')) return;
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

/** The player walks off, or doesn't go on: what was paid is gone. */
export function exitConcertHub(): void {
  stopClock();
  state.runningConcert = null;
  concertState.set(null);
}
