import { nextId } from '../../../core/ids';
import { type CoverDesign, EDGE, NEW_SHAPE, NEW_TEXT, type TextLayer } from './design';
import { LAYOUTS, type Layout, type LayoutKind } from './layouts.data';

export interface CoverWords {
  title: string;
  artist: string;
}

/** The share of the cover, or of the shape behind it, that a long text may take. */
const ROOM = 0.88;

/** The width of a text in the pixels of a cover. */
type Measure = (layer: TextLayer) => number;

/**
 * The design with another layout. All of it consists of ordinary layers, which the player can change. Without words, the
 * texts stay as they are.
 */
export function laidOut(
  design: CoverDesign,
  kind: LayoutKind,
  words: CoverWords | null,
  widthOf: Measure,
): CoverDesign {
  const layout: Layout = LAYOUTS[kind];
  const { background, overlay, overlayNeedsPhoto, keepsPhotos, shape } = layout;
  const hasPhoto = Boolean(keepsPhotos && design.bgType === 'image' && design.bgImage);
  const [overlayKind, overlayOpacity = design.overlayOpacity] = overlay ?? [];
  const written = (look: Partial<TextLayer>, text: string): TextLayer =>
    fitted({ ...NEW_TEXT, ...look, text, id: nextId() }, widthOf, ROOM * (shape?.size ?? EDGE));
  return {
    ...design,
    ...(!hasPhoto && { ...background, bgImage: undefined, swatch: undefined }),
    images: keepsPhotos ? design.images : [],
    overlay: overlayNeedsPhoto && !hasPhoto ? undefined : overlayKind,
    overlayOpacity,
    shapes: shape ? [{ ...NEW_SHAPE, ...shape, id: nextId() }] : [],
    texts: words
      ? [
          written(layout.title, words.title.trim() || 'NEW RELEASE'),
          written(layout.artist, words.artist.trim() || 'ARTIST'),
        ]
      : design.texts,
  };
}

/**
 * A text that would run over the edges of the cover gets smaller letters. Large ones may cross the shape behind them, but
 * small ones could not be read on its outline.
 */
function fitted(layer: TextLayer, widthOf: Measure, room: number): TextLayer {
  const width = widthOf(layer);
  if (width <= EDGE) return layer;
  const share = room / width;
  const [fontSize, letterSpacing] = [layer.fontSize, layer.letterSpacing].map((size) =>
    Math.floor(size * share),
  ) as [number, number];
  return { ...layer, fontSize, letterSpacing };
}
