import type { NoProps } from '../../../core/page';
import { appWay } from '../../../shell/phone/app-way';
import { fesById } from '../catalogue.data';

/**
 * Everything about festivals is a page of one place. Whoever adds one names it here with what it is told, and says in
 * `hub-view.tsx` what it looks like; `way.visit('…')` shows it.
 */
export interface Pages {
  /** The news desk's front page. */
  paper: NoProps;
  article: { id: string };
  /** The calendar, its festivals, and those that the player has played. */
  season: NoProps;
  festival: { id: string };
  history: NoProps;
  /** The night that is being played, whichever part of it. */
  night: NoProps;
}

export const way = appWay<Pages>('paper');

/** From wherever in the hub the player came, the calendar lies behind a festival. */
export function showFestival(id: string): void {
  if (!fesById(id)) return;
  way.goToTab('season');
  way.visit('festival', { id });
}
