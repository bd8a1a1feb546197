/*
 * Checks which activities a break closes and when the player hears about it. `onBreak` puts a
 * break with three weeks left into the state, and `cvtCareerActionAllowed` reads it from there.
 */
import { expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../testing/careers';
import type { BreakType } from '../core/record/career-evolution';
import { state } from '../core/state';
import type { Activity } from './career-breaks.data';
import { cvtCareerActionAllowed } from './career-guard';

const onBreak = (type: BreakType, active = true) =>
  useCareer(career({ careerEvolution: { break: { active, type, remainingWeeks: 3 } } as never }));

// A stored type without a plan falls back to the short break, so `tour` is closed and `fan` stays
// open.
it.each<[BreakType, Activity, boolean]>([
  ['short', 'cinema', true],
  ['full', 'cinema', false],
  ['full', 'fan', true],
  ['aggressive', 'fan', false],
  ['no longer known' as BreakType, 'tour', false],
  ['no longer known' as BreakType, 'fan', true],
])('a %s break leaves %s open: %s', (type, activity, isOpen) => {
  recordPage();
  onBreak(type);
  expect(cvtCareerActionAllowed(activity)).toBe(isOpen);
});

it('tells the player why not, once and only when it was a tap', () => {
  const page = recordPage();
  onBreak('full');
  expect(cvtCareerActionAllowed('social', true)).toBe(false);
  expect(page.toasts).toEqual([]);
  expect(cvtCareerActionAllowed('social')).toBe(false);
  // Two refused calls, one toast: the quiet one before it added nothing.
  expect(page.toasts).toEqual([
    { title: 'Paused during Full Break', message: 'This action unlocks in 3 weeks.', kind: 'warning' },
  ]);
  state.careerEvolution!.break.remainingWeeks = 1;
  cvtCareerActionAllowed('social');
  expect(page.toasts.at(-1)?.message).toBe('This action unlocks in 1 weeks.');
  // The type and the weeks are still stored, but `active` alone decides whether anything is
  // paused.
  onBreak('full', false);
  expect(cvtCareerActionAllowed('social')).toBe(true);
  useCareer(career());
  expect(cvtCareerActionAllowed('social')).toBe(true);
});
