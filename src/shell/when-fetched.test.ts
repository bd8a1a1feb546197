/*
 * Checks which taps open something when their code arrives late, fails or is overtaken. Each test
 * makes its own slow part, taps through an opener, and settles the part by hand between two looks
 * at the `opened` mock. Loaded parts and the tap counter live in the module under test and outlast
 * a single test, so a fresh `load` function for each part keeps the tests apart.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { NotLoaded } from '../core/refusal';
import { CareerLeft, partsAwaited } from '../core/this-career';
import { path } from './router/path';
import { ifFetched, whenFetched } from './when-fetched';

const opened = vi.fn();

/** A part that arrives, or fails to, when the test says so. */
function slowPart() {
  // Does nothing until `load` is called; each call then puts in the functions of its own promise.
  let settle = { arrive: () => {}, fail: () => {} };
  const load = () =>
    new Promise<{ name: string }>((resolve, reject) => {
      settle = {
        arrive: () => resolve({ name: 'store' }),
        fail: () => reject(new TypeError('Failed to fetch')),
      };
    });
  // These look up `settle` when they are called, so after a second `load` they reach the newest
  // promise and no longer the first.
  return { load, arrive: () => settle.arrive(), fail: () => settle.fail() };
}

/**
 * The name shows that the part came through and the id shows which tap opened it, as every slow
 * part is called "store".
 */
const opener = (load: () => Promise<{ name: string }>) =>
  whenFetched(load, ({ name }, { id }: { id: number }) => opened(name, id));

beforeEach(() => {
  opened.mockClear();
  useCareer(career());
});

test('a tap waits for its part, and the next one opens it at once', async () => {
  const part = slowPart();
  const open = opener(part.load);
  const isThere = ifFetched(part.load, () => true);
  const first = open({ id: 1 });
  // The tap has called `load`, but nothing has opened and one part is awaited.
  expect([opened.mock.calls, isThere(), partsAwaited.value]).toEqual([[], false, 1]);
  part.arrive();
  await first;
  expect([opened.mock.calls, isThere(), partsAwaited.value]).toEqual([[['store', 1]], true, 0]);
  // No await here: a part that is already loaded opens within the call itself.
  open({ id: 2 });
  expect(opened).toHaveBeenLastCalledWith('store', 2);
});

test('a part that fails or never answers is refused, and the next tap tries again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.useFakeTimers();
  const part = slowPart();
  const open = opener(part.load);
  const first = open({ id: 1 });
  // The browser's TypeError must reach the tap as NotLoaded. A failed part isn't stored, so the
  // next tap calls `load` again.
  part.fail();
  await expect(first).rejects.toThrow(NotLoaded);
  // The expectation is attached before the clock moves, so the rejection has a handler when it
  // comes.
  const second = expect(open({ id: 2 })).rejects.toThrow(NotLoaded);
  await vi.advanceTimersByTimeAsync(20_000);
  await second;
  vi.useRealTimers();
  const third = open({ id: 3 });
  // Settles the promise of the third tap, because that tap's `load` has replaced the earlier
  // functions.
  part.arrive();
  await third;
  expect(opened.mock.calls).toEqual([['store', 3]]);
});

test('a tap ends with its career, and one in the next career counts', async () => {
  const part = slowPart();
  const open = opener(part.load);
  const first = open({ id: 1 });
  const { arrive } = part;
  // The career changes while the first tap still waits, so its part arrives in a career that the
  // tap doesn't belong to.
  useCareer(career({ name: 'Bo Lind' }));
  arrive();
  await expect(first).rejects.toThrow(CareerLeft);
  const second = open({ id: 2 });
  part.arrive();
  await second;
  expect(opened.mock.calls).toEqual([['store', 2]]);
});

test('a tap is forgotten if the player has gone somewhere else while it was loading', async () => {
  path.set([{ key: 'world', view: 'world', props: {} }]);
  const part = slowPart();
  const open = opener(part.load);
  const first = open({ id: 1 });
  path.set([{ key: 'dashboard', view: 'dashboard', props: {} }]);
  part.arrive();
  // The tap ends without an error, unlike one whose career was left.
  await first;
  expect(opened).not.toHaveBeenCalled();
  // The part was stored although its tap was dropped, so this one opens at once.
  open({ id: 2 });
  expect(opened.mock.calls).toEqual([['store', 2]]);
});

test('of several taps that wait, only the last one counts', async () => {
  const [store, radio] = [slowPart(), slowPart()];
  const taps = [opener(store.load)({ id: 1 }), opener(radio.load)({ id: 2 })];
  // The parts arrive in the opposite order to the taps: the later tap must win even though the
  // earlier one's part comes last.
  radio.arrive();
  store.arrive();
  await Promise.all(taps);
  expect(opened.mock.calls).toEqual([['store', 2]]);
});

test('a tap on what is there counts more than an earlier one that still waits', async () => {
  const [there, slow] = [slowPart(), slowPart()];
  const openThere = opener(there.load);
  const known = openThere({ id: 1 });
  there.arrive();
  await known;
  const waiting = opener(slow.load)({ id: 2 });
  // This opens at once and still raises the tap counter, which makes the waiting tap with id 2
  // outdated.
  openThere({ id: 3 });
  slow.arrive();
  await waiting;
  expect(opened.mock.calls).toEqual([
    ['store', 1],
    ['store', 3],
  ]);
});
