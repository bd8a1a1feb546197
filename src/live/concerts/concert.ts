import { cvtCareerActionAllowed } from '../../common/career-guard';
import { checkPrice, type Price, pay, receive } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { chance, uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { within } from '../../core/numbers';
import { open, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { careerMemory, later } from '../../core/this-career';
import { songWith } from '../../music/catalog/find';
import { buzzFrom, fansFrom, payoutOf, recentConcerts, takeOfSong } from './pay';
import { CONCERT_VENUES, type ConcertVenue } from './venues.data';

/** A concert, from the choice of its venue to the end of the evening. Whoever closes the game has left the stage. */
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
  /** What the crowd said to the latest move. */
  answer: CrowdAnswer | null;
}

export interface CrowdAnswer {
  says: string;
  hype: number;
  /** Tells two alike apart. */
  move: number;
}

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
  const answer = { says, hype, move: (concert.answer?.move ?? 0) + 1 };
  concertState.set({ ...concert, hype: Math.min(100, concert.hype + hype), answer });
}

/** The song is over: the crowd pays for it as it feels now. */
export function nextSong(): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  const { venue, setlist, hype } = concert;
  const cashEarned = concert.cashEarned + takeOfSong(venue, setlist.length, hype);
  const currentSongIdx = concert.currentSongIdx + 1;
  concertState.set({ ...concert, cashEarned, currentSongIdx, answer: null });
  if (!songWith(setlist[currentSongIdx] ?? '')) endConcert(true);
}

/** Wherever the player is by then, they see how it ended. */
export function endConcert(isPlayed: boolean): void {
  const concert = concertState.value;
  if (concert?.stage !== 'live') return;
  stopClock();
  concertState.set({ ...concert, stage: isPlayed ? 'played' : 'cancelled' });
  if (isPlayed) settle(concertState.value!);
  open('concert');
  updateUI();
}

function settle({ venue, hype, cashEarned }: Concert): void {
  const { name, cap } = venue;
  const earnings = payoutOf(cashEarned);
  const [fans, buzz] = [fansFrom(venue, hype), buzzFrom(venue)];
  const attendance = within(0, Math.round((cap * hype) / 100), cap);
  state.concertLog = [...recentConcerts(), state.week];
  receive({ cash: earnings, bookedAs: 'Concerts', of: name });
  state.fans += fans;
  state.buzz += buzz;
  addNewest('pastEvents', {
    type: 'concert',
    name,
    date: `Week ${state.week}`,
    year: state.date.getFullYear(),
    outcome: attendance / cap >= 0.98 ? 'Sold Out' : 'Completed',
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
  concertState.set(null);
}
