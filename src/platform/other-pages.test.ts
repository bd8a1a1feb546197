/*
 * Lets several pages compete within one process: a call of `takeGameOver` stands for an opened
 * page, and its `leave` callback records that this page had to stop.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { takeGameOver } from './other-pages';

afterEach(() => void vi.unstubAllGlobals());

test('of all open pages one plays, also when they were opened at once', async () => {
  const left: string[] = [];
  const open = (page: string) =>
    takeGameOver(async () => {
      await new Promise((saved) => setTimeout(saved, 150));
      left.push(page);
    });

  // The page that drew the smaller random number leaves, so either name may come first.
  await Promise.all([open('a'), open('b')]);
  await vi.waitFor(() => expect(left).toHaveLength(1));

  // The survivor is no longer new, so it gives way whatever the numbers are.
  await open('c');
  await vi.waitFor(() => expect(left.toSorted()).toEqual(['a', 'b']));
  await open('d');
  await vi.waitFor(() => expect(left.at(-1)).toBe('c'));
});

test('a page that the browser only prepares takes nothing over until it is visited', async () => {
  const leave = vi.fn(async () => {});
  await takeGameOver(leave);
  const prepared = Object.assign(new EventTarget(), { prerendering: true });
  vi.stubGlobal('document', prepared);
  const taking = takeGameOver(async () => {});
  // Time for a message to arrive, had one been sent too early.
  await new Promise((later) => setTimeout(later, 100));
  expect(leave).not.toHaveBeenCalled();
  prepared.dispatchEvent(new Event('prerenderingchange'));
  await taking;
  expect(leave).toHaveBeenCalledOnce();
});

test.each([
  ['has no channel', undefined],
  [
    'refuses it',
    class {
      constructor() {
        throw new Error('Not here');
      }
    },
  ],
])('a browser that %s keeps nobody waiting', async (_how, channel) => {
  vi.stubGlobal('BroadcastChannel', channel);
  // Nothing to expect: a promise that never settled would fail the test by its time limit.
  await takeGameOver(async () => {});
});
