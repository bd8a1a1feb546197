/*
 * Checks the designer's logic without drawing its screen: editing layers, undo, what a touch
 * takes, how layouts break and place words, and waiting for photos. The editing tests work on the
 * shared live values `draft`, `chosen` and `tool`, and on the one history of the module, which is
 * why these are set up again before each test. The layout tests call `laidOut` directly and pass a
 * simple `widthOf`, so their line breaks and sizes can be worked out by hand and need no real
 * fonts.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { type PictureWish, setPage } from '../../../core/page';
import { addPhotos, allPicturesPlaced } from './add-photos';
import { type CoverDesign, draft, NEW_IMAGE, NEW_SHAPE, NEW_TEXT, newDesign, type Writing } from './design';
import {
  addImage,
  addShape,
  addText,
  alignText,
  changeLayer,
  duplicateChosen,
  fillBackground,
  moveLayer,
  removeLayer,
  setFont,
} from './edit';
import { changeDesign, designHistory, forgetSteps, recordStep } from './history';
import { laidOut } from './layouts';
import { LAYOUT_KINDS } from './layouts.data';
import { fontPreset } from './paint/fonts';
import { widthOf as lineWidth } from './paint/text-line';
import { layerAt } from './place';
import { chosen, editedOf, tool } from './selection';
import { visit } from './visit';

beforeEach(() => {
  useCareer(career());
  chosen.set(null);
  draft.set(newDesign());
  forgetSteps();
  // Must come after the draft is set and the old steps are forgotten. It makes the blank cover the
  // first step, which the undo test counts on.
  recordStep();
});

/**
 * Reads the draft at each call, so a test sees the cover after its latest change.
 */
const design = (): CoverDesign => draft.value!;

test.each([
  ['Didot', 'serif'],
  ['Impact', 'display'],
  ['hand', 'hand'],
  ['Cooper Black', 'nunito'],
  ['', 'nunito'],
])('a text in "%s" is drawn in %s', (name, id) => {
  expect(fontPreset(name).id).toBe(id);
});

test('a text gets its font, its weight and its side', () => {
  addText();
  const which = chosen.value!;
  const text = () => editedOf(design(), 'texts')!;
  // The serif font brings no weight of its own, so the text keeps the one it had: not bold after
  // script, but bold after black.
  const bold = ['script', 'serif', 'black', 'serif'].map((font) => {
    setFont(which, font);
    return text().bold;
  });
  expect(bold).toEqual([false, false, true, true]);
  // The cover is 600 wide and the margin is 36, so the right side is at 600 - 36 = 564. The height
  // stays as it was.
  const places = (['left', 'right', 'center'] as const).map((align) => {
    alignText(which, align);
    return [text().align, text().x, text().y];
  });
  expect(places).toEqual([
    ['left', 36, 300],
    ['right', 564, 300],
    ['center', 300, 300],
  ]);
});

test('new layers lie in the middle, on top of their kind, and are chosen', () => {
  addText();
  addText();
  expect(design().texts).toMatchObject([NEW_TEXT, NEW_TEXT]);
  addImage('wide.jpg');
  expect(design().images).toMatchObject([{ src: 'wide.jpg', x: 300, y: 300, w: 280, h: 280 }]);
  addShape('star');
  expect([chosen.value, tool.value]).toEqual([{ kind: 'shapes', id: design().shapes[0]!.id }, 'shapes']);
  // Removing a layer clears the choice too, or it would point to a layer that is gone.
  removeLayer(chosen.value!);
  expect([design().shapes, chosen.value]).toEqual([[], null]);
});

// A copy moves by 24, but not past 560: 100 becomes 124, while 550 would become 574 and is held at
// 560. The choice goes to the copy without `choose`, so the layers panel stays open.
test.each([
  [100, 124],
  [550, 560],
  // What was never moved counts as lying in the middle.
  [0, 324],
])('the copy of a layer at %i lies at %i, and the panel stays', (x, copied) => {
  addShape('star');
  changeLayer(chosen.value!, { x });
  tool.set('layers');
  duplicateChosen();
  expect(design().shapes.map((shape) => shape.x)).toEqual([x, copied]);
  expect([editedOf(design(), 'shapes')!.x, tool.value]).toEqual([copied, 'layers']);
});

test('pictures change places, but never leave their list', () => {
  addImage('one.jpg');
  addImage('two.jpg');
  // The second picture is chosen and already last, so this does nothing. The move by -1 then swaps
  // the two.
  moveLayer(chosen.value!, 1);
  moveLayer(chosen.value!, -1);
  expect(design().images.map(({ src }) => src)).toEqual(['two.jpg', 'one.jpg']);
});

test('a new background changes nothing else', () => {
  addText();
  const { texts, overlayColor } = design();
  fillBackground('solid', '#ffffff');
  expect(design()).toMatchObject({ bgType: 'solid', bg: '#ffffff', texts, overlayColor });
});

