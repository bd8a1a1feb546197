/*
 * Checks when a failed part of a save becomes a warning to the player. The failure counts and the
 * warning outlast a test, so each test calls forgetOutcomes before it notes anything, which
 * empties the counts or leaves one failure on the career.
 */
import { expect, test } from 'vitest';
import { forgetOutcomes, noteOutcome, noteSilence, saveTrouble } from './trouble';

test('the next career is only expected to fail if the last one did, not if a picture was missing', () => {
  for (const missing of ['career', 'pictures'] as const) {
    saveTrouble.set({ since: 5, missing, reason: 'full' });
    forgetOutcomes();
    expect(saveTrouble.value?.missing).toBe(missing === 'career' ? missing : undefined);
  }
});

test('the next career is only said to be unsaved once it has failed itself, and nothing is said once it is stored', () => {
  saveTrouble.set({ since: 5, missing: 'career', reason: 'full' });
  forgetOutcomes();
  noteOutcome('charts', true, 9);
  expect(saveTrouble.value?.since).toBeNull();
  noteOutcome('career', false, 9);
  expect(saveTrouble.value).toMatchObject({ since: 9, missing: 'career' });

  forgetOutcomes();
  noteOutcome('charts', false, 9);
  expect(saveTrouble.value?.since).toBeNull();
  noteOutcome('career', true, 9);
  expect(saveTrouble.value).toBeNull();
});

test('while nobody knows whether the career is stored, nothing else is said to be missing', () => {
  forgetOutcomes();
  noteSilence(30);
  noteOutcome('charts', false, 30);
  expect(saveTrouble.value).toMatchObject({ missing: 'career', reason: 'slow' });
  // The silence has set since to 30, so one failure is now enough. The charts failed once in the
  // meantime and are named as soon as the career is stored.
  noteOutcome('career', true, 30);
  expect(saveTrouble.value?.missing).toBe('charts');
});

test('if charts and pictures are missing, the player hears of the pictures', () => {
  forgetOutcomes();
  for (let failures = 0; failures < 2; failures++)
    for (const part of ['charts', 'pictures'] as const) noteOutcome(part, false, 5);
  expect(saveTrouble.value?.missing).toBe('pictures');
});
