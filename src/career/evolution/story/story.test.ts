/*
 * Checks the names of chapters, the titles of career years and what fans say, on small careers
 * made for each test. `begin` puts a career into the shared state and fills its listener curve,
 * and the tests then change that state further before they read a result. Chance is fixed at 0.5
 * during each test, so random choices don't vary from run to run.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { gameDay } from '../../../core/calendar';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { ArcPoint } from '../../../core/record/career-evolution';
import { state } from '../../../core/state';
import { voiceOf } from '../fans/voices';
import { cvtEnsureCareerEvolution } from '../record';
import { chapterNow } from './chapter';
import { careerYears } from './years';

beforeEach(() => {
  recordPage();
  setChance(() => 0.5);
});
// The source of chance is shared, so the fixed value would otherwise stay on after the test.
afterEach(() => setChance(Math.random));

/** A career with these monthly listeners, month by month and now. */
function begin(months: readonly number[], listeners: number, fields: Partial<Career> = {}) {
  // The present is one week after the last point of the curve: five months end in week 20, so now
  // is week 21.
  const week = 4 * months.length + 1;
  useCareer(
    career({
      week,
      listeners,
      fans: 9_000,
      songs: [song({ title: 'Tide', releasedWeek: week - 2 })],
      ...fields,
    }),
  );
  const evolution = cvtEnsureCareerEvolution();
  // Replaces the curve in the career's own record, which is why later calls of `careerYears` see
  // it. The points lie in weeks 4, 8, 12 and so on.
  evolution.arc = months.map((count, past): ArcPoint => ({ week: 4 * (past + 1), listeners: count }));
  return evolution;
}

// The last four rows start from the same 900 listeners, so only the later months and the present
// number tell their chapters apart.
test.each<[months: number[], now: number, name: string]>([
  [[0], 0, 'Just getting started'],
  [[10, 20, 40, 80, 90], 200, 'At your peak'],
  [[900, 200, 200, 200, 200], 300, 'On the rise'],
  [[900, 900, 900, 900, 700], 500, 'Fading from view'],
  [[900, 300, 300, 300, 300], 300, 'After the peak'],
  [[900, 800, 800, 800, 800], 800, 'A steady crowd'],
])('%j listeners and now %i: %s', (months, now, name) => {
  begin(months, now);
  expect(chapterNow().name).toBe(name);
});

test('each year is named by what it was', () => {
  // These replace the default song of `begin`. “Salt (Acoustic)” has ten times the streams of
  // “Salt”, but its `originalId` keeps it from naming the year.
  const songs = [
    song({ title: 'Low', releasedWeek: 3, streams: 50 }),
    song({ title: 'Salt', releasedWeek: 60, streams: 90 }),
    song({ title: 'Salt (Acoustic)', releasedWeek: 61, streams: 900, originalId: 5 }),
    song({ title: 'Neon', releasedWeek: 200, peakRank: 1 }),
  ];
  // The steps from 100 to 120 to 140 stay below double, so no year becomes a breakthrough. The
  // highest point falls into 2033, where the first number one takes precedence over the peak.
  const months = Array.from({ length: 60 }, (_, month) => (month < 12 ? 100 : month < 48 ? 120 : 140));
  begin(months, 130, { songs, date: new Date(2034, 0, 1) });
  expect(careerYears().map(({ year, title }) => [year, title])).toEqual([
    [2034, 'Still to be written'],
    [2033, 'The first number one'],
    [2032, 'A year of silence'],
    [2031, 'A year of silence'],
    [2030, 'The year of “Salt”'],
    [2029, 'Where it began'],
  ]);
});

test('a long time in prison adds no year before the career', () => {
  begin([100], 100, { songs: [song({ releasedWeek: 55 })] });
  // Of the 100 weeks, 49 were served in prison. Counted as ordinary 48-week years, 100 weeks would
  // reach into a third year, 2023, before the career began.
  const prisonTerms = [{ job: '', year: 2024, week: 2, served: 49 }];
  // Must come after `begin`, which sets the week to 5 for a single month.
  Object.assign(state, { week: 100, date: gameDay(2025, 11, 22), prisonTerms });
  expect(careerYears().map(({ year, line }) => [year, line])).toEqual([
    [2025, '1 song'],
    [2024, 'No new music'],
  ]);
});

// The first year is over, and this many months of the second.
test.each([
  [1, 1, false],
  [5, 11, false],
  [6, 11, true],
  [6, 7, true],
])('%i months away of %i make a year away: %s', (away, known, isYearAway) => {
  const { arc } = begin(Array(12 + known).fill(100), 100);
  // The first 12 points belong to the first year, which has its own title whatever happens in it.
  // So the absence starts at index 12.
  for (const point of arc.slice(12, 12 + away)) point.isAway = true;
  expect(careerYears()[0]!.title === 'A year away').toBe(isYearAway);
});

test('fans speak of songs that can be heard, and nobody says the same again within half a year', () => {
  begin([900], 900);
  const heard = new Set<string>();
  // Twelve turns of two weeks make 24 weeks, and each must bring a new text.
  for (let turn = 0; turn < 12; turn++) {
    heard.add(voiceOf('superfans')!.text);
    state.week += 2;
  }
  expect(heard.size).toBe(12);
  // A brace left in the text would be a placeholder that nobody filled.
  expect([...heard].join()).not.toMatch(/[{}]/);
  // This is the only song of the career, so the fans have nothing left to speak of.
  state.songs[0]!.status = 'delisted';
  expect(voiceOf('superfans')).toBeUndefined();
});
