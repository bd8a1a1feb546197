/*
 * Tests the life of a sample from choice and payment to discovery and news. Every test starts in
 * week 10 with $100,000 and an open song session, and works on the shared game state. Chance is
 * replaced by fixed numbers wherever luck decides the result.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import { answerTap } from '../../../core/refusal';
import { state } from '../../../core/state';
import { eventText } from '../../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { openSongCreator } from '../enter';
import { session } from '../session';
import { postSampleViralChirp } from './sample-news';
import { calcSampleFee, chooseSample, clearSampleLicense, ownSources, removeSample } from './samples';
import { checkUnclearedSamples } from './uncleared-samples';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  useCareer(career({ cash: 100_000, week: 10 }));
  openSongCreator();
});
// Puts real randomness back, so a fixed number from one test can't decide the next.
afterEach(() => setChance(Math.random));

const hit = { title: 'Old Gold', artist: 'The Elders', streams: 1_000_000, isOwn: false, cover: null };
/**
 * What choosing the hit must store: 1,000,000 streams give a fee of 80,000, and somebody else's
 * song starts uncleared.
 */
const sampleData = {
  songTitle: 'Old Gold',
  artistName: 'The Elders',
  streams: 1_000_000,
  clearanceFee: 80_000,
  cleared: false,
  ownSong: false,
};

// Covers both limits. No streams and 1,500 streams end at the floor of 2,000, one million gives
// exactly 80,000, and five million would come to about 210,000 but stops at 200,000.
test.each([
  [0, 2_000],
  [1_500, 2_000],
  [1_000_000, 80_000],
  [5_000_000, 200_000],
])('%i streams cost $%i to clear', (streams, fee) => expect(calcSampleFee(streams)).toBe(fee));

// The second clearing must not charge again: 100,000 - 80,000 leaves 20,000, and the player gets a
// notice instead.
it('clears a sample once, and keeps the money when the player chooses another one', () => {
  chooseSample(hit);
  expect(session.value!.sample).toEqual(sampleData);
  clearSampleLicense();
  clearSampleLicense();
  expect([state.cash, session.value!.sample?.cleared]).toEqual([20_000, true]);
  expect(page.toasts.at(-1)?.title).toBe('Already Cleared');

  // A finger that goes on tapping doesn't lose what it has just paid for.
  answerTap(() => false);
  expect(removeSample).toThrow();
  answerTap();
  expect(session.value!.sample?.cleared).toBe(true);

  // A new choice starts uncleared even though the last one was paid for. With 20,000 left the fee
  // of 80,000 is refused, and both cash and sample stay as they were.
  chooseSample({ ...hit, title: 'Newer Gold' });
  expect(clearSampleLicense).toThrow('Clearance fee: $80.0K');
  expect([state.cash, session.value!.sample?.cleared]).toEqual([20_000, false]);
  removeSample();
  expect([state.cash, session.value!.sample]).toEqual([20_000, null]);
});

// Only the first song qualifies, even with 0 streams. The second isn't released, and the third
// belongs to another artist with the player as a guest.
it('gives the player their own songs, as far as they are out', () => {
  state.songs = [
    song({ title: 'Mine', streams: 0 }),
    song({ status: 'unreleased' }),
    song({ title: 'Theirs', artist: 'The Elders', guestFeature: true }),
  ];
  const [mine, ...others] = ownSources();
  expect(others).toEqual([]);
  chooseSample(mine!);
  expect(session.value!.sample).toMatchObject({ clearanceFee: 0, cleared: true, ownSong: true });
});

/**
 * A released song with an uncleared sample, one week old in week 10. Fields passed in replace
 * these defaults.
 */
const flip = (fields: object = {}) =>
  song({ sampleData, hasUncleared: true, releasedWeek: 9, weeklyStreams: 5, ...fields });

