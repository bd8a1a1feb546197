/*
 * Checks how the awards code words a player's week by setting up a career on a fixed day in 2031
 * and reading the text back. A table walks through one season, from no entries to the night
 * itself, and two further tests follow the list of coming nights and what attending one changes.
 * `useCareer` has to run before anything is read, because the functions under test take no date.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import type { Nomination } from '../../core/record/stage';
import { AWARD_SHOWS } from './award-shows.data';
import { cardStatus, featuredShow } from './calendar';
import { markAttended } from './record';
import { nightsAhead, seasonThisWeek } from './stake';

const gramophones = AWARD_SHOWS.find(({ id }) => id === 'grammy')!;

// `void` makes the hook return nothing, because Vitest would run a returned function as a cleanup.
beforeEach(() => void recordPage());

const entry = (awardId: string, status: Nomination['status']): Nomination =>
  ({ awardId, catId: 'one', status, year: 2031, submitted: true, isPlayer: true }) as Nomination;

// The weeks of entries, nominations and ceremony: 37, 44 and 48 for the Gramophones; 41, 44 and 46 for the ACAs.
test.each<[month: number, day: number, entries: Nomination[], says: string]>([
  [0, 1, [], ''],
  [9, 1, [], 'Entries open: Gramophones'],
  [10, 1, [], '2 shows are taking entries'],
  [10, 1, [entry('ama', 'pending')], 'Entries open: Gramophones'],
  [10, 1, [entry('ama', 'pending'), entry('grammy', 'pending')], '1 entry, shortlist in 3 weeks'],
  [10, 22, [entry('ama', 'rejected'), entry('grammy', 'pending')], ''],
  [11, 1, [entry('grammy', 'nominated')], '1 nomination, ceremony in 3 weeks'],
  [11, 15, [entry('grammy', 'nominated')], '1 nomination, ceremony next week'],
  [11, 22, [entry('grammy', 'nominated'), entry('grammy', 'nominated')], 'Tonight: 2 nominations'],
])('month %i, day %i: %o %s', (month, day, activeNominations, says) => {
  // Months count from 0, so 10 and 1 mean 1 November. That is week 41, and 44 - 41 gives
  // "shortlist in 3 weeks".
  useCareer(career({ date: new Date(2031, month, day), activeNominations }));
  expect(seasonThisWeek()).toBe(says);
});

test('a night is ahead from the shortlist on, until its week has come', () => {
  const on = (month: number, day: number) => {
    useCareer(
      career({ date: new Date(2031, month, day), activeNominations: [entry('grammy', 'nominated')] }),
    );
    return nightsAhead().map(({ line, inWeeks }) => `${line} in ${inWeeks}`);
  };
  // 1 December is week 45, and 48 - 45 gives 3. By 22 December the phase is `ceremony`, which the
  // list leaves out although the nomination is still there.
  expect([on(9, 1), on(11, 1), on(11, 22)]).toEqual([[], ['1 nomination in 3'], []]);
});

test('a night that was attended is no longer announced', () => {
  const activeNominations = [entry('grammy', 'nominated')];
  useCareer(career({ date: new Date(2031, 11, 22), activeNominations }));
  const told = () => [featuredShow().id, cardStatus(gramophones).text, seasonThisWeek()];
  expect(told()).toEqual(['grammy', 'Live tonight', 'Tonight: 1 nomination']);
  // The date and the nominations stay the same, so attending alone must explain the difference.
  markAttended('grammy', 2031);
  expect(told()).toEqual(['ihart', 'Season Closed', '']);
});
