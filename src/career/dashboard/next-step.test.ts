import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import type { Song } from '../../core/record/song';
import { nextStep } from './next-step';

const OLD = song({ releasedWeek: 5 });
const VAULT = song({ title: 'Waiting', status: 'unreleased' });
const PLANNED = song({ status: 'scheduled', releasedWeek: 12 });
const AWAITED = { ...PLANNED, promotionBudget: 900 };
const called = { id: 1, outlet: { name: 'Local FM' } } as never;
const pushed = (startWeek: number) => ({ postReleaseCampaigns: [{ startWeek } as never] });
const KNOWN = song({ releasedWeek: 6, ...pushed(7) });
const JOB = { job: { name: 'Barista' } as never };

test.each<[what: string, songs: Song[], fields: Partial<Career>, step?: string]>([
  ['four weeks after the last release the vault is opened', [OLD, VAULT], {}, 'release'],
  ['or filled', [OLD], calls({ requests: [called] }), 'record'],
  ['what is planned is made known', [OLD, VAULT, PLANNED], JOB, 'promote'],
  ['nothing presses once people wait for it', [OLD, VAULT, AWAITED], JOB],
  ['then a request is answered', [song({ releasedWeek: 9 })], calls({ requests: [called] }), 'interview'],
  ['who has agreed to talk does so first', [OLD, VAULT], calls({ scheduled: [called] }), 'interview'],
  ['a new song is made known', [OLD, song({ releasedWeek: 6 })], JOB, 'promote'],
  ['also once the first talk has died down', [song({ releasedWeek: 6, ...pushed(6) })], JOB, 'promote'],
  ['while people speak of it, the next one is recorded', [KNOWN], JOB, 'record'],
  ['and somebody has to pay for it', [KNOWN, VAULT], {}, 'work'],
  ['money brings the next level nearer', [KNOWN, VAULT], { ...JOB, cash: 10_000 }, 'win fans'],
  ['but not what a session costs', [KNOWN, VAULT], { ...JOB, cash: 9_999 }],
  ['nor where it would change little', [KNOWN, VAULT], { ...JOB, cash: 10_000, careerLevel: 1 }],
  ['nor where more fans put hits out of reach', [KNOWN, VAULT], { ...JOB, cash: 1e6, careerLevel: 2 }],
  ['nor where there are enough', [KNOWN, VAULT], { ...JOB, cash: 10_000, fans: 2_500 }],
])('what a week is good for: %s', (_what, songs, fields, step) => {
  useCareer(career({ week: 9, songs, ...fields }));
  expect(nextStep()?.what).toBe(step);
});

function calls(fields: { requests?: never[]; scheduled?: never[] }) {
  return { interviews: { requests: [], scheduled: [], archive: [], ...fields } };
}
