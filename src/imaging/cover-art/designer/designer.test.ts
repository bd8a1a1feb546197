import { beforeEach, expect, test } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { type CoverDesign, draft, NEW_IMAGE, NEW_SHAPE, NEW_TEXT, newDesign, type TextLayer } from './design';
import {
  addImage,
  addShape,
  addText,
  alignText,
  chosen,
  chosenOf,
  duplicateLayer,
  fillBackground,
  moveLayer,
  putPhotoBehind,
  removeLayer,
  setFont,
  spotsFor,
} from './edit';
import { laidOut } from './layouts';
import { LAYOUT_KINDS } from './layouts.data';
import { fontPreset } from './paint/fonts';
import { widthOf as lineWidth } from './paint/text-line';
import { putAt } from './place';

beforeEach(() => {
  useCareer(career());
  draft.set(newDesign());
});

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
  const text = () => chosenOf(design(), 'texts')!;
  const bold = ['script', 'serif', 'black', 'serif'].map((font) => {
    setFont(which, font);
    return text().bold;
  });
  expect(bold).toEqual([false, false, true, true]);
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

test('a new text lies on no other', () => {
  for (let added = 0; added < 4; added++) addText();
  const lines = design().texts.map(({ y }) => y);
  expect(lines[0]).toBe(300);
  expect(new Set(lines).size).toBe(4);
});

test('a text can still be read after the background has changed', () => {
  const inks = (...colours: string[]) =>
    draft.change({ texts: colours.map((color, id) => ({ ...NEW_TEXT, id, color })) });
  const colours = () => design().texts.map(({ color }) => color);
  inks('#111111', '#f0abfc');
  fillBackground('gradient', 'linear-gradient(135deg,#0f0c29,#302b63,#24243e)');
  expect(colours()).toEqual(['#ffffff', '#f0abfc']);
  fillBackground('solid', '#ffcc00');
  expect(colours()).toEqual(['#111111', '#111111']);
  inks('#111111', '#f0abfc');
  putPhotoBehind('night.jpg', () => '#402030');
  expect(design().texts).toMatchObject([{ color: '#ffffff', shadow: true }, { color: '#f0abfc' }]);
  inks('#111111', '#111111');
  // Through a faint shape, the background is seen.
  draft.change({ shapes: [{ ...NEW_SHAPE, id: 1, size: 475, opacity: 0.06 }] });
  fillBackground('solid', '#000000');
  expect(colours()).toEqual(['#ffffff', '#ffffff']);
  inks('#111111', '#111111');
  // On a shape it may be right.
  addShape('square');
  fillBackground('solid', '#000000');
  expect(colours()).toEqual(['#111111', '#111111']);
});

test('textures and new shapes can be seen on any background', () => {
  const shown: string[] = [];
  for (const [bg, white] of [
    ['#ffffff', false],
    ['#070812', true],
  ] as const) {
    fillBackground('solid', bg);
    shown.push(design().overlayColor);
    for (let added = 0; added < 80; added++) addShape('star');
    const colours = new Set(design().shapes.map(({ color }) => color));
    expect([colours.has('#ffffff'), colours.has('#000000')]).toEqual([white, !white]);
    draft.change({ shapes: [] });
  }
  expect(shown).toEqual(['#111111', '#ffffff']);
  // A layout brings its own background.
  draft.change({ overlayColor: '#111111' });
  expect(laidOut(design(), 'neon', { title: 'Tide', artist: '' }, () => 100).overlayColor).toBe('#ffffff');
});

test('layers are added on top, copied, moved and removed', () => {
  addImage('wide.jpg', { width: 1400, height: 700 });
  addImage('tall.jpg', { width: 300, height: 600 });
  expect(design().images.map(({ w, h }) => [w, h])).toEqual([
    [280, 140],
    [140, 280],
  ]);
  const [, tall] = design().images;
  moveLayer(chosen.value!, 1);
  moveLayer(chosen.value!, -1);
  expect(design().images.map(({ src }) => src)).toEqual(['tall.jpg', 'wide.jpg']);

  duplicateLayer(chosen.value!);
  const copy = chosenOf(design(), 'images')!;
  expect([copy.src, copy.x, copy.id === tall!.id]).toEqual(['tall.jpg', 174, false]);
  addShape('star');
  removeLayer(chosen.value!);
  expect([design().shapes, design().images.length, chosen.value]).toEqual([[], 3, null]);

  // A picture is seen although a large shape lies above it.
  draft.change({ images: [], shapes: [{ ...NEW_SHAPE, id: 1, size: 380, opacity: 1 }] });
  addImage('wide.jpg', { width: 1400, height: 700 });
  expect(chosenOf(design(), 'images')).toMatchObject({ w: 600, h: 300 });
});

