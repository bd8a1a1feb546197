import { beforeEach, expect, it, vi } from 'vitest';
import { memoryStore } from '../../../testing/memory-store';
import { keepPicture } from '../../core/images/intake';
import { usePage } from '../../core/page';
import { blankCareer } from '../../core/record/career';
import { replaceState, state } from '../../core/state';
import { readAsDataUrl } from '../../platform/files';
import { setStore } from '../../platform/store/store';
import { currentOperation } from '../overlays/operation-notice';
import { applyHomeBgImage, removeHomeBgImage } from './home-background';

vi.mock(import('../../core/images/intake'), async (original) => ({
  ...(await original()),
  keepPicture: vi.fn(),
}));
vi.mock('../../platform/pictures', () => ({
  redrawDataUrl: () => Promise.reject(new Error('too old a phone')),
}));
vi.mock('../../platform/files', () => ({ readAsDataUrl: vi.fn(async () => 'data:as-read') }));

const photo = new File(['…'], 'sky.jpg', { type: 'image/jpeg' });
let toasts: string[] = [];

beforeEach(() => {
  toasts = [];
  usePage({ showToast: (title) => toasts.push(title) });
  replaceState(blankCareer());
  setStore(memoryStore());
});

it.each([
  [true, 'Background Set', 'Background Removed'],
  [false, 'Save Needed', 'Save Needed'],
])('counts as set or removed only when stored: %s', async (isKept, whenSet, whenRemoved) => {
  vi.mocked(keepPicture).mockResolvedValue(isKept);

  await applyHomeBgImage(photo);
  expect(state.settings.homeBgImage).toBe('data:as-read');
  expect([currentOperation.value?.title, ...toasts]).toEqual([whenSet, whenSet]);

  await removeHomeBgImage();
  expect(state.settings.homeBgImage).toBeNull();
  expect([currentOperation.value?.title, toasts.at(-1)]).toEqual([whenRemoved, whenRemoved]);
});

it('leaves the background alone when the file cannot be read', async () => {
  vi.mocked(readAsDataUrl).mockRejectedValueOnce(new Error('gone'));
  await applyHomeBgImage(photo);
  expect(state.settings.homeBgImage).toBeUndefined();
  expect(currentOperation.value).toMatchObject({ title: 'Background Failed', status: 'error' });
});
