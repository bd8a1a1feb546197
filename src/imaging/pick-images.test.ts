/*
 * Follows photos from the file chooser to the finished pictures, on both ways through
 * `pickImages`: over the crop screen, or whole. The functions that choose, open and redraw files
 * are mocked, and `beforeEach` sets up two chosen JPEGs, a readable photo and a career. Tests that
 * crop wait until `cropping` holds a value, then act for the player with `finish` or
 * `cancelCropping`. The last test calls `takeIn` directly to check the size and quality of a cut.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../testing/careers';
import { CareerLeft } from '../core/this-career';
import { chooseFiles } from '../platform/files';
import { cutOut, openPhoto } from '../platform/pictures';
import { cancelCropping, cropping } from './crop/cropping';
import { pickImages } from './pick-images';
import { takeIn } from './take-in';

vi.mock('../platform/files', () => ({ chooseFiles: vi.fn() }));
// The rest of the module stays real. `shrinkPhoto` returns the edge it was given, so a result
// shows both that the photo was kept whole and which limit applied.
vi.mock(import('../platform/pictures'), async (original) => ({
  ...(await original()),
  openPhoto: vi.fn(),
  cutOut: vi.fn(() => 'cut'),
  shrinkPhoto: vi.fn((_photo, { longestEdge }) => `whole, ${longestEdge}`),
}));

const photo = {
  address: 'blob:',
  width: 4000,
  height: 3000,
  element: {} as HTMLImageElement,
  close: vi.fn(),
};
const file = (name: string, type = 'image/jpeg') => new File(['…'], name, { type });
let page: PageRecord;

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  page = recordPage();
  useCareer(career());
  vi.mocked(chooseFiles).mockResolvedValue([file('a.jpg'), file('b.jpg')]);
  vi.mocked(openPhoto).mockResolvedValue(photo);
});

test('the chooser opens inside the tap, and the player cuts what they chose', async () => {
  const picked = pickImages({ shape: '4:5' }, true);
  // Checked before anything is awaited. Browsers may refuse a file chooser that doesn't open
  // during a tap, so `pickImages` must call `chooseFiles` synchronously.
  expect(chooseFiles).toHaveBeenCalledExactlyOnceWith('image/*', true);
  await vi.waitFor(() => expect(cropping.value).not.toBeNull());
  expect(cropping.value).toMatchObject({
    files: [{ name: 'a.jpg' }, { name: 'b.jpg' }],
    wish: { shape: '4:5' },
  });
  cropping.value?.finish(['one', 'two']);
  expect(await picked).toEqual(['one', 'two']);
  expect(cropping.value).toBeNull();
});

test('going back from the crop screen picks nothing', async () => {
  const picked = pickImages({}, false);
  await vi.waitFor(() => expect(cropping.value).not.toBeNull());
  cancelCropping();
  expect(await picked).toEqual([]);
});

// Either condition sends all the files past the crop screen. A single file of another type is
// enough.
test.each([
  ['it is switched off', false, 'image/jpeg'],
  ['a file is no picture', true, 'text/plain'],
])(
  'photos only get smaller if %s; one that is none is left out and the rest come',
  async (_, imageCropEnabled, type) => {
    useCareer(career({ settings: { imageCropEnabled } }));
    vi.mocked(chooseFiles).mockResolvedValue([file('a', type), file('b.jpg')]);
    // Only the first file fails. The second still gives a picture, and `close` runs once because
    // the first was never opened.
    vi.mocked(openPhoto).mockRejectedValueOnce(new Error('a film'));
    expect(await pickImages({ longestEdge: 900 }, true)).toEqual(['whole, 900']);
    expect(page.toasts).toMatchObject([{ title: 'Photo Skipped', kind: 'error' }]);
    expect(photo.close).toHaveBeenCalledOnce();
  },
);

// `told` counts the calls of `onNoneRead`: one for all the photos together, and none for an empty
// choice, which returns before any photo is read.
test.each([
  ['none of the photos can be read', ['a.jpg', 'b.jpg'], 1],
  ['the player chooses none', [], 0],
])('what happens if %s', async (_, names, told) => {
  useCareer(career({ settings: { imageCropEnabled: false } }));
  vi.mocked(chooseFiles).mockResolvedValue(names.map((name) => file(name)));
  vi.mocked(openPhoto).mockRejectedValue(new Error('a film'));
  const onNoneRead = vi.fn();
  expect(await pickImages({ onNoneRead }, true)).toEqual([]);
  expect(onNoneRead).toHaveBeenCalledTimes(told);
});

// With cropping on, `pickImages` returns before it gets to `checkFile`. With it off, the error
// rejects the whole call instead of skipping one file.
test('a file is only too large if the player does not cut it', async () => {
  const checkFile = vi.fn(() => {
    throw new Error('too large');
  });
  const picked = pickImages({ checkFile }, false);
  await vi.waitFor(() => expect(cropping.value).not.toBeNull());
  cropping.value?.finish(['small']);
  expect(await picked).toEqual(['small']);
  useCareer(career({ settings: { imageCropEnabled: false } }));
  await expect(pickImages({ checkFile }, false)).rejects.toThrow('too large');
});

test('no photo reaches another career', async () => {
  const picked = pickImages({}, false);
  await vi.waitFor(() => expect(cropping.value).not.toBeNull());
  // A change of career closes the crop screen. The waiting call rejects, whereas going back
  // resolves it with an empty list.
  useCareer(career({ name: 'Bo Lind' }));
  expect(cropping.value).toBeNull();
  await expect(picked).rejects.toThrow(CareerLeft);
});

// Each row has the file type, the wish, the aspect ratio, the expected size and the options.
// Without a `longestEdge` the longer side is 640, so 16:9 gives 640 × 360. A wish for 1600 still
// ends at 1200 here. A JPEG has no transparency to keep, so that flag turns false while the
// quality stays at 0.9.
test.each([
  ['image/jpeg', {}, 1, [640, 640], { quality: 0.82 }],
  ['image/png', { longestEdge: 1600 }, 4 / 5, [960, 1200], { quality: 0.82 }],
  ['image/png', { keepsTransparency: true }, 16 / 9, [640, 360], { keepsTransparency: true, quality: 0.9 }],
  ['image/jpeg', { keepsTransparency: true }, 9 / 16, [360, 640], { keepsTransparency: false, quality: 0.9 }],
])('a cut %s for %j', (type, wish, aspect, size, how) => {
  const part = { x: 0, y: 0, width: 1, height: 1, turns: 0 };
  takeIn(file('a', type), photo, wish, [part, aspect]);
  expect(cutOut).toHaveBeenCalledExactlyOnceWith(photo, part, size, how);
});
