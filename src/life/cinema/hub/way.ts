import type { NoProps } from '../../../core/page';
import { appWay } from '../../../shell/phone/app-way';
import { rememberPage, rememberView } from '../../../shell/router/recovery-view';

/** All pages of the cinema with their props. `hub-view.tsx` draws them. */
export interface Pages {
  home: NoProps;
  audition: NoProps;
  netwatch: NoProps;
  profile: NoProps;
  /** A role of this week. Once the player has got it, the page shows the contract. */
  role: { id: string };
  /** What the player is filming. */
  production: NoProps;
  /** Whether to give that up. */
  leaving: NoProps;
  /** The form for the player's own film. */
  studio: NoProps;
  film: { id: string };
  /** How the player's new film was received. */
  results: { id: string };
  series: { id: string };
  awards: NoProps;
}

export const way = appWay<Pages>('home');

way.pages.subscribe(() => {
  if (way.pages.value.at(-1)?.name === 'netwatch') rememberPage('netwatch');
  else rememberView();
});
