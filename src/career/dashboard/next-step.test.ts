import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Song } from '../../core/record/song';
import { nextStep } from './next-step';

const OLD = song({ releasedWeek: 5 });
const VAULT = song({ title: 'Waiting', status: 'unreleased' });
const called = { id: 1, outlet: { name: 'Local FM' } } as never;

test.each<[what: string, songs: Song[], calls: { requests?: never[]; scheduled?: never[] }, step?: string]>([
  ['four weeks after the last release the vault is opened', [OLD, VAULT], {}, 'release'],
  ['or filled', [OLD], { requests: [called] }, 'record'],
  ['while music is new, nothing presses', [OLD, VAULT, song({ releasedWeek: 6 })], {}],
  ['nor while it is planned', [OLD, VAULT, song({ status: 'scheduled' })], {}],
  ['then a request is answered', [song({ releasedWeek: 9 })], { requests: [called] }, 'interview'],
  ['who has agreed to talk does so first', [OLD, VAULT], { scheduled: [called] }, 'interview'],
])('what a week is good for: %s', (_what, songs, { requests = [], scheduled = [] }, step) => {
  useCareer(career({ week: 9, songs, interviews: { requests, scheduled, archive: [] } }));
  expect(nextStep()?.what).toBe(step);
});
