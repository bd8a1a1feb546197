/*
 * Registers the album creator as a full view that takes no props and goes back by `stepBack`, and
 * ties the screen name `openProjectCreator` to the function that opens it.
 */
import type { NoProps } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { ProjectCreator } from './creator-view';
import { openProjectCreator, stepBack } from './visit';

declare module '../../../core/page' {
  interface Views {
    'project-creator': NoProps;
  }
  interface Screens {
    openProjectCreator: NoProps;
  }
}

/** Where albums are put together. */
export const projectCreator: Feature = {
  views: { 'project-creator': { draw: ProjectCreator, full: true, back: stepBack, returnsAs: 'songs' } },
  screens: { openProjectCreator },
};
