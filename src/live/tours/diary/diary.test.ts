/*
 * Checks the sentences that the game tells about a tour: the story of each night, the weekly news,
 * the view before the doors open, and their translations. Most tests build a career and a tour on
 * sale, then either play it through with `live` or set the sales by hand to reach one exact case.
 * They work on the shared `state`, so each test sets up its own career first.
 */
import { readFileSync } from 'node:fs';
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../../testing/careers';
import { tourOnSale } from '../../../../testing/tours';
import { worded } from '../../../common/worded';
import { seededChance, setChance } from '../../../core/chance';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { speak } from '../../../i18n/translate';
import { cvtTourSellWeek } from '../sell-week';
import { settleShow } from '../settle-show';
import { outside } from './doors';
import { HOUSE, ONCE, SHOW, SOMETIMES } from './nights.data';
import { QUEUE, QUIET, SALE, TRAVEL } from './road.data';
import { asWay, journeyOf, kilometres } from './way';
import { newsFromTheRoad } from './week-news';

// The fixed seed makes the random picks repeatable, so a failure can be reproduced.
beforeEach(() => {
  recordPage();
  setChance(seededChance(5));
});

/**
 * Traces of a gap that was not filled: a name still in braces, a missing value, or quotation marks
 * around nothing.
 */
const GAP = /\{\w+\}|undefined|“”|\bNaN\b/;

/** Sells tickets for six weeks, then plays two shows a week. */
function live(fans: number, seats: number, dates: number): Tour {
  useCareer(
    career({ fans, buzz: fans / 40, cash: 1e9, country: 'UK', songs: [1, 2, 3, 4, 5].map(() => song()) }),
  );
  const tour = tourOnSale({ scale: 'small', seats, price: 15, saleWeeks: 6, dates });
  state.tour = tour;
  // Six rounds, to match `saleWeeks: 6` above.
  for (let week = 0; week < 6; week++) {
    state.week += 1;
    cvtTourSellWeek();
  }
  tour.phase = 'on_road';
  // The loop jumps from date to date instead of running whole weeks, so it has to reset
  // showsThisWeek itself when the week changes. Two shows in the same week keep the count.
  for (const { id, scheduledWeek } of tour.schedule) {
    if (state.week !== scheduledWeek) tour.showsThisWeek = 0;
    state.week = scheduledWeek;
    settleShow(id);
  }
  return tour;
}

// The two cases lie on either side of the 8,000 people from which a crowd gets other sentences.
it.each([
  ['newcomer', 300, 700],
  ['star', 20e6, 18_000],
])('tells each of the twenty nights of a %s in other words', (_who, fans, seats) => {
  const stories = live(fans, seats, 20).schedule.map(({ story }) => story!);
  expect(new Set(stories).size).toBe(20);
  expect(stories.filter((story) => !story || GAP.test(story))).toEqual([]);
  expect(stories[0]).toContain('first');
  expect(state.stageNights.some(({ news }) => news.startsWith(stories[3]!))).toBe(true);
});

