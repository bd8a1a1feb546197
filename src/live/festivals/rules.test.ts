/*
 * Checks the festival calendar, the seeded draws, the pull with its odds and slots, and the
 * poster. Nearly all tests first set up a career through `useCareer`, since the calendar, the odds
 * and the poster read the running `state`; the poster test also swaps the artists in `CHART_DATA`.
 * Positions on the calendar of 52 are not weeks of the game: a game year has 48 weeks, so four
 * positions are skipped. The expected numbers are worked out for that mapping and change with it.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { CHART_DATA } from '../../core/chart-world';
import { ordinal } from '../../core/format';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { fesBill, fesBillAnnounced, fesLineup } from './bill';
import {
  fesAgo,
  fesDateLabel,
  fesDateRange,
  fesWeekOfYear,
  fesWoyOf,
  isPast,
  positionOf,
  weeksAway,
} from './calendar';
import { FESTIVAL_DB, fesById } from './catalogue.data';
import { fesOdds, fesPull, slotFor } from './pull';
import type { FestivalEntry, FestivalSlot } from './record';
import { _fesPick, _fesRnd, _fesSeed } from './seeds';

/**
 * The `!` only quiets the compiler for the list. Destructuring may still give undefined as far as
 * the types know, hence the `!` at each use below.
 */
const [sxse, thunder, glasto] = ['sxse', 'thunder', 'glasto'].map((id) => fesById(id)!);

const entry = (known: Partial<FestivalEntry>): FestivalEntry => ({
  fid: 'glasto',
  year: 2027,
  status: 'accepted',
  openedWeek: 17,
  odds: 50,
  slot: 'Undercard',
  result: null,
  ...known,
});

const industry = (): ChartArtist[] =>
  Array.from({ length: 40 }, (_, place) => ({
    id: `npc_${place}`,
    name: `Act ${place}`,
    pic: '',
    tier: (['indie', 'mid', 'major', 'superstar'] as const)[place % 4],
    totalFans: 0,
    buzz: 0,
    weeklyStreams: 0,
    chartScore: 0,
    rank: null,
    lastRank: null,
    peakRank: 100,
    weeksOnChart: 0,
  }));

test('the weeks of a game year lie spread over the festival calendar', () => {
  useCareer(career({ week: 60 }));
  const positions = Array.from({ length: 48 }, (_, week) => positionOf(week + 1));
  // Each skipped position pushes the later weeks on by one: week 7 lands on 8, week 19 on 21, and
  // week 48 on 52.
  expect([1, 7, 19, 31, 43, 48].map((week) => positions[week - 1])).toEqual([1, 8, 21, 34, 47, 52]);
  expect([7, 20, 33, 46].some((never) => positions.includes(never))).toBe(false);
  expect(fesWeekOfYear(new Date(2027, 11, 31))).toBe(52);
  // The current week is 60, so these lie −1, 4, 5 and 9 weeks back. A week that is still to come
  // reads as "Just now".
  expect([61, 56, 55, 51].map(fesAgo)).toEqual([
    'Just now',
    '4 weeks ago',
    'About a month ago',
    '2 months ago',
  ]);
  // 11, 12, 13 and 111 take "th" although they end in 1, 2 or 3.
  expect([1, 2, 3, 4, 11, 12, 13, 21, 111].map(ordinal).join(' ')).toBe(
    '1st 2nd 3rd 4th 11th 12th 13th 21st 111th',
  );
});

test('every festival week is a position on the calendar of 52', () => {
  // Week 49 is the first of the second year and maps to 1 again. Zero and NaN fall back to 1 too.
  expect([0, 1, 7, 48, 49, Number.NaN].map(fesWoyOf)).toEqual([1, 1, 8, 52, 1, 1]);
  useCareer(career({ week: 145, date: new Date(2027, 0, 1) }));
  expect([fesDateRange(glasto!), fesDateLabel(glasto!)]).toEqual(['Week 26, 2027', 'WEEK 26 · 2027']);
  expect([sxse, glasto].map((each) => weeksAway(each!))).toEqual([10, 25]);
  // In the week after it.
  useCareer(career({ date: new Date(2027, 2, 15) }));
  // March 15 is the 11th week of the game year, at position 12. SXSE plays at 11, so the next one
  // is 51 positions away.
  expect([fesWeekOfYear(), weeksAway(sxse!)]).toEqual([12, 51]);
  // Position 20 is skipped.
  const away = [15, 22].map((day) => {
    useCareer(career({ date: new Date(2027, 4, day - 7) }));
    return weeksAway(thunder!);
  });
  expect(away).toEqual([1, 51]);
});

test('a seed always draws the same', () => {
  // By hand for "abc": 97, then 97 × 31 + 98 = 3105, then 3105 × 31 + 99 = 96354.
  expect([_fesSeed('abc'), _fesRnd(0)]).toEqual([96354, 0]);
  // 7 % 3 gives index 1. −4.5 is rounded down to −5, and 5 % 3 gives index 2. The empty list
  // yields the empty text.
  expect([_fesPick(['a', 'b', 'c'], 7), _fesPick(['a', 'b', 'c'], -4.5), _fesPick([], 3)]).toEqual([
    'b',
    'c',
    '',
  ]);
});

