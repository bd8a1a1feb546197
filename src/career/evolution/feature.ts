/*
 * Registers the four career views and the screen that opens the hub at a given section. The views
 * are imported inside functions, so their code isn't loaded together with this module.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { cvtCareerNavigate } from './hub/shown';
import { cvtEnsureCareerEvolution } from './record';

/**
 * Adds to the shared interfaces by declaration merging. A view's key here has to match its key in
 * `views` below.
 */
declare module '../../core/page' {
  interface Views {
    'career-evolution': NoProps;
    'career-trends': NoProps;
    'career-festivals': NoProps;
    'career-regions': NoProps;
  }
  interface Screens {
    /** Opens this section, or the overview if it doesn't exist. */
    openCareerEvolutionHub: { section?: string };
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
    'career-festivals': {
      draw: onDemand(async () => (await import('./hub/festivals-view')).FestivalsView),
      full: true,
    },
    'career-regions': {
      draw: onDemand(async () => (await import('./fans/regions-view')).RegionsView),
      full: true,
    },
  },
  screens: {
    // The record is ensured before the view is switched and the section chosen.
    // `cvtCareerNavigate` is imported directly, so choosing a section doesn't have to wait for the
    // view's code.
    openCareerEvolutionHub({ section }) {
      cvtEnsureCareerEvolution();
      switchView('career-evolution');
      cvtCareerNavigate(section);
    },
  },
};
