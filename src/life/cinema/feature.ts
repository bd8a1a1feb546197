import { refuseOnBreak } from '../../common/career-guard';
import { type NoProps, showToast } from '../../core/page';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showModal } from '../../shell/overlays/modal';
import { currentView, isInApp } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { filmWith } from './after-release';
import { type Pages, way } from './hub/way';
import { offerWith } from './offers';
import { planFilm } from './produce';

declare module '../../core/page' {
  interface Views {
    'cinema-hub': NoProps;
  }
  interface Screens {
    openCinematographyHub: { view?: 'home' | 'audition' | 'profile' };
    /** A role of this week, with its contract if the player has got it. */
    openAuditionDetail: { id: string };
    openActiveCinemaProduction: NoProps;
    /** The form for the player's own film. It goes on with an unfinished one. */
    openOwnMovieStudio: NoProps;
    openFilmDetails: { id: string };
    openNetwatch: NoProps;
    openVideoAwards: NoProps;
    /** How the player's new film was received. */
    filmResults: { id: string };
    netwatchAnswer: { title: string; isLicensed: boolean };
  }
}

/** Opens a page of the cinema. Going back returns the player to where they were, in the cinema or elsewhere. */
function show<Name extends keyof Pages>(name: Name, props: Pages[Name]): void {
  if (currentView.value === 'cinema-hub' && !isInApp()) {
    way.visit(name, ...([props] as never));
    return;
  }
  way.beginAt(name, ...([props] as never));
  switchView('cinema-hub');
}

/** Films: roles and contracts, the player's own productions, and what becomes of them. */
export const cinema: Feature = {
  views: {
    'cinema-hub': {
      draw: onDemand(async () => (await import('./hub/hub-view')).CinemaHub),
      full: true,
      back: way.stepBack,
    },
  },
  screens: {
    openCinematographyHub({ view = 'home' }) {
      refuseOnBreak('cinema');
      way.begin();
      if (view !== 'home') way.goToTab(view);
      switchView('cinema-hub');
    },
    openAuditionDetail({ id }) {
      if (offerWith(id)) show('role', { id });
    },
    openActiveCinemaProduction() {
      if (state.activeProduction) show('production', {});
      else showToast('No active production', 'Your filming schedule is currently clear.', 'warning');
    },
    openOwnMovieStudio() {
      planFilm();
      show('studio', {});
    },
    openFilmDetails({ id }) {
      if (filmWith(id)) show('film', { id });
    },
    openNetwatch() {
      way.begin();
      switchView('cinema-hub');
      // Last, because it is remembered in place of the view.
      way.goToTab('netwatch');
    },
    openVideoAwards() {
      refuseOnBreak('awards');
      show('awards', {});
    },
    filmResults({ id }) {
      if (filmWith(id)) show('results', { id });
    },
    async netwatchAnswer(answer) {
      const { NetwatchAnswer } = await fetched(import('./hub/netwatch-page'));
      showModal(answer.isLicensed ? 'Approved! ✅' : 'Rejected ❌', NetwatchAnswer, answer);
    },
  },
};
