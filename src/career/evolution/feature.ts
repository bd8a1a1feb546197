import type { NoProps } from '../../core/page';
import { orRefuse } from '../../core/refusal';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { cvtCareerNavigate } from './hub/shown';
import { cvtEnsureCareerEvolution } from './record';

declare module '../../core/page' {
  interface Views {
    'career-evolution': NoProps;
    'career-trends': NoProps;
    'career-regions': NoProps;
    'career-festivals': NoProps;
  }
  interface Screens {
    /** Begins at the overview, unless it has the section that was asked for. */
    openCareerEvolutionHub: { section?: string };
    /** What else can be made of an album that is out. */
    openAlbumEditions: { id: number };
  }
}

/** What becomes of an artist over the years. */
export const careerEvolution: Feature = {
  views: {
    'career-evolution': {
      draw: onDemand(async () => (await import('./hub/evolution-view')).EvolutionView),
      full: true,
    },
    'career-trends': {
      draw: onDemand(async () => (await import('./hub/trends-view')).TrendsView),
      full: true,
    },
    'career-regions': {
      draw: onDemand(async () => (await import('./fans/regions-view')).RegionsView),
      full: true,
    },
    'career-festivals': {
      draw: onDemand(async () => (await import('./hub/festivals-view')).FestivalsView),
      full: true,
    },
  },
  screens: {
    openCareerEvolutionHub({ section }) {
      cvtEnsureCareerEvolution();
      switchView('career-evolution');
      cvtCareerNavigate(section);
    },
    async openAlbumEditions({ id }) {
      const { showAlbumEditions } = await orRefuse(import('./editions/album-editions'));
      showAlbumEditions(id);
    },
  },
};
