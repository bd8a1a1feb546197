/*
 * Follows a pitch from the offer to the verdict, with a fake clock and fixed luck. The tests put
 * songs and buzz into the shared `state`, submit, move the clock past the curators' answer, and
 * then look at what was opened, shown or changed. `beforeEach` sets up a new career and page
 * record, so no test depends on another.
 */
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import { noStreams } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { bringOut } from '../../../music/release/release-song';
import { pulsePlaylistWith } from '../playlists.data';
import { pitchableSongs, submitPulsePitch } from './pitch';

/**
 * The current week of the test career. The ages of songs are counted back from it.
 */
const WEEK = 20;
const list = (id: string) => pulsePlaylistWith(id)!;
let page: PageRecord;

beforeEach(() => {
  vi.useFakeTimers();
  // The middle of the range from -10 to 15, so luck adds 2.5 points unless a test sets its own.
  setChance(() => 0.5);
  page = recordPage();
  // 20 energy pays for one pitch at 15. The 5 that are left are too few for a second.
  useCareer(career({ week: WEEK, energy: 20 }));
  state.settings.mogulInfiniteEnergy = false;
});
afterEach(() => {
  // The clock and the luck are shared by all tests, so both are put back.
  vi.useRealTimers();
  setChance(Math.random);
});

/**
 * Released this week, so its age is 0 and the curators still listen to it. `fields` come last and
 * can replace the week, too.
 */
const fresh = (fields: Partial<Song> = {}) => song({ releasedWeek: WEEK, ...fields });

const PROFILE = 'We need artists with more global presence (Requires 800 Buzz).';
const QUALITY = "Production quality isn't high enough for this list.";
const VIBE = "It doesn't fit our current editorial vibe.";

// The first two rows sit on either side of the limit: 60 quality and 200 / 20 = 10 for buzz make
// 70, which is just enough with luck 0.4 (0 points) but not with 0.39 (-0.25). In the `p_hits`
// rows the score suffices but 600 buzz is below 800. Quality is named first as the reason if it is
// more than 15 below the difficulty: 60 is, 70 isn't.
it.each<[list: string, quality: number, buzz: number, luck: number, reason: string | undefined]>([
  // Luck from 0 to 1 adds -10 to 15 points.
  ['p_pop', 60, 200, 0.4, undefined],
  ['p_pop', 60, 200, 0.39, VIBE],
  ['p_hits', 80, 600, 0.99, PROFILE],
  ['p_hits', 60, 600, 0.99, QUALITY],
  ['p_hits', 70, 600, 0, PROFILE],
  ['p_indie', 34, 0, 0.99, QUALITY],
  ['p_indie', 50, 0, 0.5, undefined],
])('%s answers a song of quality %i and %i buzz with luck %f: %s', (id, quality, buzz, luck, reason) => {
  setChance(() => luck);
  state.buzz = buzz;
  const single = fresh({ quality, genre: 'Metal' });
  state.songs = [single];
  submitPulsePitch(list(id), single.id);
  // Exactly the time that the curators take. With less, no verdict would be open yet.
  vi.advanceTimersByTime(2_000);
  expect(page.opened).toMatchObject([
    ['pulseVerdict', reason ? { accepted: false, reason } : { accepted: true }],
  ]);
});

it('listens to new songs and to all that are not out, but not to those on the list', () => {
  // The limit is four weeks: an age of 3 passes, 4 doesn't. The unreleased song has no such limit,
  // and `on it` is only barred from the list that already has it.
  state.songs = [
    ...[0, 3, 4].map((age) => song({ title: String(age), releasedWeek: WEEK - age })),
    song({ title: 'vault', status: 'unreleased' }),
    fresh({ title: 'on it', pulsePlaylists: ['p_rap'] }),
  ];
  const titles = (id: string) => pitchableSongs(list(id)).map(({ title }) => title);
  expect(titles('p_rap')).toEqual(['0', '3', 'vault']);
  expect(titles('p_pop')).toEqual(['0', '3', 'vault', 'on it']);
});

test('a place brings fans, buzz and streams, and is given once', () => {
  const single = fresh({ quality: 100, platStreams: { ...noStreams(), pulse: 5 }, streams: 50 });
  Object.assign(state, { songs: [single], fans: 1_000, buzz: 900 });
  submitPulsePitch(list('p_hits'), single.id);
  // The song is still being reviewed for this list, so this call returns before it pays. The next
  // one is for another list, gets as far as paying and fails with 5 energy left.
  submitPulsePitch(list('p_hits'), single.id);
  expect(() => submitPulsePitch(list('p_pop'), single.id)).toThrow('Need 15 Energy to pitch.');
  vi.advanceTimersByTime(10_000);
  // 1,000 + 2,500 fans, 900 + 12 buzz and 20 - 15 energy: one gain and one payment, in spite of
  // three calls.
  expect(state).toMatchObject({ fans: 3_500, buzz: 912, energy: 5 });
  expect(single).toMatchObject({ streams: 60_050, pulsePlaylists: ['p_hits'] });
  // The place adds to the total only. The song's count for Pulse stays as it was.
  expect(single.platStreams.pulse).toBe(5);
  expect(page.toasts).toMatchObject([{ title: 'Pitch Sent' }]);
});

test.each(['unreleased', 'delisted'] as const)('a song that is %s gets its streams, too', (status) => {
  const single = song({ status, quality: 100, releasedWeek: WEEK });
  Object.assign(state, { songs: [single], buzz: 900 });
  submitPulsePitch(list('p_hits'), single.id);
  vi.advanceTimersByTime(10_000);
  expect(single).toMatchObject({ streams: 60_000, preReleaseDemand: 0 });
  // They are still there when the song comes out.
  bringOut(single);
  expect(single.streams).toBe(60_000);
});

// Covers two ways to lose a song: it leaves the career, or the whole career is replaced. 90 energy
// is enough for both pitches.
test('nothing comes of a song that is gone when the curators answer', () => {
  const single = fresh({ quality: 100 });
  Object.assign(state, { songs: [single], buzz: 900, energy: 90 });
  submitPulsePitch(list('p_hits'), single.id);
  state.songs = [];
  vi.advanceTimersByTime(10_000);
  state.songs = [single];
  submitPulsePitch(list('p_hits'), single.id);
  // The new career holds the very same song, so looking it up would succeed. The answer still
  // mustn't arrive, since the pitch was made in the career before.
  useCareer(career({ songs: [single] }));
  vi.advanceTimersByTime(10_000);
  expect(page.opened).toEqual([]);
  expect(single.pulsePlaylists).toEqual([]);
});
