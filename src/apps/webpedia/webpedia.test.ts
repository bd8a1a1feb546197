/*
 * Checks the figures, records, timeline and search of the encyclopedia against one small career.
 * Before each test, `beforeEach` sets up four songs and two weeks of the Hot 100; the tests then
 * add projects, awards, tours or festivals straight to the state. The expected values follow from
 * these few numbers, so a change to a shared song can affect several tests.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { gameDay } from '../../core/calendar';
import { firstYear } from '../../core/past-weeks';
import type { ChartWeek } from '../../core/record/chart';
import { state } from '../../core/state';
import '../../live/festivals/record';
import { saveBirthName } from './birth-name';
import { careerFacts, tracksOf } from './career-facts';
import { chartRecords } from './records';
import { everything, found } from './search';
import { timelineEvents, yearsOf } from './timeline';

/**
 * Builds one week of a chart from pairs of id and rank, with all rows belonging to the player.
 */
const week = (...places: [id: number, rank: number][]): ChartWeek =>
  places.map(([id, rank]) => ({ id, rank, isPlayer: true })) as never;

const HIT = song({
  id: 1,
  title: 'Air',
  streams: 900,
  releasedWeek: 50,
  officialDebutStreams: 70,
  bestRank: 1,
});
const OLD = song({ id: 2, title: 'Salt', streams: 4_000, releasedWeek: 3, bestRank: 40 });
/**
 * Would win every comparison of streams, so a record or sum that lets unreleased songs in shows at
 * once.
 */
const HIDDEN = song({ id: 3, title: 'Vault', status: 'unreleased', streams: 9e9 });
const FEATURE = song({ id: 4, title: 'Theirs', guestFeature: true, streams: 100, releasedWeek: 2 });

beforeEach(() => {
  useCareer(career({ week: 60, date: gameDay(2025, 3), songs: [HIT, OLD, HIDDEN, FEATURE] }));
  // Air is at 1 and then at 12, Salt only once at 40. Theirs never charts, which is why its peak
  // is null below.
  state.chartHistory.hot100 = [week([1, 1]), week([1, 12], [2, 40])] as never;
});

it('writes of all songs that are out, with the best place they ever had', () => {
  const { songs, streams, numberOnes, topTen, charted } = careerFacts();
  expect(songs.map(({ song, peak }) => [song.title, peak])).toEqual([
    ['Salt', 40],
    ['Air', 1],
    ['Theirs', null],
  ]);
  // 900 + 4,000 + 100 streams make 5,000, without the unreleased song.
  expect({ streams, numberOnes, topTen, charted }).toEqual({
    streams: 5_000,
    numberOnes: 1,
    topTen: 1,
    charted: 2,
  });
});

it('a deluxe edition has an article about its own tracks, a compilation about all that it lists', () => {
  const album = project({ id: 20, status: 'released' });
  const deluxe = project({ id: 21, status: 'released', isDeluxe: true, parentId: 20 });
  const best = project({ id: 22, status: 'released', isCompilation: true, songs: [5, 6] });
  state.projects = [album, deluxe, best];
  state.songs = [
    song({ id: 5, title: 'Old', project: 20 }),
    song({ id: 6, title: 'Bonus', project: 21 }),
    song({ id: 7, title: 'Not yet', project: 21, status: 'unreleased' }),
  ];
  // The deluxe edition leaves out 'Old', which belongs to its parent, and the track that isn't
  // out. The compilation follows its `songs` list, though both songs belong to other projects.
  expect(state.projects.map((each) => tracksOf(each).map(({ title }) => title))).toEqual([
    ['Old'],
    ['Bonus'],
    ['Old', 'Bonus'],
  ]);
});

// The pairs fit years of 48 weeks: week 48 still lies in 2024 and week 49 in 2025. Week 700 comes
// 699 weeks after the first, which is 14 full years (672 weeks) and a part, hence 2038.
it.each([
  [48, gameDay(2024, 11)],
  [49, gameDay(2025)],
  [700, gameDay(2038, 6)],
])('a career in its week %d began in 2024', (week, date) => {
  Object.assign(state, { week, date });
  expect(firstYear()).toBe(2024);
});

it('keeps records, always in the same order', () => {
  const all = chartRecords();
  // The order matters here: song debut, project debut, most-streamed song. 70 is the saved debut
  // of Air, and 4,000 streams are written as 4.0K.
  expect(all.slice(0, 3).map(({ figure }) => figure)).toEqual(['70', 'Not recorded', '4.0K']);
  const records = Object.fromEntries(all.map(({ name, figure, holder }) => [name, [figure, holder]]));
  expect(records).toMatchObject({
    'Biggest exact song debut': ['70', 'Air'],
    'Biggest exact project debut': ['Not recorded', 'No exact first-week record'],
    'Most-streamed song': ['4.0K', 'Salt'],
    'Best Hot 100 peak': ['#1', 'Air'],
    'Most weeks at No. 1': ['1 week', 'Air'],
    'Top 10 singles': ['1', 'From saved Hot 100 performance'],
  });
});

it('tells the career by year, newest first, without what has no year', () => {
  state.projects = [project({ id: 9, title: 'Water', status: 'released', releasedWeek: 50 })];
  // Year 0 keeps this award out of the timeline, but the search still finds it, with the line
  // 'Year not recorded'.
  state.myAwards = [{ id: 'grammy', uniqueId: 1, year: 0, category: 'Best Song', title: 'Air', img: null }];
  state.tourHistory = [{ name: 'First Lights', year: 2024, cancelled: true }] as never;
  state.fes.entries = [
    { fid: 'gone', year: 2024, status: 'performed' },
    { fid: 'other', year: 2024, status: 'rejected' },
  ] as never;
  // Films aren't among the sources of the timeline, so this one must not appear.
  state.movies = [{ id: 'film-1', title: 'Dusk', year: 2025, releasedWeek: 60 }] as never;
  const events = timelineEvents();
  expect(events.map(({ year, type, title }) => `${year} ${type} ${title}`)).toEqual([
    '2025 Release Air',
    '2025 Project Water',
    '2024 Release Salt',
    '2024 Release Theirs',
    '2024 Cancelled tour First Lights',
    '2024 Festival gone',
  ]);
  expect(yearsOf(events)).toEqual([2025, 2024]);

  const titles = (query: string) => found(everything(), query).map(({ title }) => title);
  // 'award' matches the kind and 'NOT' the line, whatever the case of the letters and the spaces
  // around them.
  expect(titles(' award NOT ')).toEqual(['Best Song']);
  expect(titles('2024 song')).toEqual(['Salt', 'Theirs']);
  // The word occurs only in the lines of songs, and the hits keep the order of the items.
  expect(titles('streams')).toEqual(['Air', 'Salt', 'Theirs']);
});

it('keeps a birth name short, and a blank one private', () => {
  // The spaces have to go before the cut: cutting to 80 first would leave only 78 letters.
  saveBirthName(`  ${'N'.repeat(90)}`);
  expect(state.birthName).toBe('N'.repeat(80));
  saveBirthName('   ');
  expect(state.birthName).toBe('');
});