test('undo begins with the new cover, and takes back every single input', () => {
  const { undo, redo, steps, undone } = designHistory;
  expect([steps.value, undone.value]).toEqual([1, 0]);
  addText();
  const { id } = design().texts[0]!;
  // Still 1, because the step recorded before adding the text equals the blank cover that is
  // already there.
  expect(steps.value).toBe(1);
  // Each letter records the cover before it, so the steps are now blank, empty text, "T" and "Ti".
  // One undo goes back to "Ti", and three more reach the blank cover.
  for (const text of ['T', 'Ti', 'Tid']) changeLayer(chosen.value!, { text });
  undo();
  expect(design().texts[0]!.text).toBe('Ti');
  // Goes around the history on purpose: undo carries the present texture color along instead of
  // the remembered one, so red is still there at the end.
  draft.change({ overlayColor: '#ff0000' });
  for (let step = 0; step < 3; step++) undo();
  expect([design().texts, design().overlayColor, steps.value]).toEqual([[], '#ff0000', 0]);
  redo();
  expect(design().texts[0]!.id).toBe(id);
  // A touch that changes nothing makes redo impossible, too.
  recordStep();
  expect(undone.value).toBe(0);
  // Sixty changes are more than the history holds, so the oldest steps drop out and 40 remain.
  for (let brightness = 0; brightness < 60; brightness++) changeDesign({ brightness });
  expect(steps.value).toBe(40);
});

test('a touch takes texts first, then pictures, then shapes', () => {
  const text = { ...NEW_TEXT, id: 1, text: 'Tide', fontSize: 100, y: 100 };
  const image = { ...NEW_IMAGE, id: 2, w: 200, h: 100, rotation: 90 };
  const shape = { ...NEW_SHAPE, id: 3, type: 'star', size: 300, opacity: 0.05 } as const;
  const cover = { ...newDesign(), texts: [text], images: [image], shapes: [shape] };
  // Gives the id of the layer that is taken, or undefined where the touch meets nothing.
  const taken = (x: number, y: number) => layerAt(cover, x, y)?.id;
  // Four letters are 220 wide. The picture counts as if it weren't turned, and any shape as a circle.
  expect([taken(181, 166), taken(179, 100)]).toEqual([1, undefined]);
  // The corner at 400, 350 belongs to the picture only if its turn by 90 degrees is ignored, and
  // it wins over the shape, which lies there as well. The shape has a radius of 150 but is still
  // taken 162 below its middle, so a touch may miss it a little. That it is almost invisible makes
  // no difference.
  expect([taken(400, 350), taken(300, 351), taken(300, 462), taken(300, 463)]).toEqual([2, 3, 3, undefined]);
});

/** Letters of the same width, a bit wider than real ones. */
const widthOf = ({ text, fontSize, letterSpacing }: Writing): number =>
  text.length * (0.62 * fontSize + letterSpacing);

test.each(LAYOUT_KINDS)('in the layout "%s", title and artist can be read, however long they are', (kind) => {
  for (const title of ['Oh', 'Everything the Water Kept Until the Morning', ' ']) {
    const words = { title, artist: 'The Copper Wolves of Delfine' };
    const { texts } = laidOut(newDesign(), kind, words, widthOf);
    // Lines break at spaces here and are trimmed, so joining them with a space must give back
    // every word in order.
    expect(texts.map(({ text }) => text).join(' ')).toBe(`${title.trim() || 'NEW RELEASE'} ${words.artist}`);
    expect(Math.max(...texts.map(widthOf))).toBeLessThanOrEqual(600);
    expect(Math.min(...texts.map(({ fontSize }) => fontSize))).toBeGreaterThanOrEqual(16);
    // `place` counts from the shortened list, so `texts[place]` is the line above. In "mono", two
    // lines of 78 lie about 77 apart, more than 0.45 * 156 = 70.2.
    for (const [place, { y, fontSize }] of texts.slice(1).entries())
      expect(y - texts[place]!.y).toBeGreaterThan(0.45 * (fontSize + texts[place]!.fontSize));
  }
});

// In "mono" a letter is 0.62 * 78 + 2 = 50.36 wide. The 14 letters of "Kept Until Now" take 705,
// but a broken line gets 92% of 600, which is 552, so the size falls to 78 * 552 / 705 = 61,
// rounded down. "Everything" takes 504 and can stay at 78.
test.each([
  ['mono', 'Slow Tide', 'Slow Tide', 78],
  ['mono', 'Everything the Water', 'Everything / the Water', 78],
  ['mono', 'Everything the Water Kept Until Now', 'Everything / the Water / Kept Until Now', 61],
  ['mono', '東京、午前4時の温度と君の声', '東京、午前4時の / 温度と君の声', 78],
  ['mono', '夜の海を歩いて帰るまで待って', '夜の海を歩いて / 帰るまで待って', 78],
  ['mono', 'बारिश की रात का गीत', 'बारिश की / रात का गीत', 78],
  // It may cross the ring.
  ['sticker', 'Slow Tide', 'Slow Tide', 70],
] as const)('the layout "%s" writes "%s" as "%s"', (kind, title, lines, size) => {
  const { texts } = laidOut(newDesign(), kind, { title, artist: 'Nova' }, widthOf);
  // The artist fits on one line here, so dropping the last text leaves just the title.
  const written = texts.slice(0, -1);
  expect(written.map(({ text }) => text).join(' / ')).toBe(lines);
  expect(written.map(({ fontSize }) => fontSize)).toEqual(written.map(() => size));
});

