/*
 * Suggests buying a deluxe edition, a reissue or another version of a song. Each entry looks for a
 * fitting work when it is called and returns a falsy value if it finds none. The tap runs the
 * purchase itself and skips the offer dialogs.
 */
import { albumThatIsOut, type Ideas, songThatIsOut } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { EDITION_PRICE } from './edition';
import { confirmCreateDeluxe, confirmCreateReissue } from './editions';
import { createVersion, VERSIONS } from './versions';

export const choices: Ideas = {
  'make a deluxe edition': () => {
    const album = albumThatIsOut();
    const { deluxe: price } = EDITION_PRICE;
    return album && { on: album.title, price, isOnce: true, tap: () => confirmCreateDeluxe(album.id) };
  },
  'reissue an album': () => {
    const album = albumThatIsOut();
    const { reissue: price } = EDITION_PRICE;
    return album && { on: album.title, price, isOnce: true, tap: () => confirmCreateReissue(album.id) };
  },
  'make another version of a song': () => {
    const song = songThatIsOut();
    const kind = pick(VERSIONS);
    if (!song || !kind) return;
    const { price, type } = kind;
    return {
      on: `${song.title}, ${type}`,
      price,
      isOnce: true,
      // Uses the type drawn above, so the tap makes the version that the label names.
      tap: () => createVersion(song.id, type),
    };
  },
};
