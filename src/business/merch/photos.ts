import { isMerchType, type MerchType } from '../../data/merch-types';

/** Photos of the blank products, for places with a single picture. */
const PHOTOS: Record<MerchType, string> = {
  tshirt: 'tshirt-front-v2',
  hoodie: 'hoodie-front-v2',
  beanie: 'beanie-front-v2',
  tote: 'tote-front-v2',
  poster: 'poster',
  vinyl: 'vinyl12-pack',
  vinyl7: 'vinyl7-pack',
  cd: 'cd-pack',
  cassette: 'cassette-pack',
  fragrance: 'fragrance-pack',
};

export const productPhoto = (type: string): string | null =>
  isMerchType(type) ? `assets/merch/${PHOTOS[type]}.webp` : null;
