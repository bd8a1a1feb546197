import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

export interface Pages {
  /** The player's own. Everything else in the app lies over it. */
  channel: NoProps;
  /** Its figures. */
  analytics: NoProps;
  playlist: { id: string };
  /** One video, as others watch it. */
  watch: { id: number };
  /** What the player is making stands in the career. */
  creator: NoProps;
}

export const way = appWay<Pages>('channel');
