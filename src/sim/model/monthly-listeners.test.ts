/*
 * Checks the three steps behind monthly listeners: counting a week's Soundify plays, finding the
 * cap, and moving the audience towards what the plays support. The first two read the shared
 * state, while the update changes the career passed to it and takes plays and cap as arguments, so
 * the cases can set them freely.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { noStreams } from '../../core/record/streams';
import type { ListenerLedger } from '../../core/record/week';
import { getSoundifyListenerCap, soundifyPlays, updateSoundifyAudience } from './monthly-listeners';

const WEEK = 100;
const NO_CAP = 1e9;

/**
 * The Apple figure is there to show up in the sum if another service were counted by mistake.
 */
const played = (spotify: number, id = 1) =>
  song({ id, lastWeeklyPlatformStreams: { ...noStreams(), spotify, apple: 9 } });

test('plays of songs that are out and on Soundify count', () => {
  const songs = [played(10), played(20, 2), { ...played(40, 3), status: 'unreleased' as const }];
  // The removed ids are strings while the song's id is a number, so the match works only after
  // conversion.
  useCareer(career({ songs, soundifyRemovedSongs: ['2'] }));
  expect(soundifyPlays()).toBe(10);
});

// In the third row the 9 billion is five weeks back and drops out, leaving 3,000,000 / 3 × 1.2 =
// 1,200,000. One week of a million plays counts as four: 4,000,000 / 3 × 1.2 = 1,600,000.
test.each<[what: string, fields: Partial<Career>, cap: number]>([
  ['the level of a newcomer', {}, 25_000],
  ['the level of a legend', { careerLevel: 20 }, 199_751_671],
  ['what the last month was played', { _recentSoundifyStreams: [9e9, 1e6, 1e6, 1e6, 0] }, 1_200_000],
  ['what this week is played', { songs: [played(1_000_000)] }, 1_600_000],
  ['the world', { songs: [played(1e12)] }, 200_000_000],
])('monthly listeners end at %s', (_what, fields, cap) => {
  useCareer(career(fields));
  expect(getSoundifyListenerCap()).toBe(cap);
});

/**
 * The benchmark equals four weeks of 75,000 plays. Version 3 keeps the update from starting a new
 * ledger.
 */
const ledger = (fields: Partial<ListenerLedger> = {}): ListenerLedger => ({
  version: 3,
  lastWeek: WEEK - 1,
  benchmark: 300_000,
  quietWeeks: 0,
  lastDeclineWeek: 1,
  migrationFrom: 0,
  migrationTo: 0,
  newListeners: 0,
  expiredListeners: 0,
  ...fields,
});

interface Case {
  plays: number;
  listeners?: number;
  ledger?: Partial<ListenerLedger>;
  releasedWeek?: number;
  cap?: number;
}

// 75,000 weekly plays support 300,000 / 3 = 100,000 listeners. From 50,000 the gap closes by 12%,
// or 6,000, and by 30%, or 15,000, with fresh music. Without plays, the ninth quiet week is the
// first to cost listeners: the smaller of 1% of them and a tenth of the gap, here 500.
test.each<[what: string, given: Case, listeners: number, change: number]>([
  ['climb', { plays: 75_000 }, 56_000, 6_000],
  [
    'climb faster with music of the week just played',
    { plays: 75_000, releasedWeek: WEEK - 1 },
    65_000,
    15_000,
  ],
  ['climb as usual with older music', { plays: 75_000, releasedWeek: WEEK - 2 }, 56_000, 6_000],
  ['end at the cap', { plays: 75_000, cap: 52_000, listeners: 51_999 }, 52_000, 1],
  ['hold in the first weeks without plays', { plays: 0, ledger: { quietWeeks: 7 } }, 50_000, 0],
  ['go slowly after that', { plays: 0, ledger: { quietWeeks: 8 } }, 49_500, -500],
  ['go once a month', { plays: 0, ledger: { quietWeeks: 8, lastDeclineWeek: WEEK - 3 } }, 50_000, 0],
  ['stay with new music', { plays: 0, ledger: { quietWeeks: 8 }, releasedWeek: WEEK }, 50_000, 0],
  ['have had their week', { plays: 75_000, ledger: { lastWeek: WEEK } }, 50_000, 0],
])('monthly listeners %s', (_what, given, listeners, change) => {
  const { plays, releasedWeek = 1, cap = NO_CAP } = given;
  const running = career({
    week: WEEK,
    listeners: given.listeners ?? 50_000,
    _recentSoundifyStreams: [plays, plays, plays, plays],
    songs: [song({ releasedWeek })],
    soundifyAudience: ledger(given.ledger),
  });
  updateSoundifyAudience(running, plays, cap);
  expect(running.listeners).toBe(listeners);
  const { newListeners, expiredListeners, lastWeek } = running.soundifyAudience!;
  // The week is noted even when nothing changes; otherwise the same week could be counted again.
  expect([newListeners - expiredListeners, lastWeek]).toEqual([change, WEEK]);
});

test('a career that never kept a ledger starts from what it is really played', () => {
  // Two known weeks are scaled up to a month: 90,000 × 4 / 2 = 180,000 plays, or 60,000 listeners.
  // The cut from 900,000 is recorded as migration, so no listeners count as expired.
  const running = career({ week: WEEK, listeners: 900_000, _recentSoundifyStreams: [30_000] });
  updateSoundifyAudience(running, 60_000, NO_CAP);
  expect(running).toMatchObject({ listeners: 60_000, _recentSoundifyStreams: [30_000, 60_000] });
  expect(running.soundifyAudience).toMatchObject({
    benchmark: 180_000,
    migrationFrom: 900_000,
    migrationTo: 60_000,
    expiredListeners: 0,
  });
});
