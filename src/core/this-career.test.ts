/*
 * Checks that memory, answers, timers and debts end with the career they belong to. The tests
 * start work, switch careers with `useCareer`, and let fake time run on to see what still arrives.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { CareerLeft, careerMemory, deliverWhatIsOwed, forThisCareer, later, owe } from './this-career';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('what was held in memory is forgotten with its career', () => {
  const offer = careerMemory<string | null>(() => null);
  offer.set('A tour with everybody');
  useCareer(career());
  expect(offer.value).toBeNull();
});

test('a late answer reaches only the career it was meant for', async () => {
  const [steps, isBusy] = [[] as string[], { value: true }];
  const negotiate = async (name: string, answer: Promise<string>) => {
    try {
      steps.push(`${name}: ${await forThisCareer(answer)}`);
    } finally {
      isBusy.value = false;
    }
  };
  const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

  const first = negotiate(
    'first',
    pause(100).then(() => 'yes'),
  );
  later(100, () => steps.push('first timer'));
  // The async form lets promises continue between timers, so the answer is noted before the timer
  // that was set after it for the same moment.
  await vi.advanceTimersByTimeAsync(100);
  await first;

  const second = negotiate(
    'second',
    pause(100).then(() => 'yes'),
  );
  const refused = negotiate(
    'refused',
    pause(100).then(() => Promise.reject(new Error('no'))),
  );
  later(100, () => steps.push('second timer'));
  useCareer(career());
  // The expectations are attached before time moves on. Otherwise the promises would reject while
  // nobody handles them.
  const ends = Promise.all([
    expect(second).rejects.toThrow(CareerLeft),
    expect(refused).rejects.toThrow(CareerLeft),
  ]);
  // The first negotiation has already lowered the flag. It is raised again so that the last check
  // depends on the `finally` of the two that are cut off.
  isBusy.value = true;
  await vi.advanceTimersByTimeAsync(100);
  await ends;
  expect(steps).toEqual(['first: yes', 'first timer']);
  expect(isBusy.value, 'the flag of the work that ended is lowered').toBe(false);
});

test('what was paid for comes before the game ends, once, and to nobody else', () => {
  const came: string[] = [];
  for (const what of ['verdict', 'bribe']) owe(1_800, () => came.push(what));
  deliverWhatIsOwed();
  // Well past the 1,800 ms at which the debts were due, so one that was delivered early and still
  // had its timer would show up twice.
  vi.advanceTimersByTime(5_000);
  expect(came).toEqual(['verdict', 'bribe']);

  owe(100, () => came.push('in time'));
  vi.advanceTimersByTime(100);
  owe(100, () => came.push('for another career'));
  useCareer(career());
  // The debt of the career that was left must not be handed over here, though its 100 ms haven't
  // passed.
  deliverWhatIsOwed();
  expect(came).toEqual(['verdict', 'bribe', 'in time']);
});
