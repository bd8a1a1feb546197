/*
 * Names the app's pages with the props each takes, and makes the one way they share.
 */
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  profile: NoProps;
  /** All released songs of the player. */
  tracks: NoProps;
  song: { id: number };
  album: { id: number };
}

export const way = appWay<Pages>('profile');
export const { visit } = way;
