/*
 * Drives a small wizard built by `inSteps` over a real draft, with mocks in place of finishing and
 * closing. The tests share `kite` and `way`, so each begins by setting the draft to the state it
 * needs, then moves with `goOn` and `stepBack` and reads the place back with `at`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { inWork } from '../../core/in-work';
import { Refusal } from '../../core/refusal';
import { inSteps } from './in-steps';

interface Kite {
  step: number;
  title: string;
  hasTail?: boolean;
}

const plain: Kite = { step: 1, title: '' };
const kite = inWork<Kite>();
const finish = vi.fn();
/**
 * Empties the draft as a wizard does that throws its work away. Clearing the mocks before each
 * test forgets their calls but keeps this behaviour.
 */
const close = vi.fn(() => kite.set(null));
const way = inSteps(kite, {
  steps: ({ hasTail }) => (hasTail ? ['Name', 'Tail', 'Fly'] : ['Name', 'Fly']),
  check({ title }, step) {
    if (step === 'Fly' && title === '') throw new Refusal('Name required', 'Give it a name.');
  },
  // The title "Wind" plays the case in which the player has to answer a question first: `make`
  // gives null, and the draft must survive.
  make: ({ title }) => (title === 'Wind' ? null : { flies: title }),
  finish,
  close,
});

beforeEach(() => {
  vi.clearAllMocks();
  recordPage();
  useCareer(career());
});

test('something is made step by step, once, when nothing is missing', () => {
  kite.set(plain);
  expect(way.obstacle(kite.value!)).toBeNull();
  way.goOn();
  expect(way.at(kite.value!)).toMatchObject({ step: 2, name: 'Fly', isLast: true });
  // The obstacle comes without the full stop that the thrown message has.
  expect(way.obstacle(kite.value!)).toBe('Give it a name');
  expect(way.goOn).toThrow('Give it a name.');
  kite.change({ title: 'Wind' });
  way.goOn();
  // The first call made nothing.
  expect(finish).not.toHaveBeenCalled();
  kite.change({ title: 'Comet' });
  way.goOn();
  // The draft is already null here, so this call returns at once. Without that check a double tap
  // would make a second kite.
  way.goOn();
  expect(finish.mock.calls).toEqual([[{ flies: 'Comet' }]]);
  expect(kite.value).toBeNull();
});

test('a step between two others is on the way there and back', () => {
  kite.set({ ...plain, title: 'Comet', hasTail: true });
  // With a tail there are three steps, so the taps lead from step 1 to 2, 3, 2 and 3.
  const passed = [way.goOn, way.goOn, way.stepBack, way.goOn].map((tap) => {
    tap();
    return way.at(kite.value!).name;
  });
  expect(passed).toEqual(['Tail', 'Fly', 'Tail', 'Fly']);
  expect(finish).not.toHaveBeenCalled();
  way.goOn();
  expect(finish).toHaveBeenCalledOnce();
});

test('the way back from the first step closes the wizard', () => {
  kite.set({ ...plain, title: 'Comet' });
  way.goOn();
  way.stepBack();
  expect([kite.value?.step, close.mock.calls.length]).toEqual([1, 0]);
  way.stepBack();
  expect([kite.value, close.mock.calls.length, way.stepBack()]).toEqual([null, 1, false]);
});

test('a stored step that there is not leads to one that there is', () => {
  // The list has two steps without a tail, so 99 is brought down to 2, and 0 below is brought up
  // to 1.
  kite.set({ ...plain, step: 99 });
  expect(way.at(kite.value!).step).toBe(2);
  kite.change({ step: 0 });
  expect(way.at(kite.value!).step).toBe(1);
});
