import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { state } from '../../core/state';
import { canComeOutHere } from '../../music/catalog/live-album';
import { concertState } from './concert';
import { returnConcertFee } from './cut-off';
import type { StageMove } from './moves';
import { concertAction, endConcert, exitConcertHub, nextSong, startConcertPerformance } from './on-stage';
import { goodShowAt } from './pay';
import { openConcertHub, pickBestSongs, selectConcertVenue, toggleConcertSong } from './plan';
import { CONCERT_VENUES } from './venues.data';

const songs = [song(), song(), song(), song(), song(), song()];

beforeEach(() => {
  vi.useFakeTimers();
  setChance(() => 0.5);
  recordPage();
  useCareer(career({ cash: 1_000, energy: 90, songs, settings: { mogulInfiniteEnergy: false } }));
});
afterEach(() => {
  vi.useRealTimers();
  setChance(Math.random);
});

function goOnStage(count = 1, venue = 'dive') {
  openConcertHub();
  selectConcertVenue(venue);
  for (const { id } of songs.slice(0, count)) toggleConcertSong(id);
  startConcertPerformance();
}

/** Plays a whole concert with one song that ends with this hype. */
function play(hype = 80) {
  goOnStage();
  concertState.set({ ...concertState.value!, hype });
  nextSong();
}

it('pays a good show as it was foretold, writes it down and lets nobody end it twice', () => {
  const foretold = goodShowAt(CONCERT_VENUES[0]!);
  play();
  expect(foretold).toEqual({ pays: 60, fans: 5, buzz: 5 });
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
  const after = structuredClone({ cash: state.cash, log: state.concertLog });
  endConcert(true);
  endConcert(false);
  nextSong();
  concertAction('hype');
  vi.advanceTimersByTime(120_000);
  expect({ cash: state.cash, log: state.concertLog }).toEqual(after);
  expect(concertState.value?.stage).toBe('played');
});

it('sells out from a hype of 98 on, and an answered crowd never goes beyond 100', () => {
  goOnStage();
  concertState.set({ ...concertState.value!, hype: 95 });
  concertAction('hype');
  expect(concertState.value?.hype).toBe(100);
  vi.advanceTimersByTime(2_000);
  nextSong();
  expect(state.pastEvents[0]).toMatchObject({ outcome: 'Sold Out', attendance: 100 });
  state.week += 2;
  play(97);
  expect(state.pastEvents[0]!.outcome).toBe('Completed');
});

it('loses a crowd that nobody cares for, with the fee and the energy', () => {
  goOnStage(2);
  vi.advanceTimersByTime(49_000);
  expect(concertState.value).toMatchObject({ stage: 'live', hype: 1 });
  vi.advanceTimersByTime(1_000);
  expect(concertState.value?.stage).toBe('cancelled');
  expect(state).toMatchObject({ cash: 950, energy: 70, fans: 0, pastEvents: [], concertLog: [] });
  state.week += 1;
  expect(goOnStage).toThrow('You just performed. Rest 1 more week before the next show.');
});

it('pays less and less to whoever plays every second week', () => {
  const paid = [10, 12, 14, 16, 18].map((week) => {
    state.week = week;
    state.energy = 100;
    play();
    return state.pastEvents[0]!.earnings;
  });
  expect(paid).toEqual([60, 30, 15, 7, 7]);
});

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
  expect(state.lastConcertWeek).toBeNull();
  expect(state.transactions).toEqual([]);
});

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
  openConcertHub();
  expect(concertState.value?.stage).toBe('live');
  useCareer(career({ songs }));
  vi.advanceTimersByTime(60_000);
  expect(concertState.value).toBeNull();
  expect(state.pastEvents).toEqual([]);
});

it('pays back what a cut-off show has taken, but nothing to whoever walked off', () => {
  goOnStage();
  useCareer(structuredClone(state));
  returnConcertFee();
  returnConcertFee();
  expect(state).toMatchObject({ cash: 1_000, energy: 90 });
  goOnStage();
  exitConcertHub();
  returnConcertFee();
  expect(state).toMatchObject({ cash: 950, energy: 70 });
});

it('says what a song has earned, and how the crowd took it', () => {
  goOnStage(2);
  concertState.set({ ...concertState.value!, hype: 80 });
  nextSong();
  expect(concertState.value).toMatchObject({
    heard: [80],
    answers: [
      { says: 'They cheer.', brings: '+$30' },
      { says: 'They like this one.', brings: '+2 Hype' },
    ],
  });
});

/** The hype at the end of each song if these moves are used in all of them. */
function hypeAfter(moves: readonly StageMove[], qualities: readonly number[]): readonly number[] {
  state.songs = qualities.map((quality) => song({ quality }));
  openConcertHub();
  selectConcertVenue('dive');
  for (const { id } of state.songs) toggleConcertSong(id);
  startConcertPerformance();
  for (const _ of qualities) {
    for (const move of moves) concertAction(move);
    nextSong();
  }
  state.week += 2;
  return concertState.value!.heard;
}

const last = (hypes: readonly number[]) => hypes.at(-1)!;

it('is bored by one trick, and won by a varied show, by good songs and by the best one at the end', () => {
  state.energy = 100;
  const varied = ['hype', 'sing', 'dance', 'interact'] as const;
  expect(hypeAfter(varied, [60])).toEqual([85]);
  expect(hypeAfter(['hype', 'hype', 'hype', 'hype'], [60])).toEqual([65]);
  state.energy = 100;
  const few = ['hype', 'interact'] as const;
  const rising = hypeAfter(few, [20, 40, 70]);
  const falling = hypeAfter(few, [70, 40, 20]);
  expect(last(rising)).toBeGreaterThan(last(falling));
  state.energy = 100;
  expect(last(hypeAfter(['interact'], [80, 80, 80]))).toBeGreaterThan(
    last(hypeAfter(['interact'], [20, 20, 20])),
  );
});

it('lets a live album out in the week of a concert', () => {
  const album = { type: 'Live Album' };
  expect(canComeOutHere(album)).toBe(false);
  goOnStage();
  exitConcertHub();
  expect(canComeOutHere(album)).toBe(true);
  state.week += 1;
  expect(canComeOutHere(album)).toBe(false);
});

it('fills the setlist with the best songs, and the very best comes last', () => {
  const catalog = [50, 90, 10, 70, 60, 80].map((quality) => song({ quality }));
  useCareer(career({ cash: 1_000, songs: catalog }));
  openConcertHub();
  selectConcertVenue('dive');
  pickBestSongs();
  const played = concertState.value!.setlist.map((id) => catalog.find((song) => song.id === id)!.quality);
  expect(played).toEqual([50, 60, 70, 80, 90]);
});
