import { beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { Refusal } from '../../core/refusal';
import { unfinished } from '../../core/unfinished';
import { begin } from './begin';
import { inSteps } from './in-steps';

interface Kite {
  step: number;
  title: string;
}

const plain: Kite = { step: 1, title: '' };
const kite = unfinished<Kite>('steppedKite', ({ title }) => title !== '', { least: plain });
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
  found: ({ title }) => `${title} waits.`,
  unsaved: 'Save it?',
});

let page: PageRecord;
beforeEach(() => {
  vi.clearAllMocks();
  page = recordPage();
  useCareer(career());
});

/** What the player was asked, with the ways to answer. */
const asked = () => page.opened.at(-1) as [string, Record<string, () => void> & { text: string }];

test('something is made step by step, once, when nothing is missing', () => {
  way.begin(plain);
  way.goOn();
  expect(way.at(kite.value!)).toMatchObject({ step: 2, isLast: true, obstacle: 'Give it a name' });
  expect(way.goOn).toThrow('Give it a name.');
  kite.change({ title: 'Wind' });
  way.goOn();
  // The first call asked a question instead.
  expect(leave).not.toHaveBeenCalled();
  kite.change({ title: 'Comet' });
  way.goOn();
  way.goOn();
  expect(leave.mock.calls).toEqual([[{ flies: 'Comet' }]]);
  expect(kite.value).toBeNull();
});

test('whoever leaves is asked about what they would miss, and again when they begin another one', () => {
  way.begin(plain);
  way.stepBack();
  expect([leave.mock.calls, kite.value, page.opened]).toEqual([[[null]], null, []]);

  way.begin({ ...plain, title: 'Comet' });
  way.goOn();
  way.stepBack();
  expect(way.stepBack()).toBe(true);
  expect(asked()).toMatchObject(['unsavedSession', { text: 'Save it?' }]);
  asked()[1].save!();
  expect(kite.kept).toMatchObject({ title: 'Comet' });

  way.begin(plain);
  expect(asked()).toMatchObject(['foundDraft', { text: 'Comet waits.' }]);
  expect(kite.kept).toMatchObject({ title: 'Comet' });
  asked()[1].startFresh!();
  expect(kite.value).toMatchObject(plain);
  expect(show).toHaveBeenCalledTimes(3);
});

test('what waits for the same song goes on without a question', () => {
  kite.set({ ...plain, title: 'Comet' });
  const beginning = {
    fresh: () => plain,
    show,
    found: () => '',
    isSame: ({ title }: Kite) => title === 'Comet',
  };
  begin(kite, beginning);
  expect([kite.value?.title, page.opened]).toEqual(['Comet', []]);
  expect(show).toHaveBeenCalledOnce();
});

test('a stored step that there is not leads to one that there is', () => {
  kite.set({ ...plain, step: 99 });
  expect(way.at(kite.value!).step).toBe(2);
  kite.change({ step: 0 });
  expect(way.at(kite.value!).step).toBe(1);
});
