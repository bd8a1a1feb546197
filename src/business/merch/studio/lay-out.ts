import type { ApparelGraphic } from '../../../core/record/merch';
import { brightness } from '../../../imaging/products/colour';
import { hasStudioPictures, type ProductLook } from '../../../imaging/products/look';

/** Fabric darker than this gets light ink. 1 is white. */
const DARK = 135 / 255;
export const inkOn = (cloth: string): string => (brightness(cloth) < DARK ? '#ffffff' : '#111111');

type Place = Required<Pick<ApparelGraphic, 'x' | 'y' | 'scale'>>;
type Row = readonly [y: number, image: number, text: number, shape: number];

const ROWS: Partial<Record<string, Row>> = {
  tote: [0.67, 1.1, 0.65, 0.65],
  beanie: [0.7, 0.9, 0.5, 0.5],
};
const CLOTH: Row = [0.43, 1.2, 0.65, 0.65];
const POSTER: Row = [0.5, 1.4, 1.2, 1];

/** Where a new print lies, and how large it is. */
export function usualPlace(look: ProductLook, kind: ApparelGraphic['kind']): Place {
  const [y, image, text, shape] = hasStudioPictures(look) ? (ROWS[look.type] ?? CLOTH) : POSTER;
  return { x: 0.5, y, scale: { image, text, shape }[kind] };
}

/** The sizes that a print can have, as parts of the usual one. */
export const SIZES = [0.15, 2.4] as const;
