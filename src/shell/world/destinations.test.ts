/*
 * Compares the line on the touring card with the text expected for several states of a career.
 * Each test sets up the career first, then changes `state`, and only then calls `line()`.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { tourOnSale } from '../../../testing/tours';
import { state } from '../../core/state';
import { WORLD_CARDS } from './destinations';

it('names the city that a tour plays next, however late it was booked', () => {
  useCareer(career({ week: 10 }));
  const tour = tourOnSale({ scale: 'small', seats: 500, price: 20, saleWeeks: 4, dates: 3 });
  state.tour = Object.assign(tour, { phase: 'on_road' });
  // Moves the last date to week 12, two weeks after the career's current week 10.
  tour.schedule.at(-1)!.scheduledWeek = 12;
  const { line } = WORLD_CARDS.find(({ key }) => key === 'tour')!;
  expect(line()).toBe(`On the road · ${tour.schedule.at(-1)!.city}`);
});

it.each([
  [
    'a break',
    { careerEvolution: { break: { active: true, type: 'short', remainingWeeks: 3 } } },
    'Paused during Short Reset',
  ],
  ['filming', { activeProduction: { weeks: 5, weeksDone: 2 } }, "You're filming for 3 more weeks"],
  ['an ordinary week', {}, 'Plan your next tour'],
])('says whether a tour can be planned during %s', (_when, now, line) => {
  // The row's fields are laid over a plain career, so a case differs from it only in what the row
  // names.
  useCareer(career({}));
  Object.assign(state, now);
  expect(WORLD_CARDS.find(({ key }) => key === 'tour')!.line()).toBe(line);
});
