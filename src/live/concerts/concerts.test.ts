/*
 * Plays concerts from booking to the last song and checks what they cost, what they pay and when
 * they are refused. The tests act through the same functions in turn: choose a venue, pick songs,
 * start, make moves, go to the next song. Results are read from concertState while a show runs and
 * from the career afterwards. Luck is fixed and the clock is fake, because the hype falls as time
 * passes and a test must decide how much of it does.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { state } from '../../core/state';
import { canComeOutHere } from '../../music/catalog/live-album';
import { concertState } from './concert';
import {
  concertAction,
  endConcert,
  exitConcertHub,
  nextSong,
  type StageMove,
  startConcertPerformance,
} from './on-stage';
import { estimateAt } from './pay';
import { openConcertHub, returnConcertFee, selectConcertVenue, toggleConcertSong } from './plan';
import { CONCERT_VENUES } from './venues.data';

/**
 * Six songs are one more than a setlist takes, so the same list also serves the refusal of too
 * many.
 */
const songs = [song(), song(), song(), song(), song(), song()];

let page: PageRecord;
beforeEach(() => {
  vi.useFakeTimers();
  // A middling luck at which dancers don't trip. The test of the moves sets it to 0 to make one
  // fall.
  setChance(() => 0.5);
  page = recordPage();
  useCareer(career({ cash: 1_000, energy: 90, songs, settings: { mogulInfiniteEnergy: false } }));
});
afterEach(() => {
  vi.useRealTimers();
  setChance(Math.random);
});

/**
 * The defaults make this usable as a bare callback too. A count of 0 starts with an empty setlist,
 * which one of the refusals needs.
 */
function goOnStage(count = 1, venue = 'dive') {
  openConcertHub();
  selectConcertVenue(venue);
  for (const { id } of songs.slice(0, count)) toggleConcertSong(id);
  startConcertPerformance();
}

/** Plays a whole concert with one song that ends with this hype. */
function play(hype = 80) {
  goOnStage();
  // Sets the hype directly instead of earning it. No fake time passes before the next line, so the
  // concert ends with exactly this value.
  concertState.set({ ...concertState.value!, hype });
  // The setlist has one song, so moving on from it ends the concert.
  nextSong();
}

it('pays a good show, writes it down and lets nobody end it twice', () => {
  play();
  // The fee of 50 goes out and 60 comes in: 1,000 - 50 + 60 = 1,010. The show also takes 20 of the
  // 90 energy.
  expect(state).toMatchObject({ cash: 1_010, energy: 70, fans: 5, buzz: 5, concertLog: [1] });
  expect(state.pastEvents).toEqual([
    {
      type: 'concert',
      name: 'Local Dive Bar',
      date: 'Week 1',
      year: state.date.getFullYear(),
      outcome: 'Completed',
      attendance: 80,
      capacity: 100,
      fillRate: 80,
      earnings: 60,
      buzz: 5,
      fans: 5,
    },
  ]);
  // A copy, because the log is an array: if a second ending added to it in place, comparing it
  // with itself would show no difference.
  const after = structuredClone({ cash: state.cash, log: state.concertLog });
  endConcert(true);
  endConcert(false);
  nextSong();
  concertAction('hype');
  // Two minutes are more than enough for an ignored crowd to leave, so a timer that had outlived
  // the show would be noticed here.
  vi.advanceTimersByTime(120_000);
  expect({ cash: state.cash, log: state.concertLog }).toEqual(after);
  expect(page.opened.at(-1)).toEqual(['concertEnd', { venueId: 'dive', isPlayed: true }]);
});

it('sells out from a hype of 98 on, and an answered crowd never goes beyond 100', () => {
  goOnStage();
  concertState.set({ ...concertState.value!, hype: 95 });
  // This move adds 10, so 95 would become 105 without the cap.
  concertAction('hype');
  expect(concertState.value?.hype).toBe(100);
  // The crowd loses 1 hype per second, which brings 100 down to 98, the lowest value that still
  // sells out.
  vi.advanceTimersByTime(2_000);
  nextSong();
  expect(state.pastEvents[0]).toMatchObject({ outcome: 'Sold Out', attendance: 98, fillRate: 98 });
  // Two weeks on, the rest after a show is over. With 97, one below the limit, the next show
  // merely counts as completed.
  state.week += 2;
  play(97);
  expect(state.pastEvents[0]!.outcome).toBe('Completed');
});

it('loses a crowd that nobody cares for, with the fee and the energy', () => {
  goOnStage(2);
  // A show starts at a hype of 50 and loses 1 per second, so 1 is left after 49 seconds and the
  // fiftieth ends it.
  vi.advanceTimersByTime(49_000);
  expect(concertState.value).toMatchObject({ stage: 'live', hype: 1 });
  vi.advanceTimersByTime(1_000);
  expect(concertState.value).toBeNull();
  expect(page.opened.at(-1)).toEqual(['concertEnd', { venueId: 'dive', isPlayed: false }]);
  // The lost show leaves no event and no entry in the log, but the 50 and the 20 energy are gone.
  expect(state).toMatchObject({ cash: 950, energy: 70, fans: 0, pastEvents: [], concertLog: [] });
  state.week += 1;
  // A failed show calls for rest as well, although the log is empty. The function is passed
  // without being called, so that the expectation can catch what it throws.
  expect(goOnStage).toThrow('You just performed. Rest 1 more week before the next show.');
});

