import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

/** Every page of the store with its arguments. */
export interface Pages {
  home: NoProps;
  charts: NoProps;
  /** The player as an artist of the store. */
  profile: NoProps;
  /** All songs of the player, the most streamed first. */
  songs: NoProps;
  song: { id: number };
  album: { id: number };
}

export const way = appWay<Pages>('home');

/** The charts belong to the first tab, wherever they are opened. */
export function openCharts(): void {
  way.returnTo('home');
  way.visit('charts');
}
