/*
 * Checks how picked photos are taken in and how big ones already in a career are shrunk. Drawing
 * and saving are replaced, so the tests look at the options that reach the drawing, at what is
 * handed to the caller and at what the player is told. The replaced functions are shared by all
 * tests here, which is why their recorded calls are cleared before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { redrawDataUrl, redrawFile, sizeWithin } from '../../platform/pictures';
import { performActualSave } from '../saving/checkpoint';
import { collectBigImages, compressOversizedImagesInSave, resizeAndCompressImage } from './intake';

// The rest of the module stays real, because `sizeWithin` is tested as it is.
vi.mock(import('../../platform/pictures'), async (original) => ({
  ...(await original()),
  redrawFile: vi.fn(async () => 'drawn'),
  redrawDataUrl: vi.fn(async () => 'data:image/jpeg;base64,small'),
}));
vi.mock('../saving/checkpoint', () => ({ performActualSave: vi.fn() }));

beforeEach(() => {
  vi.clearAllMocks();
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});

const file = (type: string) => new File(['bytes'], 'picked', { type });

// The longer side sets the scale and the other is rounded: 1000 x 640 / 3000 gives 213. Nothing is
// enlarged, and a side that would round to 0, as 3 x 640 / 9000 does, becomes 1.
test.each([
  [640, 4000, 3000, [640, 480]],
  [640, 1000, 3000, [213, 640]],
  [640, 300, 200, [300, 200]],
  [640, 9000, 3, [640, 1]],
])('within %i pixels, %i x %i becomes %j', (edge, width, height, size) => {
  expect(sizeWithin(edge, width, height)).toEqual(size);
});

// A missing edge or one of 0 becomes 640. Transparency needs both the wish and a PNG or WebP,
// while quality follows the wish alone: the last JPEG gets 0.9 without keeping transparency.
test.each([
  ['image/jpeg', undefined, false, { longestEdge: 640, keepsTransparency: false, quality: 0.82 }],
  ['image/PNG', 0, false, { longestEdge: 640, keepsTransparency: false, quality: 0.82 }],
  ['image/webp', 960, true, { longestEdge: 960, keepsTransparency: true, quality: 0.9 }],
  ['image/jpeg', 960, true, { longestEdge: 960, keepsTransparency: false, quality: 0.9 }],
])('%s with edge %s and transparency %s', async (type, edge, transparency, how) => {
  const picked = file(type);
  const use = vi.fn();
  await resizeAndCompressImage(picked, use, edge, transparency);
  expect(redrawFile).toHaveBeenCalledWith(picked, how);
  expect(use).toHaveBeenCalledExactlyOnceWith('drawn');
});

test('what is no picture or cannot be drawn is skipped, and the player is told', async () => {
  const page = recordPage();
  const use = vi.fn();
  await resizeAndCompressImage(undefined, use);
  await resizeAndCompressImage(file('text/plain'), use);
  // The two calls above fail before anything is drawn, so this rejection is left for the PNG.
  vi.mocked(redrawFile).mockRejectedValueOnce(new Error('broken'));
  await resizeAndCompressImage(file('image/png'), use);
  expect(use).not.toHaveBeenCalled();
  expect(page.toasts.map(({ title, kind }) => [title, kind])).toEqual(
    Array(3).fill(['Photo Skipped', 'error']),
  );
});

test('a photo that is ready after another career was opened reaches neither of them', async () => {
  const page = recordPage();
  const use = vi.fn();
  vi.mocked(redrawFile).mockImplementationOnce(async () => {
    await null;
    useCareer(career());
    return 'drawn';
  });
  await resizeAndCompressImage(file('image/png'), use);
  expect(use).not.toHaveBeenCalled();
  expect(page.toasts).toEqual([]);
});

/**
 * The prefix counts towards `length`, so 140_000 and 140_001 below are exact lengths of whole data
 * URLs.
 */
const photo = (length: number, type = 'jpeg') => `data:image/${type};base64,`.padEnd(length, 'x');

test('only big photos are collected, each place once', () => {
  const shared = { img: photo(150_000) };
  const root = {
    avatar: photo(140_000),
    logo: photo(150_000, 'svg+xml'),
    list: [photo(140_001)],
    a: shared,
    b: shared,
  };
  expect(collectBigImages(root)).toEqual([
    [root.list, '0'],
    [shared, 'img'],
  ]);
});

test('the sweep shrinks big photos and saves; what the player changes meanwhile stays', async () => {
  const running = useCareer(career({ avatar: photo(150_000), songs: [song({ coverArt: photo(150_000) })] }));
  vi.mocked(redrawDataUrl).mockImplementationOnce(async () => {
    running.avatar = 'chosen meanwhile';
    return 'data:image/jpeg;base64,small';
  });
  // Two photos in two sweeps could mean four drawings and two saves; the counts below allow only
  // two and one.
  await Promise.all([compressOversizedImagesInSave(), compressOversizedImagesInSave()]);
  expect(redrawDataUrl).toHaveBeenCalledTimes(2);
  expect([running.avatar, running.songs[0]?.coverArt]).toEqual([
    'chosen meanwhile',
    'data:image/jpeg;base64,small',
  ]);
  expect(performActualSave).toHaveBeenCalledOnce();
});
