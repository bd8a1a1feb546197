import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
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
    career({ date: new Date(2031, 5, 1), awardSeasonFlags: { old_2029_open: true, last_2030_open: true } }),
  );
  openAwardSeasons(show.submissionWeek + 1);
  const letters = state.emails.length;
  expect(state.emails.map(({ subject }) => subject)).toContain(`${show.name} — Submissions Now Open`);
  openAwardSeasons(show.submissionWeek + 1);
  expect([state.emails.length, page.toasts.length]).toEqual([letters, letters]);
  expect(Object.keys(state.awardSeasonFlags)).toContain('last_2030_open');
  expect(Object.keys(state.awardSeasonFlags)).not.toContain('old_2029_open');
});
