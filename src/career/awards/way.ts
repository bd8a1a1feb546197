import { refuseOnBreak } from '../../common/career-guard';
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';
import { rememberPage, rememberView } from '../../shell/router/recovery-view';

/** The pages of the Awards app with their props. */
export interface Pages {
  season: NoProps;
  /** The page of a show. */
  show: { showId: string };
  /** The player's entries at all shows. */
  submissions: NoProps;
  /** Lets the player enter works for a show. */
  entry: { showId: string };
  history: NoProps;
  /** The trophy cabinet. */
  cabinet: NoProps;
  trophy: { id: number };
}

export const way = appWay<Pages>('season');

way.pages.subscribe(() => {
  const here = way.pages.value.at(-1);
  if (here?.name === 'show') rememberPage('award-detail', here.props);
  else rememberView();
});

/** The first page of each tab leads out of the app. */
export const isAtTheDoor = (): boolean => {
  const here = way.pages.value.at(-1)?.name;
  return here === 'season' || here === 'cabinet';
};

/** The history leads back to the season, also from the trophies. */
export function stepBack(): boolean {
  if (way.pages.value.at(-1)?.name !== 'history') return way.stepBack();
  way.returnTo('season');
  return true;
}

/** Opens the entries. Refused during a career break. */
export function openAwardSubmission(): void {
  refuseOnBreak('awards');
  way.visit('submissions');
}
export function _openShowSubmission(showId: string): void {
  refuseOnBreak('awards');
  way.visit('entry', { showId });
}
