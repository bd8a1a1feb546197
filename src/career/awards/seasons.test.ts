import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { AWARD_SHOWS } from './award-shows.data';
import { holdTonightsShow, skipCeremony } from './night/stay-away';
import { generateNominations, hasWinners } from './season-lists';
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
  openAwardSeasons(show.submissionWeek + 1, []);
  const letters = state.emails.length;
  expect(state.emails.map(({ subject }) => subject)).toContain(`${show.name} — Submissions Now Open`);
  openAwardSeasons(show.submissionWeek + 1, []);
  expect([state.emails.length, page.toasts.length]).toEqual([letters, letters]);
  expect(Object.keys(state.awardSeasonFlags)).toContain('last_2030_open');
  expect(Object.keys(state.awardSeasonFlags)).not.toContain('old_2029_open');
});

it('tells every artist once that a show takes entries', () => {
  const show = AWARD_SHOWS[0]!;
  useCareer(career({ date: new Date(2031, 5, 1), week: 300 }));
  for (const week of [0, 1]) openAwardSeasons(show.submissionWeek + week, []);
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
    openAwardSeasons(38, []);
    return [state.activeNominations.length > 0, state.cash];
  };
  expect(begin(50_000)).toEqual([true, 45_000]);
  expect(begin(4_000)).toEqual([false, 4_000]);
  expect(page.toasts.at(-1)!.title).toBe('Auto-Submit Skipped');
  page.toasts.length = 0;
  openAwardSeasons(39, []);
  expect([page.toasts.map(({ title }) => title), state.activeNominations]).toEqual([
    ['Auto-Submit Skipped'],
    [],
  ]);
  page.toasts.length = 0;
  expect(begin(50_000, { break: { active: true, type: 'short', remainingWeeks: 3 } })).toEqual([
    false,
    50_000,
  ]);
  openAwardSeasons(39, []);
  expect(page.toasts.map(({ title }) => title)).toEqual([
    '🏆 Gramophones Submissions Open',
    'Paused during Short Reset',
    'Paused during Short Reset',
  ]);
});

it.each<[how: string, catIds: string[], stayAway: () => void, says: RegExp]>([
  [
    'closed the invitation',
    ['roty'],
    holdTonightsShow,
    /You missed The Gramophones\. Record of the Year went to \w/,
  ],
  // After weeks in prison, the date jumps from the middle of a month to the next one.
  ['never saw its week', ['roty'], () => {}, /You missed The Gramophones\. Record of the Year went to \w/],
  ['said no', ['roty', 'soty'], () => skipCeremony(AWARD_SHOWS[0]!), /didn't win any of the 2 awards/],
])('tells a nominee who %s how it ended, in the review of that week', (_how, catIds, stayAway, says) => {
  const show = AWARD_SHOWS[0]!;
  const activeNominations = catIds.map((catId) => ({
    awardId: show.id,
    catId,
    catName: catId,
    year: 2031,
    status: 'nominated',
    submitted: true,
    isPlayer: true,
    workType: 'song',
  }));
  useCareer(career({ date: new Date(2031, 11, 23), activeNominations: activeNominations as never }));
  generateNominations(show, 2031);
  stayAway();
  // The new year has begun.
  state.date = new Date(2032, 0, 1);
  const log: WeeklyEventLog = [];
  openAwardSeasons(1, log);
  const read = log.map(({ parts }) =>
    parts.map((part) => (typeof part === 'string' ? part : part.bold)).join(''),
  );
  expect(read).toEqual([expect.stringMatching(says)]);
  openAwardSeasons(2, log);
  expect([log.length, hasWinners(show, 2031)]).toEqual([1, true]);
});
