import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { inWork } from '../../core/in-work';
import { Refusal } from '../../core/refusal';
import { inSteps } from './in-steps';

interface Kite {
  step: number;
  title: string;
}

const plain: Kite = { step: 1, title: '' };
const kite = inWork<Kite>();
const show = vi.fn();
const leave = vi.fn();
const way = inSteps(kite, {
  steps: ['Name', 'Fly'],
  check({ title }, step) {
    if (step === 2 && title === '') throw new Refusal('Name required', 'Give it a name.');
  },
  make: ({ title }) => (title === 'Wind' ? null : { flies: title }),
  show,
  leave,
});

beforeEach(() => {
  vi.clearAllMocks();
  recordPage();
  useCareer(career());
});

test('something is made step by step, once, when nothing is missing', () => {
  way.begin(plain);
  way.goOn();
  expect(way.at(kite.value!)).toMatchObject({ step: 2, isLast: true, obstacle: 'Give it a name' });
  expect(way.goOn).toThrow('Give it a name.');
  kite.change({ title: 'Wind' });
  way.goOn();
  // The first call made nothing.
  expect(leave).not.toHaveBeenCalled();
  kite.change({ title: 'Comet' });
  way.goOn();
  way.goOn();
  expect(leave.mock.calls).toEqual([[{ flies: 'Comet' }]]);
  expect(kite.value).toBeNull();
});

test('whoever leaves on the first step begins anew the next time', () => {
  way.begin({ ...plain, title: 'Comet' });
  way.goOn();
  way.stepBack();
  expect([kite.value?.step, leave.mock.calls]).toEqual([1, []]);
  way.stepBack();
  expect([kite.value, leave.mock.calls]).toEqual([null, [[null]]]);
});

test('a stored step that there is not leads to one that there is', () => {
  kite.set({ ...plain, step: 99 });
  expect(way.at(kite.value!).step).toBe(2);
  kite.change({ step: 0 });
  expect(way.at(kite.value!).step).toBe(1);
});