test.each([1, 2, 3, 5, 12])('%i photos added together lie beside each other', (count) => {
  draft.set(newDesign());
  const spots = spotsFor(count);
  for (const spot of spots) addImage('square.jpg', { width: 500, height: 500 }, spot);
  const { images } = design();
  expect(images).toHaveLength(count);
  for (const one of images)
    for (const other of images)
      if (one !== other)
        expect(Math.max(Math.abs(one.x - other.x), Math.abs(one.y - other.y))).toBeGreaterThanOrEqual(one.w);
});

test('fingers leave a part of a layer on the cover, and keep its proportions', () => {
  const photo = { ...NEW_IMAGE, id: 1, w: 200, h: 100 };
  const put = (x: number, y: number, scale = 1, rot = 0) => putAt('images', photo, { x, y, scale, rot });
  expect(put(-1, 2)).toMatchObject({ x: -76, y: 626 });
  // It jumps to the middle if it comes near.
  expect(put(0.505, 0.3)).toMatchObject({ x: 300, y: 180 });
  expect(put(0.5, 0.5, 2, 270)).toMatchObject({ w: 400, h: 200, rotation: -90 });
  expect(put(0.5, 0.5, 40)).toMatchObject({ w: 600, h: 300 });
  expect(put(0.5, 0.5, 0.001)).toMatchObject({ w: 60, h: 30 });
});

/** Letters of the same width, a bit wider than real ones. */
const widthOf = ({ text, fontSize, letterSpacing }: TextLayer): number =>
  text.length * (0.62 * fontSize + letterSpacing);

test.each(LAYOUT_KINDS)('the layout "%s" has room for every title', (kind) => {
  for (const title of ['Oh', 'Everything the Water Kept Until the Morning', 'Supercalifragilistic', ' ']) {
    const words = { title, artist: 'The Copper Wolves of Delfine' };
    const cover = laidOut(newDesign(), kind, words, widthOf);
    const { texts, shapes } = cover;
    const artist = texts.at(-1);
    // No text crosses the edge of the shape it lies on.
    expect(Math.max(...texts.map(widthOf))).toBeLessThanOrEqual(shapes[0]?.size ?? 530);
    expect(artist!.text).toBe('The Copper Wolves of Delfine');
    const lines = texts.slice(0, -1).map(({ text }) => text.trim());
    expect(lines.join(' ')).toBe(title.trim() || 'NEW RELEASE');
    // Neither line touches the next text.
    for (const [place, line] of texts.slice(1).entries()) {
      const above = texts[place]!;
      expect(line.y - above.y).toBeGreaterThanOrEqual((line.fontSize + above.fontSize) / 2);
    }
  }
});

test.each([
  ['Low Water', true],
  ['夜の海', true],
  ['ليلة طويلة', false],
  ['बारिश की रात', false],
  ['Nova ليلة', false],
])('the letters of "%s" can stand apart: %s', (text, isSpaced) => {
  const pen = { font: '', measureText: (part: string) => ({ width: 10 * part.length }) as TextMetrics };
  const [close, wide] = [0, 8].map((letterSpacing) =>
    lineWidth(pen, { ...NEW_TEXT, id: 1, text, letterSpacing }),
  );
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
    expect(next.images.length > 0).toBe(next.bgImage === 'sea.jpg');
    return next.bgImage;
  });
  expect(kept).toEqual(['neon', 'magazine', 'mono', 'vintage']);
  const overlays = [withPhotos, newDesign()].map((each) => laidOut(each, 'magazine', words, widthOf).overlay);
  expect(overlays).toEqual(['vignette', undefined]);
});
