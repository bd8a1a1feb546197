/*
 * Checks which buttons a song offers in each state, with and without a label. Each case starts
 * from a fresh career, sets the label on it and compares the names of the buttons, including their
 * order.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { releaseActions } from './release-actions';

const DROP = ['Surprise drop now', 'Schedule release'];

beforeEach(() => {
  useCareer(career());
});

// The second value says whether a label has signed the player. An old rejection without a label
// must neither block the release nor offer a leak.
test.each([
  ['out', false, { status: 'released' }, []],
  ['in the vault', false, {}, DROP],
  ['scrapped after a leak', false, { status: 'scrapped' }, DROP],
  ['of nobody, whatever a label once said', false, { approvalStatus: 'rejected' }, DROP],
  ['scheduled', true, { status: 'scheduled', approvalStatus: 'approved' }, ['Cancel scheduled release']],
  ['scheduled since before the label came', true, { status: 'scheduled' }, ['Cancel scheduled release']],
  ['on vinyl alone', false, { physicalOnly: true, status: 'vinyl-exclusive' }, ['Open vinyl pressing']],
  [
    'on vinyl since before the label came',
    true,
    { physicalOnly: true, status: 'vinyl-exclusive' },
    ['Open vinyl pressing'],
  ],
  ['new to the label', true, {}, ['Pitch to Harbor']],
  ['on the desk of the label', true, { approvalStatus: 'pending' }, ['Under A&R review']],
  ['turned down', true, { approvalStatus: 'rejected' }, ['Pitch to label again', 'Leak it anyway']],
  ['cleared', true, { approvalStatus: 'approved' }, DROP],
] as const)('a song that is %s', (_, signed, fields, names) => {
  // The label keeps its name even when unsigned, so only the flag can make the difference.
  Object.assign(state.label, { signed, name: 'Harbor' });
  expect(releaseActions(song({ status: 'unreleased', ...fields })).map(({ name }) => name)).toEqual(names);
});
