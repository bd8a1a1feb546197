/*
 * Checks the poster in two ways, without a browser. The layout tests let `drawPoster` write on a
 * fake canvas and compare the recorded words with their expected places. The export tests run
 * `buildTracklistPoster` against a fake `Image` and `document`, with covers that spoil the export
 * or never load. Both share `surfaceFor`, whose simple letter widths make all measurements
 * predictable.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { buildTracklistPoster, drawPoster, type TracklistPoster } from './tracklist-poster';

// The canvases here hold no pixels, so the answer is fixed for the whole file.
vi.mock('../../platform/hidden-drawings', () => ({ isDrawingReadable: () => true }));

interface Word {
  text: string;
  x: number;
  y: number;
  size: number;
  right: number;
}

/**
 * Takes 42 from `900 42px system-ui`. A font without a size in pixels makes the test fail here.
 */
const sizeOf = (font: string) => Number(/(\d+)px/.exec(font)![1]);

/** A canvas that records all texts. Each letter is half as wide as the font size. */
function surfaceFor(words: Word[]) {
  // At size 42 a letter is 21 wide: "Everything the" has 14 letters and measures 294, but with
  // "Water" it would be 420, too wide for the 350 beside the cover.
  const pen = {
    font: '',
    measureText: (text: string) => ({ width: ([...text].length * sizeOf(pen.font)) / 2 }),
    fillText(text: string, x: number, y: number) {
      words.push({ text, x, y, size: sizeOf(pen.font), right: x + pen.measureText(text).width });
    },
    createLinearGradient: () => ({ addColorStop() {} }),
  };
  // Any method that isn't listed does nothing. Assignments still reach `pen`, which `measureText`
  // needs to see the current font.
  return new Proxy(pen, {
    get: (known, name) => (name in known ? known[name as keyof typeof known] : () => {}),
  });
}

const POSTER: TracklistPoster = { title: 'Low Water', artist: 'Vera Lune', tracks: [], cover: null };

function wordsOf(poster: Partial<TracklistPoster>): Word[] {
  const words: Word[] = [];
  drawPoster(surfaceFor(words) as never, { ...POSTER, ...poster }, null);
  return words;
}

const album = (tracks: number, title = (number: number) => `Song ${number}`) =>
  Array.from({ length: tracks }, (_, index) => title(index + 1));

// The cases sit where the layout changes. Ten tracks stay in one column, eleven make two columns
// of six, so song 7 opens the second. With 21 there are eleven rows, and 490 / 11 rounds down to a
// height of 44.
test.each([
  [3, 'Song 3', 77, 374 + 2 * 47],
  [10, 'Song 10', 77, 374 + 9 * 47],
  [11, 'Song 7', 415, 374],
  [21, 'Song 11', 77, 374 + 10 * 44],
  [40, 'Song 40', 415, 374 + 19 * 24],
])('of %i tracks, "%s" stands at %i, %i', (count, text, x, y) => {
  expect(wordsOf({ tracks: album(count) })).toContainEqual(expect.objectContaining({ text, x, y }));
});

test('whatever an album is called, its poster is read to the end', () => {
  const title = 'Everything the Water Kept and What the Tide Brought Back to Us';
  const artist = 'Maximiliane Hohenfels Lune and the Extraordinary Ferns';
  const tracks = album(100, () => `${title} ... ... and more`);
  const words = wordsOf({ title, artist, tracks });
  const texts = words.map(({ text }) => text);
  expect(texts).toContain('  ·  100 TRACKS');
  expect(texts).toContain('100');
  expect(words.filter(({ size }) => size === 42).map(({ text }) => text)).toEqual([
    'Everything the',
    'Water Kept and',
    'What the Tide…',
  ]);
  // 682 is the poster's width of 720 without its right margin of 38.
  expect(Math.max(...words.map(({ right }) => right))).toBeLessThanOrEqual(682);

  // A single word of 34 letters would be 714 wide at size 42. It shrinks to size 20 and 340 wide,
  // which ends at 670.
  const [word] = wordsOf({ title: 'Donaudampfschifffahrtsgesellschaft' }).filter(
    ({ x, y }) => x === 330 && y === 116,
  );
  expect(word).toMatchObject({ text: 'Donaudampfschifffahrtsgesellschaft' });
  expect(word!.right).toBeLessThanOrEqual(682);
});

test('an album without anything has a poster all the same', () => {
  expect(wordsOf({ title: '', artist: '' }).map(({ text }) => text)).toEqual([
    '♫',
    'OFFICIAL TRACKLIST',
    'Untitled',
    'Artist',
    '  ·  0 TRACKS',
    'COMING SOON',
    'CORVANTA · NEW ERA',
  ]);
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/** Covers load when the promise resolves. A canvas that contains one can't be exported. */
function phone(cover: Promise<void>) {
  const surfaces: { width: number; height: number; words: Word[] }[] = [];
  // Counts covers drawn on all canvases together. Each canvas remembers the count at its creation,
  // so it only refuses the export if a cover was drawn after that.
  let drawn = 0;
  class Picture {
    naturalWidth = 600;
    naturalHeight = 600;
    decode = () => cover;
    removeAttribute() {}
  }
  const createElement = () => {
    const words: Word[] = [];
    const pen = surfaceFor(words);
    const coversBefore = drawn;
    Object.assign(pen, { drawImage: () => (drawn += 1) });
    const surface = {
      width: 0,
      height: 0,
      words,
      getContext: () => pen,
      toDataURL(type: string) {
        if (drawn > coversBefore) throw new Error('Tainted');
        return `data:${type};base64,`;
      },
    };
    surfaces.push(surface);
    return surface;
  };
  vi.stubGlobal('Image', Picture);
  vi.stubGlobal('document', { baseURI: 'https://game.example/', createElement });
  return surfaces;
}

// A refused export leads to a second canvas. A cover that never arrives is given up before the
// first one is made, so one is enough.
test.each([
  ['may not be passed on', Promise.resolve(), 2],
  ['never arrives', new Promise<void>(() => {}), 1],
])('a cover that %s leaves a poster without it', async (_, cover, drawings) => {
  vi.useFakeTimers();
  const surfaces = phone(cover);
  const poster = buildTracklistPoster({ ...POSTER, cover: 'url("cover.jpg")' });
  // As long as the poster waits for a cover. With fake timers, the test doesn't really take that
  // time.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(await poster).toBe('data:image/jpeg;base64,');
  expect(surfaces).toHaveLength(drawings);
  expect(surfaces.at(-1)!.words[0]).toMatchObject({ text: '♫' });
  // Every canvas must have been shrunk, including the one whose export failed.
  for (const { width, height } of surfaces) expect([width, height]).toEqual([1, 1]);
});
