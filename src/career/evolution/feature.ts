import type { NoProps } from '../../core/page';
import { fetched } from '../../core/this-career';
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
  }
  interface Screens {
    /** Opens this section, or the overview if it doesn't exist. */
    openCareerEvolutionHub: { section?: string };
    /** The possible editions of a released album. */
    openAlbumEditions: { id: number };
  }
}

/** The career between releases: trends, old songs, fans, breaks and comebacks. */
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
  },
  screens: {
    openCareerEvolutionHub({ section }) {
      cvtEnsureCareerEvolution();
      switchView('career-evolution');
      cvtCareerNavigate(section);
    },
    async openAlbumEditions({ id }) {
      const { showAlbumEditions } = await fetched(import('./editions/album-editions'));
      showAlbumEditions(id);
    },
  },
};
