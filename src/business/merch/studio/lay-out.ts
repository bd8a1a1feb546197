import type { ApparelGraphic, GarmentSide } from '../../../core/record/merch';
import { isOnSide, type ProductLook, photoPlace } from '../../../imaging/products/look';
import { aspectOf, sizeOnSide } from '../../../imaging/products/print-area';

type Place = Required<Pick<ApparelGraphic, 'x' | 'y' | 'scale'>>;

const usual = (look: ProductLook): Place => ({ x: 0.5, y: 0.5, scale: 1, ...photoPlace(look) });

/** The default position of a picture. On a poster it uses the full width and leaves room for a name. */
export const picturePlace = (look: ProductLook): Place =>
  look.type === 'poster' ? { x: 0.5, y: 0.4, scale: 2 } : usual(look);

/** The default position of a text: below everything else or, if there is no room, above it. */
export function wordPlace(look: ProductLook, word: ApparelGraphic, others: readonly ApparelGraphic[]): Place {
  const widest = look.type === 'poster' ? 1.8 : usual(look).scale;
  // Limits the size of short words, which would otherwise be as tall as a picture.
  const place = { ...usual(look), scale: Math.min(widest, 0.3 * aspectOf(word)) };
  const side: GarmentSide = word.side ?? 'front';
  const high = (graphic: ApparelGraphic): number => sizeOnSide(look, side, graphic)[1];
  const beside = others.filter((graphic) => isOnSide(graphic, side));
  if (beside.length === 0) return place;
  const own = high({ ...word, ...place });
  const below = Math.max(...beside.map((each) => (each.y ?? 0.5) + high(each) / 2)) + own * 0.7;
  const above = Math.min(...beside.map((each) => (each.y ?? 0.5) - high(each) / 2)) - own * 0.7;
  if (below + own / 2 <= 1) return { ...place, y: below };
  return above - own / 2 >= 0 ? { ...place, y: above } : place;
}

/** Places the whole design on another product. */
export function laidOut(look: ProductLook, graphics: readonly ApparelGraphic[]): ApparelGraphic[] {
  const placed: ApparelGraphic[] = [];
  for (const graphic of graphics) {
    const place = graphic.kind === 'text' ? wordPlace(look, graphic, placed) : picturePlace(look);
    placed.push({ ...graphic, ...place });
  }
  return placed;
}
