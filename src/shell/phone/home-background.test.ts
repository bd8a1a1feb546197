/*
 * Runs setting and removing the dashboard background against a mocked keepPicture, once with
 * storage succeeding and once with it reporting false. The picker, the toasts and the store are
 * replaced too, so the outcome is read from the state, the current notice and the collected toast
 * titles.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { memoryStore } from '../../../testing/memory-store';
import { setPage } from '../../core/page';
import { blankCareer } from '../../core/record/career';
import { keepPicture } from '../../core/saving/picture-intake';
import { replaceState, state } from '../../core/state';
import { setStore } from '../../platform/store/store';
import { currentOperation } from '../overlays/operation-notice';
import { changeHomeBackground, removeHomeBackground } from './home-background';

vi.mock(import('../../core/saving/picture-intake'), async (original) => ({
  ...(await original()),
  keepPicture: vi.fn(),
}));

let toasts: string[] = [];

beforeEach(() => {
  toasts = [];
  setPage({ showToast: (title) => toasts.push(title), pickImages: async () => ['data:sky'] });
  replaceState(blankCareer());
  setStore(memoryStore());
});

it.each([
  [true, 'Background Set', 'Background Removed'],
  [false, 'Save Needed', 'Save Needed'],
])('counts as set or removed only when stored: %s', async (isKept, whenSet, whenRemoved) => {
  vi.mocked(keepPicture).mockResolvedValue(isKept);

  await changeHomeBackground();
  expect(state.settings.homeBgImage).toBe('data:sky');
  // Comparing the whole list also proves that setting raised exactly one toast. After the removal
  // only the last is compared, since the first is still there.
  expect([currentOperation.value?.title, ...toasts]).toEqual([whenSet, whenSet]);

  await removeHomeBackground();
  expect(state.settings.homeBgImage).toBeNull();
  expect([currentOperation.value?.title, toasts.at(-1)]).toEqual([whenRemoved, whenRemoved]);
});
