import type { ApparelGraphic, GarmentSide } from '../../core/record/merch';
import { hasStudioPictures, type ProductLook } from './look';

export type Area = readonly [left: number, top: number, width: number, height: number];

/** The print area in percent of the picture. */
const STUDIO_AREAS: Partial<Record<string, Area>> = {
  tshirt: [12, 12, 76, 78],
  hoodie: [15, 12, 70, 78],
  tote: [22, 35, 56, 57],
  beanie: [23, 46, 54, 30],
};
/** The areas for older designs, which must not move. */
const OLD_AREAS: Partial<Record<string, Area>> = {
  hoodie: [32, 24, 37, 34],
  tshirt: [30, 23, 40, 34],
  poster: [14, 11, 72, 78],
  beanie: [33, 40, 34, 20],
  tote: [31, 44, 38, 34],
};
const ANY_AREA: Area = [30, 25, 40, 40];

/** The print area. Both sides have the same. */
export const areaOf = (look: ProductLook): Area =>
  (hasStudioPictures(look) ? STUDIO_AREAS : OLD_AREAS)[look.type] ?? ANY_AREA;

/** What a picture on the whole product covers, where the photograph doesn't say it. */
export const OUTLINES: Partial<Record<string, string>> = {
  tshirt: 'M34 3L66 3L79 12L98 39L79 49L75 40L77 96L23 96L25 40L21 49L2 39L21 12Z',
  hoodie: 'M35 1L65 1L76 15L88 23L98 73L91 91L80 86L76 57L77 98L23 98L23 57L20 86L9 91L2 73L12 23L24 15Z',
  tote: 'M15 40L85 40L86 94L84 96L16 96L14 94Z',
  beanie: 'M6 93L6 66L10 42L18 26L32 12L47 7L54 7L68 12L82 26L90 42L94 66L94 93Z',
  poster: 'M14 11H86V89H14Z',
};

/** The size of a graphic, as shares of the print area. */
export function sizeOnSide(look: ProductLook, graphic: ApparelGraphic): [number, number] {
  const [, , wide, high] = areaOf(look);
  const width = USUAL * (graphic.scale || 1);
  return [width, (width * wide) / aspectOf(graphic) / high];
}

/** The usual width of a layer, as a share of the print area. */
export const USUAL = 0.5;

/** The graphics that aren't square. */
const WIDE_GRAPHICS = new Map([
  ['parental', 2],
  ['barcode', 1.7],
  ['pricetag', 1.2],
]);

/** Width divided by height. For texts, it is estimated from the number of letters. */
export function aspectOf({ kind, ref }: Pick<ApparelGraphic, 'kind' | 'ref'>): number {
  if (kind === 'text') return Math.min(7, Math.max(1.3, 0.46 * (ref || 'TEXT').length));
  return (kind === 'shape' && WIDE_GRAPHICS.get(ref)) || 1;
}

/** Positions that the player can choose with one tap: the middle and the size. */
const PLACES = {
  tote: {
    Top: [0.5, 0.48, 0.45],
    Center: [0.5, 0.67, 0.85],
    'Full panel': [0.5, 0.68, 1.4],
    Left: [0.32, 0.65, 0.35],
    Right: [0.68, 0.65, 0.35],
  },
  beanie: {
    Cuff: [0.5, 0.78, 0.45],
    Crown: [0.5, 0.48, 0.65],
    'Full hat': [0.5, 0.58, 1.4],
    Left: [0.28, 0.66, 0.3],
    Right: [0.72, 0.66, 0.3],
  },
  cloth: {
    Chest: [0.5, 0.33, 0.48],
    Center: [0.5, 0.48, 0.9],
    'Full front': [0.5, 0.52, 1.6],
    'Left sleeve': [0.17, 0.32, 0.3],
    'Right sleeve': [0.83, 0.32, 0.3],
  },
} as const;

export type PrintPlace = readonly [x: number, y: number, scale: number];

export function placesOn(look: ProductLook, side: GarmentSide): [name: string, place: PrintPlace][] {
  if (!hasStudioPictures(look)) return [];
  const { type } = look;
  const places = Object.entries<PrintPlace>(PLACES[type === 'tote' || type === 'beanie' ? type : 'cloth']);
  return places.map(([name, place]) => [
    name === 'Full front' && side === 'back' ? 'Full back' : name,
    place,
  ]);
}
