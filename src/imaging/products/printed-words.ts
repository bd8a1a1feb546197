import { state } from '../../core/state';
import type { ProductLook } from './look';

/** A record is called like its music, not like the product. */
export const titleOn = (look: ProductLook): string =>
  look.merchTitle || look.linkedMusic || look.name || 'YOUR TITLE';
export const artistOn = (look: ProductLook): string => look.merchArtist || state.name || 'ARTIST';

/** What is on sale keeps these where the player has written nothing. */
const usualLabel = () => [state.name || 'Artist', 'Side A', 'Side B'];

/** The lines on the label of a tape: as the player has written them, or else its title and artist. */
export function tapeLabel(look: ProductLook): string[] {
  const usual = usualLabel();
  const label = usual.map((line, place) => [look.casLine1, look.casLine2, look.casSideB][place] || line);
  return label.some((line, place) => line !== usual[place]) ? label : [titleOn(look), artistOn(look)];
}
