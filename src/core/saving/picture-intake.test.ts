import { beforeEach, expect, test, vi } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { redrawDataUrl, sizeWithin } from '../../platform/pictures';
import { addReplacedCovers, noteSeen } from './past-pictures';
import { collectBigImages, compressOversizedImagesInSave } from './picture-intake';
import { saveGame } from './save-game';

vi.mock(import('../../platform/pictures'), async (original) => ({
  ...(await original()),
  redrawDataUrl: vi.fn(async () => 'data:image/jpeg;base64,small'),
}));
vi.mock('./save-game', () => ({ saveGame: vi.fn() }));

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
  // 1000 x 3000 shrinks by 640/3000 to 213 x 640. The sliver would end up 0.2 pixels high, so an
  // edge never goes below 1.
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
  // The avatar is missing because its length is exactly the limit, which must be exceeded. The
  // object under `a` and `b` is visited once.
  expect(collectBigImages(root)).toEqual([
    [root.list, '0'],
    [shared, 'img'],
  ]);
});

test('the sweep shrinks big photos and saves; what the player changes meanwhile stays', async () => {
  const running = useCareer(career({ avatar: photo(150_000), songs: [song({ coverArt: photo(150_000) })] }));
  noteSeen({ 'song:1': photo(150_000) });
  vi.mocked(redrawDataUrl).mockImplementationOnce(async () => {
    running.avatar = 'chosen meanwhile';
    return 'data:image/jpeg;base64,small';
  });
  // The second call returns at once while the first is running. Hence two redraws for two photos,
  // not four, and one save.
  await Promise.all([compressOversizedImagesInSave(), compressOversizedImagesInSave()]);
  expect(redrawDataUrl).toHaveBeenCalledTimes(2);
  expect([running.avatar, running.songs[0]?.coverArt]).toEqual([
    'chosen meanwhile',
    'data:image/jpeg;base64,small',
  ]);
  expect(saveGame).toHaveBeenCalledOnce();
  // Past weeks need no larger copy of a cover that is still the same.
  const images = { 'song:1': running.songs[0]!.coverArt };
  addReplacedCovers(1, images);
  expect(Object.keys(images)).toEqual(['song:1']);
});
