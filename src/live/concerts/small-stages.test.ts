/*
 * Checks which advice smallStages gives for a career, comparing the whole sentence the player
 * reads. Rows override single fields of a base career that is two concerts short of its next level
 * and can pay for the smallest venue. Its 4,000 fans rule out the open mic, so a row that blocks
 * the concert ends in undefined. The careerLevel 0 rows reach the open mic instead.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { performTourAction } from '../gigs/gigs';
import { smallStages } from './small-stages';

beforeEach(() => void recordPage());

const KNOWN = { week: 9, careerLevel: 1, cash: 500, fans: 4_000, songs: [song()] };
const concert = { type: 'concert' } as never;

test.each<[who: string, fields: Partial<Career>, advice: string | undefined]>([
  ['the next level asks for concerts', {}, 'The next level asks for 2 more. The Local Dive Bar costs $50.'],
  [
    'one is missing',
    { pastEvents: [concert] },
    'The next level asks for one more. The Local Dive Bar costs $50.',
  ],
  ['all were given', { pastEvents: [concert, concert] }, undefined],
  ['the last one was a week ago', { lastConcertWeek: 8 }, undefined],
  ['nobody can pay the house', { cash: 49 }, undefined],
  ['there is nothing to sing', { songs: [] }, undefined],
  [
    'few people know them',
    { careerLevel: 0, fans: 999 },
    '10 new fans and 5 buzz, for nothing but an evening.',
  ],
  ['ten fans change nothing', { careerLevel: 0, fans: 1_000 }, undefined],
])('a small stage for somebody where %s', (_who, fields, advice) => {
  useCareer(career({ ...KNOWN, ...fields }));
  expect(smallStages()?.advice?.why).toBe(advice);
});

it('asks for one evening a week', () => {
  // With 50 fans the open mic would be offered, and the ten it brings stay far below the limit, so
  // the evening already played is what silences the advice.
  useCareer(career({ ...KNOWN, careerLevel: 0, fans: 50 }));
  performTourAction('openmic');
  expect(smallStages()).toBeUndefined();
});
