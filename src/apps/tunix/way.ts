import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  home: NoProps;
  new: NoProps;
  charts: NoProps;
  /** The player's own artist page. */
  profile: NoProps;

  /**
   * A list of songs to play. The key begins with its kind: "album:12", "artist:Ida Marlow", "playlist:jazz", "mix:new",
   * "chart:Nigeria", "user:tunix_3" or "song:7". Songs that only one list has also name the key of that list.
   */
  collection: { of: string; onlyOn?: string };
  /** A song of the player, large, as it plays. */
  song: { id: number };

  /** Here the player changes their own page. */
  featured: NoProps;
  essentials: NoProps;
  nameStyle: NoProps;
}

export const way = appWay<Pages>('home');
export const { visit } = way;

/** The artist page begins at its top again after each change. */
export const toProfile = (): void => way.goToTab('profile');
