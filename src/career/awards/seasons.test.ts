/*
 * Drives openAwardSeasons through single weeks and reads the outcome from mails, toasts, flags,
 * cash and entries. The week is passed in by hand while the year comes from the career's date, so
 * the two needn't agree. Calling it again on the same career shows which steps are remembered and
 * which are tried again.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { AWARD_SHOWS } from './award-shows.data';
import { openAwardSeasons } from './seasons';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});

it('opens each season once, also when the date has jumped over its first week', () => {
  const show = AWARD_SHOWS[0]!;
  useCareer(
    career({
      date: new Date(2031, 5, 1),
      week: 300,
      songs: [song({ releasedWeek: 295 })],
      awardSeasonFlags: { old_2029_open: true, last_2030_open: true },
    }),
  );
  openAwardSeasons(show.submissionWeek + 1);
  const letters = state.emails.length;
  expect(state.emails.map(({ subject }) => subject)).toContain(`${show.name} — Submissions Now Open`);
  openAwardSeasons(show.submissionWeek + 1);
  // An opening sends one letter and one toast, so both counts match. The second call adds neither,
  // because the open flag is set.
  expect([state.emails.length, page.toasts.length]).toEqual([letters, letters]);
  expect(Object.keys(state.awardSeasonFlags)).toContain('last_2030_open');
  // Flags go once they are more than one year old: 2031 - 2030 = 1 stays, 2031 - 2029 = 2 is
  // removed.
  expect(Object.keys(state.awardSeasonFlags)).not.toContain('old_2029_open');
});

it('tells every artist once that a show takes entries', () => {
  const show = AWARD_SHOWS[0]!;
  useCareer(career({ date: new Date(2031, 5, 1), week: 300 }));
  for (const week of [0, 1]) openAwardSeasons(show.submissionWeek + week);
  const subjects = state.emails.map(({ subject }) => subject);
  expect(subjects.filter((subject) => subject === `${show.name} — Submissions Now Open`)).toHaveLength(1);
});

it('enters alone what fits, and says each week why it entered nothing', () => {
  const begin = (cash: number, careerEvolution = {}) => {
    useCareer(
      career({
        date: new Date(2031, 9, 3),
        week: 400,
        cash,
        songs: [song({ quality: 10, releasedWeek: 390 })],
        settings: { autoSubmitAwards: true },
        careerEvolution: careerEvolution as never,
      }),
    );
    openAwardSeasons(38);
    return [state.activeNominations.length > 0, state.cash];
  };
  // The entry costs 5,000 here, so 50,000 leaves 45,000, and the 4,000 of the next case can't pay
  // for it.
  expect(begin(50_000)).toEqual([true, 45_000]);
  expect(begin(4_000)).toEqual([false, 4_000]);
  expect(page.toasts.at(-1)!.title).toBe('Auto-Submit Skipped');
  page.toasts.length = 0;
  // A failed attempt leaves the auto flag unset, so the following week tries again and gives its
  // reason again.
  openAwardSeasons(39);
  expect([page.toasts.map(({ title }) => title), state.activeNominations]).toEqual([
    ['Auto-Submit Skipped'],
    [],
  ]);
  page.toasts.length = 0;
  expect(begin(50_000, { break: { active: true, type: 'short', remainingWeeks: 3 } })).toEqual([
    false,
    50_000,
  ]);
  openAwardSeasons(39);
  // begin starts a new career, so the opening is announced once more. Week 39 then adds just the
  // second pause message.
  expect(page.toasts.map(({ title }) => title)).toEqual([
    '🏆 Gramophones Submissions Open',
    'Paused during Short Reset',
    'Paused during Short Reset',
  ]);
});

it('never decides a ceremony that the player let go by', () => {
  const nomination = { awardId: 'grammy', catId: 'roty', year: 2031, status: 'nominated', isPlayer: true };
  useCareer(career({ date: new Date(2032, 0, 1), activeNominations: [nomination] as never }));
  openAwardSeasons(1);
  // The nomination stays as it was and no season is drawn up for it, although its year is over.
  expect([state.activeNominations, state.awardSeason]).toEqual([[nomination], {}]);
});
