/*
 * Checks the hint shown to a player who can't afford a session: its text, whether a job is needed,
 * and the saved share of the $5,000.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { missingSessionMoney } from './session-money';

const offer = { id: 'job', wage: 1_000, reqType: 'none' } as never;
const job = (wage: number, weeksLeft: number) => ({ name: 'Barista', wage, weeksLeft }) as never;

// With $500 there is $4,500 missing, which takes three weeks at $1,500. A job with three weeks
// left gets that promise, one with two doesn't. At $4,996 a single wage covers the missing $4.
test.each([
  ['nobody pays yet', 0, null, '. A job will pay for it.'],
  [
    'one week is enough',
    4_996,
    job(1_000, 1),
    '. You have $4,996. Your job pays $1.0K when you tap Next Week.',
  ],
  [
    'it takes a while',
    500,
    job(1_500, 3),
    ". You have $500. Your job pays $1.5K a week, so you'll have it in 3 weeks.",
  ],
  ['the job ends before', 500, job(1_500, 2), '. You have $500. Your job pays $1.5K a week.'],
])('who cannot pay for a session reads when they can: %s', (_what, cash, work, source) => {
  useCareer(career({ cash, job: work, availableJobs: [offer] }));
  expect(missingSessionMoney()).toEqual({
    line: `A session costs at least $5,000${source}`,
    needsJob: !work,
    saved: cash / 5_000,
  });
});

// The only job asks for 500 fans, so it doesn't count as available despite its high wage.
test('nobody is sent to a job that is not to be had', () => {
  useCareer(career({ availableJobs: [{ id: 'job', wage: 9_000, reqType: 'fans', reqVal: 500 } as never] }));
  expect(missingSessionMoney()).toMatchObject({
    needsJob: false,
    line: expect.stringContaining('no job for you'),
  });
});
