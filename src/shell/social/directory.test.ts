/*
 * Checks the rows of the directory against the shipped pictures and the state of the career.
 */
import { existsSync } from 'node:fs';
import { expect, it } from 'vitest';
import { blankCareer } from '../../core/record/career';
import { replaceState, state } from '../../core/state';
import { directory } from './directory';
import { presence } from './figures';

/**
 * Builds the directory anew on each call, because `hasNews` is a plain value, worked out when the
 * rows are made.
 */
const rowOf = (name: string) => directory(presence()).find((row) => row.name === name);

it('has a shipped picture for every app', () => {
  const missing = directory(presence()).filter(({ mark }) => !existsSync(`public/assets/apps/${mark}.png`));
  expect(missing.map(({ name }) => name)).toEqual([]);
});

it('marks Chirp while either of its counters says that there is news', () => {
  replaceState(blankCareer());
  expect(rowOf('Chirp')?.hasNews).toBe(false);
  state.unreadChirps = 1;
  expect(rowOf('Chirp')?.hasNews).toBe(true);
});
