/*
 * Applies one entry of the layout table to a design and returns a new design, leaving the given
 * one untouched. Words are filled in if blank, then fitted and broken by `lettered`, and each
 * resulting line becomes a text layer of its own.
 */
import { typedOr } from '../../../core/blank';
import { nextId } from '../../../core/ids';
import { type CoverDesign, NEW_SHAPE, NEW_TEXT } from './design';
import { LAYOUTS, type Layout, type LayoutKind } from './layouts.data';
import { lettered, type Measure } from './lettering';

export interface CoverWords {
  title: string;
  artist: string;
}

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
  // A layout that keeps photos still brings its own background if the cover has no photo behind
  // it.
  const hasPhoto = Boolean(keepsPhotos && design.bgType === 'image' && design.bgImage);
  const [overlayKind, overlayOpacity = design.overlayOpacity] = overlay ?? [];
  const shapes = shape ? [{ ...NEW_SHAPE, ...shape, id: nextId() }] : [];
  const write = ({ title, artist }: CoverWords) =>
    lettered(
      { ...NEW_TEXT, ...layout.title, text: typedOr(title, 'NEW RELEASE') },
      { ...NEW_TEXT, ...layout.artist, text: typedOr(artist, 'ARTIST') },
      widthOf,
      layout.artistRoom,
    ).map((line) => ({ ...line, id: nextId() }));
  // The order matters: the old design comes first, so whatever the layout sets wins, and
  // everything else, such as filters, stays.
  return {
    ...design,
    ...(!hasPhoto && { ...background, bgImage: undefined, swatch: undefined }),
    images: keepsPhotos ? design.images : [],
    overlay: overlayNeedsPhoto && !hasPhoto ? undefined : overlayKind,
    overlayOpacity,
    shapes,
    texts: words ? write(words) : design.texts,
  };
}