// The risk is 0.3 + 0.07 per week out. Week 9 is one week ago, so 0.37: luck of 0.36 is caught and
// 0.38 is not. Weeks 2 and 1 would give 0.86 and 0.93, but both stop at 0.85. A song from week 10
// itself has no risk, even at luck 0.
it.each([
  [9, 0.36, 'delisted'],
  [9, 0.38, 'released'],
  [2, 0.84, 'delisted'],
  [1, 0.86, 'released'],
  [10, 0, 'released'],
])('a flip of week %i, found out at %d, is %s', (releasedWeek, luck, status) => {
  state.songs = [flip({ releasedWeek })];
  setChance(() => luck);
  checkUnclearedSamples([]);
  expect(state.songs[0]!.status).toBe(status);
});

// Damages are 10,000 + 0.005 × 1,000,000 = 15,000. The poor player loses the 4,000 there is, and a
// debt of 500 doesn't grow.
it.each([
  ['a rich player', 100_000, 85_000, '$15.0K'],
  ['a poor one', 4_000, 0, '$4.0K'],
  ['one in debt', -500, -500, '$0'],
])('%s pays damages out of what is there, and the letter says so', (_who, cash, left, taken) => {
  state.cash = cash;
  state.songs = [flip({ title: 'New Gold' })];
  setChance(() => 0);
  checkUnclearedSamples([]);
  expect(state.cash).toBe(left);
  expect(state.emails[0]!.body).toContain(`and ${taken} has been deducted`);
});

// The check runs twice on the same log to show that a pulled song isn't found again. The cleared
// flip and the unreleased one stay untouched.
it('tells the world of every song that is pulled, once, and leaves the others alone', () => {
  const paid = flip({ hasUncleared: false });
  state.songs = [flip({ title: 'One' }), paid, flip({ title: 'Two' }), flip({ status: 'unreleased' })];
  const before = [state.posts.length, state.news.length, state.emails.length, state.fans];
  setChance(() => 0);
  const events: WeeklyEventLog = [];
  checkUnclearedSamples(events);
  checkUnclearedSamples(events);
  expect(events.map(eventText)).toEqual([
    'Lost "One" over an uncleared sample. Its 5 streams aren\'t counted this week.',
    'Lost "Two" over an uncleared sample. Its 5 streams aren\'t counted this week.',
  ]);
  expect(state.songs.map(({ status }) => status)).toEqual(['delisted', 'released', 'delisted', 'unreleased']);
  expect(state.songs[0]!.weeklyStreams).toBe(0);
  const after = [state.posts.length, state.news.length, state.emails.length, state.fans];
  // Two pulled songs bring two posts, one story and one letter each, and no change in fans.
  expect(after.map((count, place) => count - before[place]!)).toEqual([4, 2, 2, 0]);
  expect(page.toasts.filter(({ title }) => title === 'Song Removed')).toHaveLength(2);
});

// The letter comes from the label's legal team in both cases. Only the sentence about the label in
// the posts depends on being signed.
test.each([
  [true, true],
  [false, false],
])('only a signed artist has a label that worries: %s', (signed, isTold) => {
  state.songs = [flip()];
  state.label.signed = signed;
  setChance(() => 0);
  checkUnclearedSamples([]);
  expect(state.emails[0]!.sender).toBe('Label Legal Team');
  expect(state.posts.some(({ text }) => text.includes('The label'))).toBe(isTold);
});

// Luck of 0.99 picks the last of the three texts, the one that differs between cleared and
// uncleared samples.
it('praises the money for a clearance only if it was paid', () => {
  setChance(() => 0.99);
  postSampleViralChirp(flip());
  expect(state.posts[0]!.text).not.toContain('worth every dollar');
  postSampleViralChirp(flip({ sampleData: { ...sampleData, cleared: true } }));
  expect(state.posts[0]!.text).toContain('worth every dollar');
});

it('talks about a flip that went viral, and about nothing else', () => {
  postSampleViralChirp(song());
  expect(state.posts).toEqual([]);
  postSampleViralChirp(flip({ title: 'New Gold' }));
  expect(state.posts[0]).toMatchObject({ user: 'Pop Zone', isPlayer: false });
  expect(state.news[0]!.headline).toBe('"New Gold" Goes Viral — Sample Flip of the Year');
});
