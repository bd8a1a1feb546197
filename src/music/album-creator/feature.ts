/*
 * Registers the creator's screen and view with the shell. The view's code is imported on demand,
 * while opening and stepping back are available from the start.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { creator, openProjectCreator } from './visit';

/**
 * Adds both names to the shared types, neither of them with props.
 */
declare module '../../core/page' {
  interface Views {
    'project-creator': NoProps;
  }
  interface Screens {
    openProjectCreator: NoProps;
  }
}

/** The creator for new albums. */
export const projectCreator: Feature = {
  views: {
    'project-creator': {
      draw: onDemand(async () => (await import('./creator-view')).ProjectCreator),
      full: true,
      back: creator.stepBack,
    },
  },
  screens: { openProjectCreator },
};