it('pays less and less to whoever plays every second week', () => {
  const paid = [10, 12, 14, 16, 18].map((week) => {
    state.week = week;
    // Five shows take 100 energy together, more than the 90 a test starts with.
    state.energy = 100;
    play();
    return state.pastEvents[0]!.earnings;
  });
  // The pay halves with each recent show, and fractions are dropped: 60, 30, 15, then 7 from 7.5.
  // It stops falling there, since another halving would give 3.
  expect(paid).toEqual([60, 30, 15, 7, 7]);
});

// Each row breaks one condition and leaves the rest of the career able to play. The message alone
// is checked, not which step of the booking refuses.
it.each<[refusal: string, act: () => void]>([
  ['Pick at least 1 song.', () => goOnStage(0)],
  ['Max 5 songs.', () => goOnStage(6)],
  [
    'Need 20 Energy.',
    () => {
      state.energy = 19;
      goOnStage();
    },
  ],
  [
    'Need $50 to book.',
    () => {
      state.cash = 49;
      goOnStage();
    },
  ],
  [
    'Release songs first!',
    () => {
      state.songs = [song({ status: 'unreleased' })];
      goOnStage();
    },
  ],
])('refuses with "%s" and takes nothing', (refusal, act) => {
  expect(act).toThrow(refusal);
  // The week of the last concert must stay empty too, or a refused attempt would cost the artist a
  // time of rest.
  expect(state.lastConcertWeek).toBeNull();
  expect(state.transactions).toEqual([]);
});

it('owes the fee of a booked house, whatever the player has spent since', () => {
  selectConcertVenue('dive');
  toggleConcertSong(songs[0]!.id);
  // Money is checked while booking, not at the start. With 10 left, the start still takes the 50
  // and leaves a debt of 40.
  state.cash = 10;
  startConcertPerformance();
  expect(state).toMatchObject({ cash: -40, energy: 70 });
  expect(state.transactions).toHaveLength(1);
});

// Unlike the refusals above, this one throws nothing: the choice has no effect, and there is still
// no concert. The limit for the club lies at a buzz of exactly 200.
it('books no house that is too big for the player', () => {
  state.buzz = 199;
  selectConcertVenue('club');
  expect(concertState.value).toBeNull();
  state.buzz = 200;
  selectConcertVenue('club');
  expect(concertState.value?.venue.id).toBe('club');
});

it('ends with the career, and a show that runs is found again', () => {
  goOnStage(2);
  // Opening the hub again must not replace a show that is running.
  openConcertHub();
  expect(concertState.value?.stage).toBe('live');
  useCareer(career({ songs }));
  // Longer than the 50 seconds after which the old crowd would have left. Nothing from the old
  // career's show may end up in the new one.
  vi.advanceTimersByTime(60_000);
  expect(concertState.value).toBeNull();
  expect(state.pastEvents).toEqual([]);
});

it('pays back what a cut-off show has taken, but nothing to whoever walked off', () => {
  goOnStage();
  // Stands for closing the game during a show: the career is loaded from a copy, while the
  // concert, which lives in memory, is gone.
  useCareer(structuredClone(state));
  returnConcertFee();
  // The second call has to find nothing left to return, or the fee would be paid back twice.
  returnConcertFee();
  expect(state).toMatchObject({ cash: 1_000, energy: 90 });
  // This start succeeds in the same week, so returning the fee has also lifted the rest.
  goOnStage();
  exitConcertHub();
  returnConcertFee();
  expect(state).toMatchObject({ cash: 950, energy: 70 });
});

it('answers each move with the same hype, however often it is made', () => {
  goOnStage();
  // Puts the hype back to 50 before a row of moves and notes it after each one.
  const hypesOf = (moves: StageMove[]) => {
    concertState.set({ ...concertState.value!, hype: 50 });
    return moves.map((move) => {
      concertAction(move);
      return concertState.value!.hype;
    });
  };
  // Repeating a move doesn't weaken it: 10 for each 'hype', and below 8 for each 'interact', then
  // 5 for singing and 12 for dancing.
  expect(hypesOf(['hype', 'hype', 'hype', 'hype', 'hype'])).toEqual([60, 70, 80, 90, 100]);
  // Nobody has trained their voice here, and at this luck nobody trips.
  expect(hypesOf(['interact', 'interact', 'sing', 'dance'])).toEqual([58, 66, 71, 83]);
  concertState.set({ ...concertState.value!, hype: 50 });
  setChance(() => 0);
  concertAction('dance');
  expect(concertState.value!.hype).toBe(45);
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Tripped! 💀', message: '-5 Hype' });
});

it('goes on with the hype of the last song', () => {
  goOnStage(2);
  concertAction('hype');
  nextSong();
  // The second song starts at 50 + 10 = 60 and not at 50 again. No time has passed, so nothing was
  // lost in between.
  expect(concertState.value).toMatchObject({ hype: 60, currentSongIdx: 1, cashEarned: 112 });
});

it('lets a live album out from the choice of a venue until the player looks for the next one', () => {
  const album = { type: 'Live Album' };
  expect(canComeOutHere(album)).toBe(false);
  goOnStage();
  expect(canComeOutHere(album)).toBe(true);
  exitConcertHub();
  // Neither leaving the show nor the passing of a week takes the right to the album away. Opening
  // the hub again does.
  state.week += 1;
  expect(canComeOutHere(album)).toBe(true);
  openConcertHub();
  expect(canComeOutHere(album)).toBe(false);
});

it('estimates on its cards more than a show pays', () => {
  // The first figure belongs to the dive bar, where a first show at a hype of 80 earns 60. The
  // list follows the order of CONCERT_VENUES, so a new venue shifts it.
  expect(CONCERT_VENUES.map(estimateAt)).toEqual([150, 1_125, 7_500, 90_000, 540_000]);
});