test.each([
  'Nova Reyes',
  'Philippa and the Lanterns',
  'The Copper Wolves of Delfine Street',
  'Wolkenkuckucksheimerinnen',
])('on a sticker, "%s" stays inside the ring', (artist) => {
  const { texts } = laidOut(newDesign(), 'sticker', { title: 'Tide', artist }, widthOf);
  // Measures from the middle of the ring to the farthest corner of each artist line. The circle
  // has a radius of 190 and a stroke of 14, and 190 less half the stroke is 183.
  const corners = texts
    .slice(1)
    .map((line) => Math.hypot(widthOf(line) / 2, Math.abs(line.y - 290) + 0.36 * line.fontSize));
  expect(Math.max(...corners)).toBeLessThan(183);
});

test('a layout places its words by its own table', () => {
  const { texts } = laidOut(newDesign(), 'minimal', { title: 'Tide', artist: 'Nova' }, widthOf);
  expect(texts).toMatchObject([
    { x: 300, y: 278, fontSize: 72, color: '#111111', letterSpacing: 2 },
    { x: 300, y: 355, fontSize: 22, color: '#52525b', letterSpacing: 8, uppercase: true },
  ]);
});

test.each([
  ['Low Water', true],
  ['夜の海', true],
  ['ليلة طويلة', false],
  ['बारिश की रात', false],
  ['Nova ليلة', false],
])('the letters of "%s" can stand apart: %s', (text, isSpaced) => {
  // Every character measures 10 in this pen, so only the letter spacing can make the second width
  // larger. One Arabic word is enough to switch the spacing off for the whole text.
  const pen = { font: '', measureText: (part: string) => ({ width: 10 * part.length }) as TextMetrics };
  const [close, wide] = [0, 8].map((letterSpacing) => lineWidth(pen, { ...NEW_TEXT, text, letterSpacing }));
  expect(wide! > close!).toBe(isSpaced);
});

test('half of the layouts keep the photos, and the others begin with nothing', () => {
  const withPhotos: CoverDesign = {
    ...newDesign(),
    bgType: 'image',
    bgImage: 'sea.jpg',
    images: [{ ...NEW_IMAGE, id: 1 }],
    texts: [{ ...NEW_TEXT, id: 2, text: 'Old' }],
  };
  const words = { title: 'Tide', artist: '' };
  const kept = LAYOUT_KINDS.filter((kind) => {
    const next = laidOut(withPhotos, kind, words, widthOf);
    expect(next.texts.map(({ text }) => text)).toEqual(['Tide', 'ARTIST']);
    // The pictures and the background photo must stay together or go together.
    expect(next.images.length > 0).toBe(next.bgImage === 'sea.jpg');
    return next.bgImage;
  });
  expect(kept).toEqual(['neon', 'magazine', 'mono', 'vintage']);
  // The vignette of "magazine" is meant for photos, so a cover without one gets no overlay.
  const overlays = [withPhotos, newDesign()].map((each) => laidOut(each, 'magazine', words, widthOf).overlay);
  expect(overlays).toEqual(['vignette', undefined]);
});

test('a cover waits for the photos that were chosen for it, however long it takes to read them', async () => {
  let read = (_photos: string[]): void => {};
  const pickImages = vi.fn((wish: PictureWish) => {
    // Reports the choice at once, while the returned promise stays open until the test calls
    // `read`. That is the gap in which saving must wait.
    wish.onChosen?.();
    return new Promise<string[]>((resolve) => {
      read = resolve;
    });
  });
  setPage({ pickImages });
  void addPhotos();
  const saved = vi.fn();
  void allPicturesPlaced().then(saved);
  // A timer runs after all pending promise callbacks, so `saved` would have been called by now if
  // nothing held it back.
  await new Promise((next) => setTimeout(next));
  expect(saved).not.toHaveBeenCalled();
  read([]);
  await vi.waitFor(() => expect(saved).toHaveBeenCalled());

  // This one is given up while its photo is being read.
  visit.set({ use: () => {} });
  void addPhotos();
  // Nobody calls `read` for this second pick, so its promise stays open. The wait below can only
  // end because closing the visit ends it.
  visit.set(null);
  await allPicturesPlaced();
});