test('the pull decides the odds and the slot', () => {
  useCareer(career({ fans: 0, buzz: 0, genre: 'Neo-Soul' }));
  expect(FESTIVAL_DB.map(fesOdds)).toEqual(FESTIVAL_DB.map(() => 3));

  const hits = [12, 40, 1].map((peakRank) => song({ status: 'released', peakRank }));
  // Near misses beside the hits: one peaked a single place below 40, the other has a high peak but
  // isn't released.
  const others = [song({ status: 'released', peakRank: 41 }), song({ status: 'unreleased', peakRank: 3 })];
  useCareer(
    career({ fans: 250_000, buzz: 2_000, careerLevel: 4, genre: 'Neo-Soul', songs: [...hits, ...others] }),
  );
  Object.assign(state.label, { signed: true, tier: 3 });
  expect(fesPull().score).toBeCloseTo(55.12, 2);
  expect([sxse, glasto, thunder].map((each) => fesOdds(each!))).toEqual([92, 12, 50]);
  // Both spellings must count as the festival's genre, which lifts the odds from 50 to 60.
  for (const spelling of ['Hip-Hop', 'Hip Hop']) {
    state.genre = spelling;
    expect(fesOdds(thunder!)).toBe(60);
  }
  // The step to the main stage of SXSE lies between 55.12 and 55.6. Glasto asks for more: even
  // 89.7 isn't enough to headline there.
  expect([sxse, thunder].map((each) => slotFor(each!, 55.12))).toEqual(['Undercard', 'Undercard']);
  expect([slotFor(sxse!, 55.6), slotFor(sxse!, 77.2), slotFor(glasto!, 89.7)]).toEqual([
    'Main Stage',
    'Headline',
    'Main Stage',
  ]);
});

test('a poster stays as it is, and has the player once, in the place of their slot', () => {
  useCareer(career({ name: 'Mara', date: new Date(2027, 5, 1) }));
  const acts = industry();
  CHART_DATA.artists = acts;
  const before = fesLineup(glasto!).map(({ name }) => name);
  expect(new Set(before).size).toBe(8);
  const sizes = fesLineup(glasto!).map(({ tier }) => ['superstar', 'major', 'mid', 'indie'].indexOf(tier!));
  // The default sort compares texts, which is fine here because the places in the list have one
  // digit.
  expect(sizes).toEqual([...sizes].sort());
  // The player now stands in the charts as well, but must neither push another act off the poster
  // nor change the order of the rest.
  CHART_DATA.artists = [{ ...acts[0]!, name: 'Mara', isPlayer: true }, ...acts];
  const placeOf = (slot: FestivalSlot) => {
    state.fes.entries = [entry({ slot })];
    expect(
      fesBill(glasto!)
        .filter(({ isPlayer }) => !isPlayer)
        .map(({ name }) => name),
    ).toEqual(before);
    return fesBill(glasto!).findIndex(({ name }) => name === 'Mara');
  };
  // The undercard comes after all eight other acts, hence place 8.
  expect([placeOf('Headline'), placeOf('Main Stage'), placeOf('Undercard')]).toEqual([0, 2, 8]);
  CHART_DATA.artists = [];
  // The booking from the last `placeOf` is still in the state, so the player alone is left on the
  // bill.
  expect(fesBill(glasto!)).toHaveLength(1);
});

/** Begins a career in the week at this place of the festival calendar. */
function beginAt(position: number): void {
  // The position must be one that a week falls on. For 7, 20, 33 or 46 nothing is found, and the
  // date below becomes invalid. Position 8 gives week 7, which is February 15.
  const week = Array.from({ length: 48 }, (_, each) => each + 1).find(
    (each) => positionOf(each) === position,
  )!;
  useCareer(career({ date: new Date(2027, Math.floor((week - 1) / 4), ((week - 1) % 4) * 7 + 1) }));
}

test('nobody sees a poster before the festival has decided', () => {
  const shownOn = (id: string, position: number): boolean => {
    beginAt(position);
    return fesBillAnnounced(fesById(id)!);
  };
  // SXSE decides at position 7, which is skipped, so its poster first shows at 8.
  expect([6, 8, 12, 13].map((position) => shownOn('sxse', position))).toEqual([false, true, true, false]);
  expect([47, 48, 52, 1].map((position) => shownOn('nye', position))).toEqual([false, true, true, false]);
  // The year can be given: last year's poster is out, next year's isn't, whatever the current
  // week.
  expect([fesBillAnnounced(sxse!, 2026), fesBillAnnounced(sxse!, 2028)]).toEqual([true, false]);
});

test('a festival is over from the week in which its poster comes down to the end of the year', () => {
  const isPastOn = (id: string, position: number): boolean => {
    beginAt(position);
    return isPast(fesById(id)!);
  };
  expect([6, 12, 13, 52].map((position) => isPastOn('sxse', position))).toEqual([false, false, true, true]);
  // This festival plays at position 52, so the year ends before it can be over.
  expect([1, 52].map((position) => isPastOn('nye', position))).toEqual([false, false]);
});
