/*
 * Tries the undo history on a small made-up piece of work, with `side` as something merely looked
 * at and `page` as something that starts the history anew.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { inWork } from '../../../core/in-work';
import { historyOf } from './history';

interface Poster {
  page: number;
  side: string;
  size: number;
  title: string;
}

const FRESH: Poster = { page: 2, side: 'front', size: 1, title: '' };
const poster = inWork<Poster>();
const history = historyOf(poster, { shown: ['side'], newWith: ['page'] });

beforeEach(() => {
  useCareer(career());
  poster.set(FRESH);
});

/**
 * Ending the step first makes all changes of one call a single step.
 */
const touch = (...changes: Partial<Poster>[]) => {
  history.endStep();
  for (const change of changes) poster.change(change);
};

it('takes back a whole slide at once, and shows the side that it was on', () => {
  touch({ title: 'TIDE' });
  touch({ size: 1.1 }, { size: 1.5 }, { size: 1.9 });
  touch({ side: 'back' });
  // Title and slide count, the turn to the back doesn't.
  expect(history.steps.value).toBe(2);
  history.undo();
  expect(poster.value).toMatchObject({ size: 1, side: 'front', title: 'TIDE' });
  touch({ size: 3 });
  history.undo();
  history.undo();
  // One undo more than there are steps, which must do nothing.
  history.undo();
  expect(poster.value).toMatchObject(FRESH);
  expect(history.steps.value).toBe(0);
});

it('never leads back to other work', () => {
  touch({ size: 2 });
  poster.change({ page: 3 });
  expect(history.steps.value).toBe(0);
  touch({ size: 4 });
  poster.set({ ...FRESH });
  expect(history.steps.value).toBe(0);
  touch({ size: 5 });
  useCareer(career());
  // The new career has left no work, and undo must not bring the old poster back.
  history.undo();
  expect([history.steps.value, poster.value]).toEqual([0, null]);
});
