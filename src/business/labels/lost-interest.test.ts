/*
 * Checks when a signed artist hears that the label is turning away, and when advice comes with it.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { lostInterest } from './lost-interest';
import { useLabelPR } from './services';

const signed = (relationship: number, cash = 50_000) =>
  career({ cash, label: { ...career().label, signed: true, name: 'Corner Stage', tier: 1, relationship } });

test.each([
  ['as long as the label likes them', signed(40), undefined, undefined],
  ['shortly before they are shelved', signed(31), 'Losing interest', 'about to shelve you'],
  ['on the shelf', signed(12), 'You are shelved', 'hides your music'],
  ['where they cannot pay for help', signed(12, 0), 'You are shelved', undefined],
])('what an artist hears: %s', (_when, artist, call, why) => {
  useCareer(artist);
  expect(lostInterest()?.call).toBe(call);
  expect(lostInterest()?.advice?.why ?? '').toContain(why ?? '');
  // Every string contains the empty string, so the line above passes without any advice. This one
  // proves that it is really missing.
  expect(Boolean(lostInterest()?.advice)).toBe(why !== undefined);
});

test('what is advised helps, and is not advised twice a week', () => {
  useCareer(signed(12));
  useLabelPR('crisis');
  // Crisis management adds 15 to 12. That is still too low to leave the shelf, so the warning
  // stays while the advice goes.
  expect(state.label.relationship).toBe(27);
  expect(lostInterest()).toMatchObject({ call: 'You are shelved', advice: undefined });
});
