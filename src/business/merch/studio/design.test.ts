/*
 * Checks the studio's edits by calling them one after another and reading the result from the
 * shared `draft`, since the edits return nothing. Prints on clothes go through `graphics` and
 * `inHand`, layers of a cover through `merchLayers` and `layer`. A change of product also lays
 * prints out anew, so several tests switch the type halfway. The later tests turn to what the
 * edits build on: the graphics, the places for prints, the colours and the translated names.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import type { ApparelGraphic } from '../../../core/record/merch';
import { speak } from '../../../i18n/translate';
import { shade, washed } from '../../../imaging/products/colour';
import { GRAPHIC_LIBRARY } from '../../../imaging/products/graphics.data';
import { aspectOf, placesOn } from '../../../imaging/products/print-area';
import { bundlePlan } from '../bundle-plan';
import {
  addLayer,
  changeGraphic,
  changePrint,
  copyGraphic,
  moveGraphic,
  printOn,
  removeGraphic,
  removeLayer,
  stampOn,
  wrapAround,
  writeOn,
} from './design';
import { designOf } from './design-defaults';
import { draft, newDraft, setMerchType } from './draft';

// The career comes before the draft, because `newDraft` reads the artist's name at once to suggest
// a product name.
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

// Each coordinate grows by 0.06 but stops at 0.92, so 0.9 gives 0.92 rather than 0.96. A print
// without a place counts as lying at 0.5, hence 0.56.
test.each<[Partial<ApparelGraphic>, [number, number]]>([
  [{ x: 0.9, y: 0.4 }, [0.92, 0.46]],
  [{ x: 0, y: 0 }, [0.06, 0.06]],
  [{}, [0.56, 0.56]],
])('a copy of a print at %o lies beside it, and on top', (place, [x, y]) => {
  const original = print(1, { ...place, rot: 200, font: 'serif', side: 'back' });
  draft.change({ graphics: [original, print(2)] });
  copyGraphic(1);
  expect(graphics().at(-1)).toEqual({
    ...original,
    id: draft.value!.inHand,
    x: expect.closeTo(x, 5),
    y: expect.closeTo(y, 5),
  });
});

it('changes the order on one side, past the prints of the other', () => {
  draft.change({ graphics: [print(1), print(2, { side: 'back' }), print(3)] });
  const order = () => graphics().map(({ id }) => id);
  // The first three moves find no neighbour on their own side and change nothing. Print 2 has
  // print 3 above it, but on the front.
  moveGraphic(1, -1);
  moveGraphic(3, 1);
  moveGraphic(2, 1);
  expect(order()).toEqual([1, 2, 3]);
  moveGraphic(1, 1);
  expect(order()).toEqual([3, 2, 1]);
});

// After `y` come the scales for a picture, a text and a graphic, in the order in which the test
// adds them.
test.each([
  ['tshirt', [0.43, 1.2, 0.65, 0.65]],
  ['tote', [0.67, 1.1, 0.65, 0.65]],
  ['beanie', [0.7, 0.9, 0.5, 0.5]],
  ['poster', [0.5, 1.4, 1.2, 1]],
])('new prints on a %s have their usual place, whatever lies there already', (type, [y, ...scales]) => {
  draft.set({ ...newDraft(type), color: '#111111' });
  printOn('cover.jpg');
  writeOn(' TOUR ');
  stampOn('flame');
  expect(graphics().map((each) => [each.x, each.y, each.scale])).toEqual(
    scales.map((scale) => [0.5, y, scale]),
  );
  // The text loses its outer spaces, and its ink is white because the fabric is dark.
  expect(graphics()[1]).toMatchObject({ ref: 'TOUR', color: '#ffffff', font: 'impact' });
  expect(draft.value!.inHand).toBe(graphics()[2]!.id);
});

it('lays every print out anew on another product, and keeps the rest of it', () => {
  writeOn('');
  // Place and scale are overwritten by the usual ones of the new product, while turn and colour
  // are carried over.
  changeGraphic(graphics()[0]!.id, { x: 0.1, scale: 2, rot: -30, color: '#dc2626' });
  setMerchType('beanie');
  expect(graphics()).toEqual([
    expect.objectContaining({ ref: 'TEXT', x: 0.5, y: 0.7, scale: 0.5, rot: -30, color: '#dc2626' }),
  ]);
});

it('keeps the picture of a sleeve while the product is a shirt, which is sold without it', () => {
  draft.set({ ...newDraft('vinyl'), designImg: 'cover.jpg' });
  setMerchType('tshirt');
  expect(graphics()).toEqual([]);
  // The draft itself still holds the picture. `designOf` leaves it out for a shirt, so it can come
  // back with the CD.
  expect(designOf(draft.value!).designImg).toBeNull();
  writeOn('HELLO');
  removeGraphic(graphics()[0]!.id);
  wrapAround('photo.jpg');
  changePrint(null);
  setMerchType('cd');
  expect(designOf(draft.value!).designImg).toBe('cover.jpg');
});

it('puts new layers of a cover into its middle, and selects what follows a removed one', () => {
  for (const kind of ['text', 'sticker', 'text'] as const) addLayer({ kind });
  expect(draft.value!.merchLayers!.map(({ x, y, scale }) => [x, y, scale])).toEqual([
    [50, 50, 1],
    [50, 50, 1],
    [50, 50, 1],
  ]);
  // With the last of three layers gone, nothing follows it, so the selection falls back from 2 to
  // the new last place, 1.
  removeLayer(2);
  expect(draft.value!.layer).toBe(1);
  draft.change({ isAdding: true, hasStickers: true });
  addLayer({ kind: 'sticker', ref: 'star' });
  expect(draft.value).toMatchObject({ isAdding: true, hasStickers: false });
  addLayer({ kind: 'text' });
  expect(draft.value!.isAdding).toBe(false);
});

it('has 40 graphics, three of them wide', () => {
  const keys = Object.keys(GRAPHIC_LIBRARY);
  expect(keys).toHaveLength(40);
  const wide = keys.flatMap((ref) => {
    const aspect = aspectOf({ kind: 'shape', ref });
    return aspect === 1 ? [] : [[ref, aspect]];
  });
  // The order counts too: it is the order of the keys in the library.
  expect(wide).toEqual([
    ['parental', 2],
    ['barcode', 1.7],
    ['pricetag', 1.2],
  ]);
});

it('names the largest place after its side', () => {
  const names = (type: string) => placesOn(newDraft(type), 'back').map(([name]) => name);
  expect(names('hoodie')).toContain('Full back');
  expect(names('tote')).toContain('Full panel');
  expect(names('poster')).toEqual([]);
});

it('fades washed fabric, but not white', () => {
  // The expected values fit a step of 28% towards white in each channel: 0 becomes 71 (47 in hex),
  // and 220 becomes 230 (e6).
  expect(['#000000', '#ffffff', '#dc2626'].map(washed)).toEqual(['#474747', '#ffffff', '#e66363']);
  expect(shade('#f0f0f0', 40)).toBe('#ffffff');
});

test('products and bundles are given a name in the language of the player', () => {
  // The numbered gaps let a translation swap owner and product. The language must be set before
  // `newDraft`, which stores the finished name.
  speak({ "{1}'s {2}": '{2} de {1}', "{1}'s Pack": 'Pack de {1}', 'T-Shirt': 'Camiseta' }, 'es');
  expect([newDraft('tshirt').name, bundlePlan.value.name]).toEqual([
    'Camiseta de Vera Lune',
    'Pack de Vera Lune',
  ]);
  speak(null);
});
