import { beforeEach, expect, test, vi } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { redrawDataUrl, sizeWithin } from '../../platform/pictures';
import { performActualSave } from './checkpoint';
import { collectBigImages, compressOversizedImagesInSave } from './picture-intake';

vi.mock(import('../../platform/pictures'), async (original) => ({
  ...(await original()),
  redrawDataUrl: vi.fn(async () => 'data:image/jpeg;base64,small'),
}));
vi.mock('./checkpoint', () => ({ performActualSave: vi.fn() }));

beforeEach(() => {
  vi.clearAllMocks();
  for (const level of ['info', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});

test.each([
  [640, 4000, 3000, [640, 480]],
  [640, 1000, 3000, [213, 640]],
  [640, 300, 200, [300, 200]],
  [640, 9000, 3, [640, 1]],
])('within %i pixels, %i x %i becomes %j', (edge, width, height, size) => {
  expect(sizeWithin(edge, width, height)).toEqual(size);
});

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

/** The first bytes of a picture of this size, and then anything. */
const cover = (edge: number, type: 'png' | 'jpeg') => {
  const [high, low] = [edge >> 8, edge & 255];
  const bytes =
    type === 'png'
      ? [0x89, 80, 78, 71, 13, 10, 26, 10, 0, 0, 0, 13, 73, 72, 68, 82, 0, 0, high, low, 0, 0, 1, 0]
      : [0xff, 0xd8, 0xff, 0xe0, 0, 4, 0, 0, 0xff, 0xc0, 0, 17, 8, 1, 0, high, low, 3];
  return `data:image/${type};base64,${btoa(String.fromCharCode(...bytes))}`.padEnd(150_000, 'A');
};

test('covers stay sharp up to 900 pixels, and what is still being made stays as it is', () => {
  const songs = [cover(900, 'jpeg'), cover(900, 'png'), cover(901, 'jpeg'), cover(1400, 'png')].map(
    (coverArt) => ({ coverArt }),
  );
  const root = { songs, avatar: cover(900, 'jpeg'), unfinished: { cover: [{ bgImage: photo(900_000) }] } };
  expect(collectBigImages(root)).toEqual([
    [songs[2], 'coverArt'],
    [songs[3], 'coverArt'],
    [root, 'avatar'],
  ]);
});

test('the sweep shrinks big photos and saves; what the player changes meanwhile stays', async () => {
  const running = useCareer(career({ avatar: photo(150_000), songs: [song({ coverArt: photo(150_000) })] }));
  vi.mocked(redrawDataUrl).mockImplementationOnce(async () => {
    running.avatar = 'chosen meanwhile';
    return 'data:image/jpeg;base64,small';
  });
  await Promise.all([compressOversizedImagesInSave(), compressOversizedImagesInSave()]);
  expect(redrawDataUrl).toHaveBeenCalledTimes(2);
  expect([running.avatar, running.songs[0]?.coverArt]).toEqual([
    'chosen meanwhile',
    'data:image/jpeg;base64,small',
  ]);
  expect(performActualSave).toHaveBeenCalledOnce();
});
