/*
 * Checks the way of a pitch from the choice of songs through the score to the verdict. Time and
 * chance are both replaced, so the delayed answer comes when a test moves the clock and the luck
 * is the same on each run. The page is recorded, which lets the last test count the toasts and the
 * verdicts that were opened.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../../data/soundify-playlists.data';
import { judgePitch, pitchableSongs, pitchScore, submitPitch } from './pitch';

const list = (id: string) => SOUNDIFY_PLAYLISTS.find((playlist) => playlist.id === id)!;
const WEEK = 20;
let page: PageRecord;

beforeEach(() => {
  vi.useFakeTimers();
  // Chance gives a middling value, at which the editors refuse.
  setChance(() => 0.5);
  page = recordPage();
  useCareer(career({ week: WEEK, energy: 20, genre: 'Jazz' }));
  state.settings.mogulInfiniteEnergy = false;
});
// Both replacements reach beyond a single test, so they are undone after each one.
afterEach(() => {
  vi.useRealTimers();
  setChance(Math.random);
});

// An empty genre falls back to the career's Jazz, which is why "late" fits in the last row.
it.each<[genre: string, fits: string[]]>([
  ['Trap', ['rap']],
  ['Hip-Hop', ['rap']],
  ['Drill', []],
  ['K-Pop', ['pop']],
  ['Alté', ['rock', 'indie']],
  ['Afro-Pop', ['pop', 'afro']],
  ['', ['late']],
])('a song of the genre "%s" fits %j, and every playlist without one', (genre, fits) => {
  const single = song({ genre, quality: 80 });
  // Quality 80 gives 80 * 0.65 = 52 points. A fitting genre adds 8 and a wrong one takes 18, so
  // with few streams and little buzz the line at 52 parts the two.
  const fitting = SOUNDIFY_PLAYLISTS.filter((each) => pitchScore(each, single) > 52).map(({ id }) => id);
  // No genre is set down for these playlists, so a song of any genre fits them.
  const open = [
    'hits',
    'viral',
    'radar',
    'friday',
    'discover',
    'afrostation',
    'street',
    'soul',
    'rising',
    'rewind',
  ];
  expect(new Set(fitting)).toEqual(new Set([...fits, ...open]));
});

// The three refusals of "hits" test the order of the reasons. Its difficulty is 90, so quality 69
// falls below 90 - 20 and 70 does not. After that, buzz below 500 is blamed, and the vibe only
// when both are good enough.
it.each<[id: string, fields: Partial<Song>, buzz: number, answer: object]>([
  ['pop', { quality: 80, weeklyStreams: 10_000 }, 400, { accepted: true, boost: 7_700, weeks: 8 }],
  [
    'friday',
    { quality: 100, weeklyStreams: 999, releasedWeek: WEEK },
    0,
    { accepted: true, boost: 7_569, weeks: 2 },
  ],
  ['hits', { quality: 69 }, 400, { accepted: false, reason: "Production quality isn't high enough." }],
  ['hits', { quality: 70 }, 499, { accepted: false, reason: "Artist profile isn't big enough yet." }],
  ['hits', { quality: 70 }, 500, { accepted: false, reason: "It doesn't fit the vibe." }],
])('%s answers a song with %j and %i buzz', (id, fields, buzz, answer) => {
  state.buzz = buzz;
  const single = song(fields);
  const verdict = judgePitch(list(id), single);
  expect(verdict).toMatchObject(answer);
  expect(single.playlists).toEqual(verdict.accepted ? [id] : []);
  // Only a song that is taken brings the 500 fans and 10 buzz.
  expect([state.fans, state.buzz]).toEqual(verdict.accepted ? [500, buzz + 10] : [0, buzz]);
});

it('listens only to what is new or coming', () => {
  const aged = [0, 1, 2, 3, 4, 5].map((age) => song({ title: String(age), releasedWeek: WEEK - age }));
  // The scheduled song passes however far off its release is. The unreleased one has no date, and
  // the last is already on the lists asked about.
  state.songs = [
    ...aged,
    song({ title: 'coming', status: 'scheduled', releasedWeek: WEEK + 30 }),
    song({ title: 'unfinished', status: 'unreleased' }),
    song({ title: 'on it', releasedWeek: WEEK, playlists: ['friday', 'radar', 'hits'] }),
  ];
  const titles = (id: string) => pitchableSongs(list(id)).map(({ title }) => title);
  // The age must stay below the limit: 2 for "friday", 4 by default and 5 for "radar".
  expect(titles('friday')).toEqual(['0', '1', 'coming']);
  expect(titles('hits')).toEqual(['0', '1', '2', '3', 'coming']);
  expect(titles('radar')).toEqual(['0', '1', '2', '3', '4', 'coming']);
});

it('takes the energy at once and answers once, in the career that asked, about a song that is still there', () => {
  const single = song({ quality: 100, releasedWeek: WEEK });
  state.songs = [single];
  const pitch = () => submitPitch(list('rising'), single.id);
  pitch();
  expect(state.energy).toBe(5);
  // Far more than the 2 seconds an answer takes, so a second verdict would show up as well.
  vi.advanceTimersByTime(10_000);
  expect(page.opened).toMatchObject([['editorsVerdict', { accepted: true }]]);
  expect(page.toasts).toMatchObject([{ title: 'Pitch Sent' }]);

  state.week += 1;
  // Only 5 energy is left, and the payment throws before any answer is arranged.
  expect(pitch).toThrow('Need 15 Energy to pitch.');
  state.energy = 90;
  submitPitch(list('soul'), single.id);
  // The song vanishes while the editors are thinking, so no verdict follows.
  state.songs = [];
  vi.advanceTimersByTime(10_000);
  state.songs = [single];
  state.week += 1;
  submitPitch(list('soul'), single.id);
  // Here the song still exists but the career has changed, which drops the answer too.
  useCareer(career({ songs: [single] }));
  vi.advanceTimersByTime(10_000);
  expect(page.opened).toMatchObject([['editorsVerdict', { accepted: true }]]);
  expect(single.playlists).toEqual(['rising']);
});
