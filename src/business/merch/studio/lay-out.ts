import { nextId } from '../../../core/ids';
import { within } from '../../../core/numbers';
import type { ApparelGraphic, GarmentSide } from '../../../core/record/merch';
import { brightness } from '../../../imaging/products/colour';
import { isApparel, isOnSide, type ProductLook, photoPlace } from '../../../imaging/products/look';
import { aspectOf, sizeOnSide } from '../../../imaging/products/print-area';

/** Fabric darker than this gets light ink. 1 is white. */
const DARK = 135 / 255;
export const inkOn = (cloth: string): string => (brightness(cloth) < DARK ? '#ffffff' : '#111111');

interface Printed {
  color: string;
  graphics: readonly ApparelGraphic[];
}

/** The prints on fabric of another colour. The usual ink changes with it, and a colour chosen by the player stays. */
export const inkedFor = (cloth: string, { color, graphics }: Printed): ApparelGraphic[] =>
  graphics.map((graphic) =>
    graphic.kind !== 'image' && graphic.color === inkOn(color)
      ? { ...graphic, color: inkOn(cloth) }
      : graphic,
  );

type Place = Required<Pick<ApparelGraphic, 'x' | 'y' | 'scale'>>;

const usual = (look: ProductLook): Place => ({ x: 0.5, y: 0.5, scale: 1, ...photoPlace(look) });

const PICTURES: Partial<Record<string, Place>> = {
  // The full width, with room for a name.
  poster: { x: 0.5, y: 0.4, scale: 2 },
  // As high as the cuff.
  beanie: { x: 0.5, y: 0.74, scale: 0.55 },
};

/** The default position of a picture. */
const picturePlace = (look: ProductLook): Place => PICTURES[look.type] ?? usual(look);

/** A picture in its default position on the visible side. */
export const picturePrint = (product: ProductLook, ref: string): ApparelGraphic => ({
  id: nextId(),
  kind: 'image',
  ref,
  rot: 0,
  color: '#000',
  fit: 'contain',
  side: product.previewSide ?? 'front',
  ...picturePlace(product),
});

/** The size of a graphic that has a side to itself. */
const ALONE = 0.65;

/**
 * The default position of a text or a graphic: below everything else or, if there is no room, above it.
 */
export function inkPlace(look: ProductLook, word: ApparelGraphic, others: readonly ApparelGraphic[]): Place {
  const side: GarmentSide = word.side ?? 'front';
  const isAlone = word.kind === 'shape' && !others.some((graphic) => isOnSide(graphic, side));
  const widest = look.type === 'poster' ? 1.8 : usual(look).scale;
  // Limits the size of short words, which would otherwise be as tall as a picture.
  const place = { ...usual(look), scale: isAlone ? ALONE : Math.min(widest, 0.3 * aspectOf(word)) };
  const high = (graphic: ApparelGraphic): number => sizeOnSide(look, side, graphic)[1];
  const beside = others.filter((graphic) => isOnSide(graphic, side));
  if (beside.length === 0) return place;
  const own = high({ ...word, ...place });
  const below = Math.max(...beside.map((each) => (each.y ?? 0.5) + high(each) / 2)) + own * 0.7;
  const above = Math.min(...beside.map((each) => (each.y ?? 0.5) - high(each) / 2)) - own * 0.7;
  if (below + own / 2 <= 1) return { ...place, y: below };
  return above - own / 2 >= 0 ? { ...place, y: above } : place;
}

/** The default places of a whole design. */
function laidOut(look: ProductLook, graphics: readonly ApparelGraphic[]): ApparelGraphic[] {
  const placed: ApparelGraphic[] = [];
  for (const graphic of graphics) {
    const place = graphic.kind === 'image' ? picturePlace(look) : inkPlace(look, graphic, placed);
    placed.push({ ...graphic, ...place });
  }
  return placed;
}

/** The sizes that a print can have, as parts of the usual one. */
export const SIZES = [0.15, 2.4] as const;

/** Places a design on another product. What the player has moved, sized and turned by hand stays so. */
export function carried(
  graphics: readonly ApparelGraphic[],
  from: ProductLook,
  to: ProductLook,
): ApparelGraphic[] {
  const [before, after] = [laidOut(from, graphics), laidOut(to, graphics)] as Required<ApparelGraphic>[][];
  return graphics.map((graphic, each) => {
    const [was, is] = [before![each]!, after![each]!];
    if (!isApparel(from.type)) return is;
    const { x = was.x, y = was.y, scale = was.scale } = graphic;
    return {
      ...graphic,
      x: within(0, is.x + (x - was.x), 1),
      y: within(0, is.y + (y - was.y), 1),
      scale: within(SIZES[0], is.scale * (scale / was.scale), SIZES[1]),
    };
  });
}
