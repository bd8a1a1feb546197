import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  /** The player's artist page. */
  artist: NoProps;
  /** A song or album of the player. */
  song: { id: number };
  album: { id: number };
}

export const way = appWay<Pages>('artist');
export const { visit } = way;
