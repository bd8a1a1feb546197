/*
 * Checks the featured show with its status text, the dates of a season and the count of editions
 * against fixed results. Weeks are passed in, so the current game week plays no part.
 */
import { expect, test } from 'vitest';
import { AWARD_SHOWS } from './award-shows.data';
import { editionOf, featuredShow, featuredStatus, SHOWS_OF_THE_YEAR, seasonDates } from './calendar';

test.each([
  [1, 5, 'ihart', 'Upcoming season'],
  [6, 8, 'ihart', 'Submissions open'],
  [9, 12, 'ihart', 'Voting open now'],
  // Another show is voting in the same week.
  [13, 13, 'ihart', 'Ceremony tonight'],
  [14, 16, 'billboard', 'Voting open now'],
  [18, 23, 'vma', 'Submissions open'],
  [28, 28, 'vma', 'Ceremony tonight'],
  [29, 30, 'bet', 'Voting open now'],
  [32, 40, 'ama', 'Upcoming season'],
  [41, 43, 'ama', 'Submissions open'],
  [44, 45, 'ama', 'Voting open now'],
  [46, 46, 'ama', 'Ceremony tonight'],
  [47, 47, 'grammy', 'Voting open now'],
  [48, 48, 'grammy', 'Ceremony tonight'],
])('from week %i to week %i, "%s" is at the top: %s', (from, to, id, status) => {
  // Only both ends of a range are tested, not the weeks between them.
  for (const week of [from, to]) {
    const show = featuredShow(week);
    expect([show.id, featuredStatus(show, week)]).toEqual([id, status]);
  }
});

test('a season is dated in weeks of its months', () => {
  // With four weeks to a month, week 6 is Feb wk2 and week 13 is Apr wk1.
  expect(seasonDates(SHOWS_OF_THE_YEAR[0]!)).toBe('Feb wk2 – Apr wk1');
  expect(seasonDates(AWARD_SHOWS[0]!)).toBe('Oct wk1 – Dec wk4');
});

// Years before 2024 still give 1st. 11 and 111 end in "th", but 21 in "st".
test.each([
  [2020, '1st'],
  [2024, '1st'],
  [2025, '2nd'],
  [2034, '11th'],
  [2044, '21st'],
  [2134, '111th'],
])('in %i a show takes place for the %s time', (year, edition) => {
  expect(editionOf(year)).toBe(edition);
});
