import { nextId } from '../../../core/ids';
import { type CoverDesign, NEW_SHAPE, NEW_TEXT, type TextLayer } from './design';
import { LAYOUTS, type Layout, type LayoutKind } from './layouts.data';

export interface CoverWords {
  title: string;
  artist: string;
}

/** The width of a text in the pixels of a cover. */
type Measure = (layer: TextLayer) => number;

/** No text of a layout is wider than this. */
const WIDEST = 530;
/** A title with smaller letters than this gets a second line. */
const SMALLEST_TITLE = 44;
/** Two lines have to fit where the layout has room for one. */
const LARGEST_IN_TWO_LINES = 62;

/** The design with another layout. All of it consists of ordinary layers, which the player can change. */
export function laidOut(
  design: CoverDesign,
  kind: LayoutKind,
  words: CoverWords,
  widthOf: Measure,
): CoverDesign {
  const layout: Layout = LAYOUTS[kind];
  const { background, overlay, overlayNeedsPhoto, keepsPhotos, shape } = layout;
  const hasPhoto = Boolean(keepsPhotos && design.bgType === 'image' && design.bgImage);
  const [overlayKind, overlayOpacity = design.overlayOpacity] = overlay ?? [];
  const title = { ...NEW_TEXT, ...layout.title, id: 0, text: words.title.trim() || 'NEW RELEASE' };
  const artist = { ...NEW_TEXT, ...layout.artist, id: 0, text: words.artist.trim() || 'ARTIST' };
  return {
    ...design,
    ...(!hasPhoto && { ...background, bgImage: undefined }),
    images: keepsPhotos ? design.images : [],
    overlay: overlayNeedsPhoto && !hasPhoto ? undefined : overlayKind,
    overlayOpacity,
    shapes: shape ? [{ ...NEW_SHAPE, ...shape, id: nextId() }] : [],
    texts: [...titleLines(title, widthOf), fitted(artist, widthOf)].map((text) => ({
      ...text,
      id: nextId(),
    })),
  };
}

/** The text in the width of a cover. Its letters first stand closer together, and then get smaller. */
function fitted(layer: TextLayer, widthOf: Measure): TextLayer {
  if (widthOf(layer) <= WIDEST) return layer;
  const letters = widthOf({ ...layer, letterSpacing: 0 });
  const gaps = widthOf({ ...layer, letterSpacing: 1 }) - letters;
  const spacing = Math.floor((WIDEST - letters) / gaps);
  if (spacing > 0) return { ...layer, letterSpacing: Math.min(spacing, layer.letterSpacing) };
  return { ...layer, letterSpacing: 0, fontSize: Math.floor((layer.fontSize * WIDEST) / letters) };
}

function titleLines(title: TextLayer, widthOf: Measure): TextLayer[] {
  const line = fitted(title, widthOf);
  const halves = line.fontSize < SMALLEST_TITLE && inHalves(title, widthOf);
  if (!halves) return [line];
  const lines = halves.map((text) =>
    fitted({ ...title, text, fontSize: Math.min(title.fontSize, LARGEST_IN_TWO_LINES) }, widthOf),
  );
  const fontSize = Math.min(...lines.map((each) => each.fontSize));
  return lines.map((each, place) => ({
    ...each,
    fontSize,
    // Higher than the single line, because the artist stands below.
    y: Math.round(title.y + (place - 0.8) * 1.06 * fontSize),
  }));
}

/** Breaks the title where both lines are about equally long. Null if it's a single word. */
function inHalves(title: TextLayer, widthOf: Measure): [string, string] | null {
  const words = title.text.split(/\s+/);
  let best: [string, string] | null = null;
  let width = Number.POSITIVE_INFINITY;
  for (let count = 1; count < words.length; count++) {
    const lines: [string, string] = [words.slice(0, count).join(' '), words.slice(count).join(' ')];
    const wider = Math.max(...lines.map((text) => widthOf({ ...title, text })));
    if (wider < width) [best, width] = [lines, wider];
  }
  return best;
}
