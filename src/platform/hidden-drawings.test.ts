/*
 * Feeds `isDrawingReadable` from a fake canvas, first with noise and then with slightly shifted
 * colours.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { isDrawingReadable } from './hidden-drawings';

afterEach(() => {
  vi.unstubAllGlobals();
  // A browser that has once said yes isn't asked again.
  vi.resetModules();
});

test('noise is no drawing, but colours that a browser changes a little are', () => {
  // One value for all shades fails at once: 137 is 137 away from shade 0, and the limit is below
  // 16.
  let answer = (_shade: number) => 137;
  const shades: number[] = [];
  const pen = {
    set fillStyle(colour: string) {
      shades.push(Number(/\d+/.exec(colour)));
    },
    fillRect() {},
    // Emptying the list lets the second check start again at pixel 0.
    getImageData: () => ({ data: shades.splice(0).flatMap((shade) => [answer(shade), 0, 0, 255]) }),
  };
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => pen }) });
  expect(isDrawingReadable()).toBe(false);
  // The player has allowed it.
  answer = (shade) => shade + 2;
  expect(isDrawingReadable()).toBe(true);
});
