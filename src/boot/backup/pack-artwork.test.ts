/*
 * Checks both ways of fitting pictures into a backup: leaving out what exceeds a limit, and the
 * iOS way, which compresses and then takes all or nothing. Compression is mocked, and the pictures
 * are just texts of a chosen length, because the limits count characters.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { recompressDataUrl } from '../../core/saving/picture-intake';
import { ArtworkTooLarge, limitBackupImages, prepareCompleteBackupImages } from './pack-artwork';

vi.mock('../../core/saving/picture-intake', () => ({ recompressDataUrl: vi.fn() }));
const recompress = vi.mocked(recompressDataUrl);

beforeEach(() => {
  recompress.mockReset();
});

const MEGABYTE = 1024 * 1024;
/**
 * The prefix has 22 characters, so the whole text is as long as asked.
 */
const picture = (length: number) => `data:image/png;base64,${'A'.repeat(length - 22)}`;
const pictures = (count: number, length: number) =>
  Object.fromEntries(Array.from({ length: count }, (_, place) => [`song:${place}`, picture(length)]));

test('a picture that does not fit is left out, a smaller one after it is not', () => {
  // The six take about 17.4 of 18 MB. `big` exceeds the 3 MB for one picture, `late` the 0.6 MB
  // left, and `small` still fits.
  const images = {
    ...pictures(6, 2.9 * MEGABYTE),
    big: picture(3.1 * MEGABYTE),
    late: picture(MEGABYTE),
    small: picture(900),
  };
  const packed = limitBackupImages(images);
  expect(Object.keys(packed.images)).toEqual([
    'song:0',
    'song:1',
    'song:2',
    'song:3',
    'song:4',
    'song:5',
    'small',
  ]);
  expect(packed.omitted).toBe(2);
});

// 8 MB shared by 400 entries is 20,971 each, raised to 26,000, so 26,001 is just too long. 150 get
// 55,924 each, and 10 are capped at 180,000.
test.each([
  { count: 400, length: 26_001, edge: 192, quality: 0.5 },
  { count: 150, length: 60_000, edge: 256, quality: 0.58 },
  { count: 10, length: 180_001, edge: 384, quality: 0.68 },
])('for iOS $count pictures become small enough to come along', async ({ count, length, edge, quality }) => {
  recompress.mockResolvedValue('data:image/jpeg;base64,smaller');
  const images: Record<string, string> = {
    ...pictures(count - 1, length),
    alias: '@cvt-image-ref:song:1',
  };
  const packed = await prepareCompleteBackupImages(images);
  expect(recompress).toHaveBeenLastCalledWith(images['song:1'], edge, quality);
  expect(packed).toMatchObject({ omitted: 0, compressed: count - 1, images: { alias: images.alias } });
});

test('for iOS it is all pictures or no backup', async () => {
  // Null keeps the originals, and 5 × 2.5 = 12.5 MB exceeds the 12 MB allowed.
  recompress.mockResolvedValue(null);
  await expect(prepareCompleteBackupImages(pictures(5, 2.5 * MEGABYTE))).rejects.toThrow(ArtworkTooLarge);
});
