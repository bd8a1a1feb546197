import { state } from '../../core/state';
import type { ProductLook } from './look';

/** A record shows the title of its music, not that of the product. */
export const titleOn = (look: ProductLook): string =>
  look.merchTitle || look.linkedMusic || look.name || 'YOUR TITLE';
export const artistOn = (look: ProductLook): string => look.merchArtist || state.name || 'ARTIST';

/** Older products without a text show these lines. */
const usualLabel = () => [state.name || 'Artist', 'Side A', 'Side B'];

/** The lines on a cassette's label: the player's text, or else title and artist. */
export function tapeLabel(look: ProductLook): string[] {
  const usual = usualLabel();
  const label = usual.map((line, place) => [look.casLine1, look.casLine2, look.casSideB][place] || line);
  return label.some((line, place) => line !== usual[place]) ? label : [titleOn(look), artistOn(look)];
}
