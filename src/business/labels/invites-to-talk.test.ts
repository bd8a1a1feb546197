/*
 * Checks which call and which advice a signed artist gets as the relationship with the label
 * worsens. The cases run against the game's real state, which useCareer replaces each time.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { invitesToTalk } from './invites-to-talk';
import { useLabelPR } from './services';

/**
 * By default one album is owed, so the contract doesn't count as fulfilled.
 */
const signed = (relationship: number, { cash = 50_000, albumsLeft = 1 } = {}) =>
  career({
    cash,
    label: { ...career().label, signed: true, name: 'Corner Stage', tier: 1, relationship, albumsLeft },
  });

// The last case has the shelved score of 12 as well: a fulfilled contract goes before lost
// interest.
test.each([
  ['as long as the label likes them', signed(40), undefined, undefined],
  ['shortly before they are shelved', signed(31), 'Losing interest', 'about to shelve you'],
  ['on the shelf', signed(12), 'You are shelved', 'is holding your music back'],
  ['where they cannot pay for help', signed(12, { cash: 0 }), 'You are shelved', undefined],
  ['when nothing is owed any more', signed(12, { albumsLeft: 0 }), 'Contract fulfilled', 'Stay or go?'],
])('what an artist hears: %s', (_when, artist, call, why) => {
  useCareer(artist);
  expect(invitesToTalk()?.call).toBe(call);
  expect(invitesToTalk()?.advice?.why ?? '').toContain(why ?? '');
  // Needed because every text contains the empty string, so the line above passes without any
  // advice.
  expect(Boolean(invitesToTalk()?.advice)).toBe(why !== undefined);
});

test('what is advised helps, and is not advised twice a week', () => {
  useCareer(signed(12));
  useLabelPR('crisis');
  // Crisis help adds 15 to the 12, which is still too low to leave the shelf.
  expect(state.label.relationship).toBe(27);
  expect(invitesToTalk()).toMatchObject({ call: 'You are shelved', advice: undefined });
});