// Three dates leave only two played shows before the last one, and a last night needs three.
it.each([
  [3, false],
  [4, true],
])('makes a last night of the end of a tour with %i dates: %s', (dates, isSaid) => {
  const last = live(300, 700, dates).schedule.at(-1)!;
  // Keeps the fixed words before the first gap or quotation. A line that began with a gap would
  // leave an empty string, which every story starts with, and the case of 3 dates would fail.
  const words = ONCE.last.map((line) => line.split(/[{“]/)[0]!);
  expect(words.some((begin) => last.story!.startsWith(begin))).toBe(isSaid);
});

it('says once that every night is sold out, and again when there are more nights', () => {
  useCareer(career({ fans: 40_000, songs: [song()] }));
  const tour = tourOnSale({ scale: 'small', seats: 700, price: 15, saleWeeks: 6, dates: 2 });
  state.tour = tour;
  // Puts the whole capacity on the first line and clears the others, so the total is exactly full.
  const sellOut = () => {
    for (const { inventory, maxCapacity } of tour.schedule) {
      for (const line of inventory!.lines) line.sold = 0;
      inventory!.lines[0]!.sold = maxCapacity;
    }
  };
  sellOut();
  expect([newsFromTheRoad(), newsFromTheRoad()]).toEqual([expect.any(String), null]);
  // The copy is sold out too, so now three nights are full instead of two.
  tour.schedule.push(structuredClone(tour.schedule[0]!));
  expect(newsFromTheRoad()).toEqual(expect.any(String));
});

it('names each city that is sold out once', () => {
  useCareer(career({ fans: 40_000, songs: [song()] }));
  const tour = tourOnSale({ scale: 'small', seats: 700, price: 15, saleWeeks: 6, dates: 3 });
  state.tour = tour;
  // Full, one ticket short, and far from full: 699 of 700 must not count as sold out.
  const sold = [700, 699, 400];
  for (const [place, { inventory }] of tour.schedule.entries()) inventory!.lines[0]!.sold = sold[place]!;
  const news = Array.from({ length: 12 }, () => {
    tour.weeksSelling += 1;
    return newsFromTheRoad();
  });
  // A week may bring no news, hence the `?.`. In twelve weeks the full city is named once, the
  // other never.
  const [first, second] = tour.schedule.map(({ city }) => news.filter((line) => line?.includes(city)).length);
  expect([first, second]).toEqual([1, 0]);
});

it('has something to tell of the weeks of sale and travel, and of each evening before the doors open', () => {
  useCareer(career({ fans: 40_000, buzz: 90, country: 'SE', songs: [song()] }));
  const tour = tourOnSale({ scale: 'small', seats: 700, price: 15, saleWeeks: 6, dates: 6 });
  state.tour = tour;
  const news = Array.from({ length: 6 }, () => {
    tour.weeksSelling += 1;
    const told = newsFromTheRoad();
    state.week += 1;
    cvtTourSellWeek();
    return told;
  });
  expect(new Set(news).size).toBe(6);
  // `outside` moves one line further with each date, so the first four should not repeat.
  const evenings = tour.schedule.slice(0, 4).map((stop) => outside(tour, stop));
  expect(new Set(evenings).size).toBe(4);
  tour.phase = 'on_road';
  settleShow(tour.schedule[0]!.id);
  expect([...news, ...evenings, newsFromTheRoad()].filter((line) => !line || GAP.test(line))).toEqual([]);
});

it.each(['de', 'ko'])('tells every line in the language of the player: %s', (code) => {
  // The path is relative, so the tests must run from the root of the project.
  const texts: Record<string, string> = JSON.parse(readFileSync(`src/i18n/texts/${code}.json`, 'utf8'));
  useCareer(career({ songs: [song({ title: 'Home' }), song({ title: 'Glass Tide' })] }));
  speak(texts, code);
  const names = { city: 'Berlin', venue: 'Rope Factory', song: 'Glass Tide', known: 'Home', guest: 'Odette' };
  const words = {
    ...names,
    opener: 'Rust',
    people: '18,400',
    way: '190 km',
    sold: 320,
    seats: 700,
    all: 980,
  };
  // Takes the lines out of all eight tables, whatever their keys are.
  const lines = [ONCE, SOMETIMES, SHOW, HOUSE, TRAVEL, SALE, QUEUE, QUIET].flatMap((table) =>
    Object.values<readonly string[]>(table).flat(),
  );
  const shown = lines.map((line) => [line, inLanguage(worded(line, words))] as const);
  // Switches the language off once all lines are told, so the checks below don't run in it.
  speak(null);
  // A line counts as told if it differs from the English one, has no Korean particle such as (를)
  // left in brackets, and contains each name whose gap it has. The city is compared in its
  // translated form.
  const isTold = (line: string, told: string) =>
    told !== worded(line, words) &&
    !/\((?:를|가|는|와|로)\)/.test(told) &&
    Object.entries({ ...names, city: texts[names.city]! }).every(
      ([gap, name]) => !line.includes(`{${gap}}`) || told.includes(name),
    );
  // Without this, tables that yield no lines would pass the next check unnoticed.
  expect(lines.length).toBeGreaterThan(150);
  expect(shown.filter(([line, told]) => !isTold(line, told))).toEqual([]);
});

// The same distance reads 340 km for a player from SE and 210 miles for one from the US.
it('measures the way as people at home do', () => {
  useCareer(career({ country: 'SE' }));
  expect(kilometres('London', 'Paris')).toBeGreaterThan(320);
  expect(asWay(kilometres('London', 'Paris'))).toBe('340 km');
  state.country = 'US';
  expect(asWay(kilometres('London', 'Paris'))).toBe('210 miles');
  expect(journeyOf([])).toBe('');
});
