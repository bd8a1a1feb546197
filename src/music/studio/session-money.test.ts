import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { missingSessionMoney } from './session-money';

const offer = { id: 'job', wage: 1_000, reqType: 'none' } as never;
const job = (wage: number, weeksLeft: number) => ({ name: 'Barista', wage, weeksLeft }) as never;

test.each([
  ['nobody pays yet', 0, null, '. A job pays for it.'],
  [
    'one week is enough',
    4_996,
    job(1_000, 1),
    ', you have $4,996. Your job pays $1.0K when you tap Next Week.',
  ],
  ['it takes a while', 500, job(1_500, 3), ', you have $500. Your job pays $1.5K a week: 3 weeks to go.'],
  ['the job ends before', 500, job(1_500, 2), ', you have $500. Your job pays $1.5K a week.'],
])('who cannot pay for a session reads when they can: %s', (_what, cash, work, source) => {
  useCareer(career({ cash, job: work, availableJobs: [offer] }));
  expect(missingSessionMoney()).toEqual({
    line: `A session costs at least $5,000${source}`,
    needsJob: !work,
    saved: cash / 5_000,
  });
});

test('nobody is sent to a job that is not to be had', () => {
  useCareer(career({ availableJobs: [{ id: 'job', wage: 9_000, reqType: 'fans', reqVal: 500 } as never] }));
  expect(missingSessionMoney()).toMatchObject({
    needsJob: false,
    line: expect.stringContaining('No job fits you'),
  });
});
