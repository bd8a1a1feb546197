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
/** The area below the hood. */
const HOODIE_BACK: Area = [15, 22, 70, 68];
/** A poster with the proportions 4:5. */
export const POSTER: Area = [11.6, 2, 76.8, 96];
/** The areas for older designs, which must not move. */
const OLD_AREAS: Partial<Record<string, Area>> = {
  hoodie: [32, 24, 37, 34],
  tshirt: [30, 23, 40, 34],
  poster: POSTER,
  beanie: [33, 40, 34, 20],
  tote: [31, 44, 38, 34],
};
const ANY_AREA: Area = [30, 25, 40, 40];

/** The print area of one side. */
export function areaOf(look: ProductLook, side: GarmentSide): Area {
  const isStudio = hasStudioPictures(look);
  if (isStudio && look.type === 'hoodie' && side === 'back') return HOODIE_BACK;
  return (isStudio ? STUDIO_AREAS : OLD_AREAS)[look.type] ?? ANY_AREA;
}

/** The size of a graphic, as shares of the print area. */
export function sizeOnSide(look: ProductLook, side: GarmentSide, graphic: ApparelGraphic): [number, number] {
  const [, , wide, high] = areaOf(look, side);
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

/** Positions that the player can choose with one tap: the middle and the size. A square picture fits into each. */
const PLACES = {
  tote: {
    Top: [0.5, 0.48, 0.45],
    Center: [0.5, 0.67, 0.85],
    'Full panel': [0.5, 0.65, 1.4],
    Left: [0.32, 0.65, 0.35],
    Right: [0.68, 0.65, 0.35],
  },
  beanie: {
    Cuff: [0.5, 0.78, 0.45],
    Crown: [0.5, 0.48, 0.65],
    'Full hat': [0.5, 0.5, 1.1],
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
  return places.map(([name, place]) => [name === 'Full front' ? `Full ${side}` : name, place]);
}
