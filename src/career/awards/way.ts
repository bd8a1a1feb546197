import { cvtCareerActionAllowed } from '../../common/career-guard';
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
  /** Everything that was won. */
  cabinet: NoProps;
  trophy: { id: number };
}

export const way = appWay<Pages>('season');

/** Nobody enters anything during a career break. */
export function openAwardSubmission(): void {
  if (cvtCareerActionAllowed('awards')) way.visit('submissions');
}
export function _openShowSubmission(showId: string): void {
  if (cvtCareerActionAllowed('awards')) way.visit('entry', { showId });
}
