import type { NoProps } from '../../../core/page';
import { appWay } from '../../../shell/phone/app-way';
import { fesById } from '../catalogue.data';

/**
 * All pages about festivals with their props. To add one, list it here and draw it in `hub-view.tsx`. Open it with
 * `way.visit('…')`.
 */
export interface Pages {
  /** The front page of the news. */
  paper: NoProps;
  article: { id: string };
  /** The calendar and the player's past festivals. */
  season: NoProps;
  festival: { id: string };
  history: NoProps;
  /** The running festival night. */
  night: NoProps;
}

export const way = appWay<Pages>('paper');

/** Opens a festival, also from outside. Going back always leads to the calendar, which is as the player left it. */
export function showFestival(id: string): void {
  if (!fesById(id)) return;
  way.returnTo('season');
  way.visit('festival', { id });
}
