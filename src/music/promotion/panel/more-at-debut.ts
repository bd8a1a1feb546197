import { hypeLift } from '../../release/projected-debut';

/** What so much hype is worth on the day the song comes out. */
export const moreAtDebut = (hype: number): string =>
  `up to ${Math.ceil(hypeLift(hype) * 100)}% more debut streams`;
