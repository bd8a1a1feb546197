import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import type { ApparelGraphic } from '../../../core/record/merch';
import { shade, washed } from '../../../imaging/products/colour';
import { GRAPHIC_LIBRARY } from '../../../imaging/products/graphics.data';
import { aspectOf, placesOn, sizeOnSide } from '../../../imaging/products/print-area';
import {
  addLayer,
  changeGraphic,
  copyGraphic,
  dye,
  moveGraphic,
  printOn,
  removeGraphic,
  stampOn,
  writeOn,
} from './design';
import { draft, newDraft, setMerchType } from './draft';
import { picturePrint } from './lay-out';

beforeEach(() => {
  recordPage();
  useCareer(career());
  draft.set({ ...newDraft('tshirt'), step: 2 });
});

const graphics = () => draft.value!.graphics;
const print = (id: number, fields: Partial<ApparelGraphic> = {}): ApparelGraphic => ({
  id,
  kind: 'text',
  ref: String(id),
  ...fields,
});

test.each<[Partial<ApparelGraphic>, [number, number]]>([
  [{ x: 0.9, y: 0.4 }, [0.92, 0.46]],
  [{ x: 0, y: 0 }, [0.06, 0.06]],
  [{}, [0.56, 0.56]],
])('a copy of a print at %o lies beside it, and on top', (place, [x, y]) => {
  const original = print(1, { ...place, rot: 200, font: 'serif', side: 'back' });
  draft.change({ graphics: [original, print(2)] });
  const id = copyGraphic(1);
  expect(graphics().at(-1)).toEqual({
    ...original,
    id,
    x: expect.closeTo(x, 5),
    y: expect.closeTo(y, 5),
  });
});

it('changes the order on one side, past the prints of the other', () => {
  draft.change({ graphics: [print(1), print(2, { side: 'back' }), print(3)] });
  const order = () => graphics().map(({ id }) => id);
  moveGraphic(1, -1);
  moveGraphic(3, 1);
  moveGraphic(2, 1);
  expect(order()).toEqual([1, 2, 3]);
  moveGraphic(1, 1);
  expect(order()).toEqual([3, 2, 1]);
});

it('keeps what was moved, sized and turned by hand when a shirt becomes a hoodie', () => {
  stampOn('flame');
  writeOn('TIDE');
  const [flame, word] = graphics();
  changeGraphic(flame!.id, { x: 0.3, scale: flame!.scale! * 1.5, rot: -30 });
  const [turned] = graphics();
  setMerchType('hoodie');
  expect(graphics()[0]).toEqual(turned);
  for (const type of ['vinyl', 'cd', 'hoodie'] as const) setMerchType(type);
  expect(graphics()[0]).toEqual(turned);
  setMerchType('tote');
  const [onBag, wordOnBag] = graphics();
  expect(onBag).toMatchObject({ rot: -30, x: expect.closeTo(0.3, 5), color: '#111111' });
  expect(onBag!.y).toBeGreaterThan(flame!.y!);
  expect(wordOnBag!.y).not.toBe(word!.y);
});

it('keeps texts visible on fabric of another colour, but not in an ink that the player chose', () => {
  writeOn('TIDE');
  stampOn('flame');
  changeGraphic(graphics()[1]!.id, { color: '#dc2626' });
  const inks = () => graphics().map(({ color }) => color);
  dye('#111111');
  expect(inks()).toEqual(['#ffffff', '#dc2626']);
  setMerchType('hoodie');
  expect([draft.value!.color, ...inks()]).toEqual(['#ffffff', '#111111', '#dc2626']);
});

it('shows nothing on a shirt when its only picture is removed, even if a record had the same one', () => {
  printOn('data:image/png;base64,AA');
  setMerchType('vinyl');
  setMerchType('tshirt');
  removeGraphic(graphics()[0]!.id);
  expect(draft.value).toMatchObject({ graphics: [], designImg: null });
});

it('puts new layers of a cover where they hide none', () => {
  for (const kind of ['text', 'sticker', 'text'] as const) addLayer({ kind });
  expect(draft.value!.merchLayers!.map(({ x, y }) => [x, y])).toEqual([
    [50, 50],
    [50, 68],
    [50, 32],
  ]);
});

it('has 40 graphics, three of them wide', () => {
  const keys = Object.keys(GRAPHIC_LIBRARY);
  expect(keys).toHaveLength(40);
  const wide = keys.flatMap((ref) => {
    const aspect = aspectOf({ kind: 'shape', ref });
    return aspect === 1 ? [] : [[ref, aspect]];
  });
  expect(wide).toEqual([
    ['parental', 2],
    ['barcode', 1.7],
    ['pricetag', 1.2],
  ]);
});

it.each(['tshirt', 'hoodie', 'tote', 'beanie'])('shows a picture on a %s whole in every place', (type) => {
  const product = newDraft(type);
  const picture = picturePrint(product, 'cover.jpg');
  for (const side of ['front', 'back'] as const) {
    const places = placesOn(product, side).map(([, [x, y, scale]]) => ({ ...picture, x, y, scale }));
    for (const place of [picture, ...places]) {
      const [width, height] = sizeOnSide(product, side, place);
      expect(place.x! - width / 2).toBeGreaterThanOrEqual(0);
      expect(place.x! + width / 2).toBeLessThanOrEqual(1);
      expect(place.y! - height / 2).toBeGreaterThanOrEqual(0);
      expect(place.y! + height / 2).toBeLessThanOrEqual(1);
    }
  }
});

it('names the largest place after its side', () => {
  const names = (type: string) => placesOn(newDraft(type), 'back').map(([name]) => name);
  expect(names('hoodie')).toContain('Full back');
  expect(names('tote')).toContain('Full panel');
  expect(names('poster')).toEqual([]);
});

it('fades washed fabric, but not white', () => {
  expect(['#000000', '#ffffff', '#dc2626'].map(washed)).toEqual(['#474747', '#ffffff', '#e66363']);
  expect(shade('#f0f0f0', 40)).toBe('#ffffff');
});
