/*
 * Checks which explanation whatWasMissing gives for a career in week 3 that holds one song or
 * none. The rows vary the state of that song and whether the artist is signed. Each expected text
 * only has to occur somewhere in the answer.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Song } from '../../core/record/song';
import { whatWasMissing } from './quiet-week';

/**
 * Week 4 is one after the week 3 of the career below, hence "next week" in the first row.
 */
const DATED = { title: 'Glass Tide', status: 'scheduled', releasedWeek: 4 } as const;

test.each<[what: string, single: Partial<Song> | null, isSigned: boolean, why: string]>([
  ['it has a date', DATED, false, '“Glass Tide” comes out next week.'],
  ['its label has allowed it', { ...DATED, approvalStatus: 'approved' }, true, 'comes out next week'],
  ['its label has not', DATED, true, "You can't release “Glass Tide” yet: Harbor hasn't heard it."],
  ['the label thinks', { ...DATED, approvalStatus: 'pending' }, true, 'Harbor is still listening.'],
  [
    'it lies in the vault',
    { ...DATED, status: 'unreleased' },
    false,
    'no one can hear it until you release it',
  ],
  ['there is none', null, false, "You haven't recorded a song yet."],
])('why nobody listened: %s', (_what, single, signed, why) => {
  const label = { ...career().label, signed, name: 'Harbor' };
  useCareer(career({ week: 3, label, songs: single ? [song(single)] : [] }));
  expect(whatWasMissing()).toContain(why);
});
