import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';

/** The pages of the Awards app. */
export interface Pages {
  season: NoProps;
  /** One show in its current season. */
  show: { showId: string };
  /** Where the player stands with all shows. */
  submissions: NoProps;
  /** What they enter at one of them. */
  entry: { showId: string };
  history: NoProps;
}

export const way = appWay<Pages>('season');
