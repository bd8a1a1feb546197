import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import type { ProductLook } from './look';

export const titleOn = (look: ProductLook): string =>
  look.merchTitle || look.name || inLanguage('YOUR TITLE');
export const artistOn = (look: ProductLook): string => look.merchArtist || state.name || 'ARTIST';

/** The lines on a photographed cassette: title and artist, and the names of its sides if the player has written any. */
export const tapeLabel = (look: ProductLook): string[] => [
  titleOn(look),
  artistOn(look),
  ...[look.casLine2, look.casSideB].flatMap((side) => (side && !/^Side [AB]$/.test(side) ? side : [])),
];
