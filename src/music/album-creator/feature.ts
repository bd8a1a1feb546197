import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import type { ProjectDraft } from './draft';
import { openProjectCreator, stepBack } from './visit';

declare module '../../core/page' {
  interface Views {
    'project-creator': NoProps;
  }
  interface Screens {
    /** `known` is what a new album begins with. */
    openProjectCreator: { known?: Partial<ProjectDraft> };
  }
}

/** Where albums are put together. */
export const projectCreator: Feature = {
  views: {
    'project-creator': {
      draw: onDemand(async () => (await import('./creator-view')).ProjectCreator),
      full: true,
      back: stepBack,
      returnsAs: 'songs',
    },
  },
  screens: { openProjectCreator: ({ known }) => openProjectCreator(known) },
};
