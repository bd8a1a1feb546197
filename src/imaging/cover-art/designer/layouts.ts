import { nextId } from '../../../core/ids';
import { type CoverDesign, NEW_SHAPE, NEW_TEXT, type TextLayer } from './design';
import { LAYOUTS, type Layout, type LayoutKind } from './layouts.data';
import { textureColour } from './readable';

export interface CoverWords {
  title: string;
  artist: string;
}

/** The width of a text in the pixels of a cover. */
type Measure = (layer: TextLayer) => number;

/** No text of a layout is wider than this. */
const WIDEST = 530;
/** A title with smaller letters than this gets another line. */
const SMALLEST_TITLE = 44;
/** The largest letters of two and three lines, which have to fit where the layout has room for one. */
const LARGEST_IN_LINES = [
  [2, 62],
  [3, 46],
] as const;

/** The design with another layout. All of it consists of ordinary layers, which the player can change. */
export function laidOut(
  design: CoverDesign,
  kind: LayoutKind,
  words: CoverWords,
  widthOf: Measure,
): CoverDesign {
  const layout: Layout = LAYOUTS[kind];
  const { background, overlay, overlayNeedsPhoto, keepsPhotos, shape, widest = WIDEST } = layout;
  const hasPhoto = Boolean(keepsPhotos && design.bgType === 'image' && design.bgImage);
  const [overlayKind, overlayOpacity = design.overlayOpacity] = overlay ?? [];
  const title = { ...NEW_TEXT, ...layout.title, id: 0, text: words.title.trim() || 'NEW RELEASE' };
  const artist = { ...NEW_TEXT, ...layout.artist, id: 0, text: words.artist.trim() || 'ARTIST' };
  const onBackground = { ...design, ...(!hasPhoto && { ...background, bgImage: undefined }) };
  return {
    ...onBackground,
    overlayColor: textureColour(onBackground),
    images: keepsPhotos ? design.images : [],
    overlay: overlayNeedsPhoto && !hasPhoto ? undefined : overlayKind,
    overlayOpacity,
    shapes: shape ? [{ ...NEW_SHAPE, ...shape, id: nextId() }] : [],
    texts: [...titleLines(title, widest, widthOf), fitted(artist, widest, widthOf)].map((text) => ({
      ...text,
      id: nextId(),
    })),
  };
}

/** The text in this width. Its letters first stand closer together, and then get smaller. */
function fitted(layer: TextLayer, widest: number, widthOf: Measure): TextLayer {
  if (widthOf(layer) <= widest) return layer;
  const letters = widthOf({ ...layer, letterSpacing: 0 });
  const gaps = widthOf({ ...layer, letterSpacing: 1 }) - letters;
  const spacing = Math.floor((widest - letters) / gaps);
  if (spacing > 0) return { ...layer, letterSpacing: Math.min(spacing, layer.letterSpacing) };
  return { ...layer, letterSpacing: 0, fontSize: Math.floor((layer.fontSize * widest) / letters) };
}

function titleLines(title: TextLayer, widest: number, widthOf: Measure): TextLayer[] {
  const words = title.text.split(/\s+/);
  let best = [fitted(title, widest, widthOf)];
  for (const [count, largest] of LARGEST_IN_LINES) {
    const { fontSize } = best[0]!;
    if (fontSize >= SMALLEST_TITLE || words.length < count) break;
    const size = Math.min(title.fontSize, largest);
    const lines = broken(words, count).map((text) =>
      fitted({ ...title, text, fontSize: size }, widest, widthOf),
    );
    const smallest = Math.min(...lines.map((line) => line.fontSize));
    if (smallest > fontSize) best = lines.map((line) => ({ ...line, fontSize: smallest }));
  }
  if (best.length === 1) return best;
  return best.map((line, place) => ({
    ...line,
    // Higher than a single line, because the artist stands below.
    y: Math.round(title.y + (place + 1.2 - best.length) * 1.06 * line.fontSize),
  }));
}

/** The words in this many lines, which are about equally long. */
function broken(words: readonly string[], count: number): string[] {
  if (count === 1) return [words.join(' ')];
  let best: string[] = [];
  let length = Number.POSITIVE_INFINITY;
  for (let first = 1; first <= words.length - count + 1; first++) {
    const lines = [words.slice(0, first).join(' '), ...broken(words.slice(first), count - 1)];
    const longest = Math.max(...lines.map((line) => line.length));
    if (longest < length) [best, length] = [lines, longest];
  }
  return best;
}
