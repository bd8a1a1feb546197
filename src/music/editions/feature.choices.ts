import { albumThatIsOut, type Ideas } from '../../../testing/choice';
import { EDITION_PRICE } from './edition';
import { confirmCreateDeluxe, confirmCreateReissue } from './editions';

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
};
