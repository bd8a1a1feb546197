/*
 * Registers the viewTourHistory screen, which imports the archive sheets only when it is opened
 * and then calls openArchive.
 */
import type { NoProps } from '../../../core/page';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';

declare module '../../../core/page' {
  interface Screens {
    viewTourHistory: NoProps;
  }
}

export const tourArchive: Feature = {
  screens: {
    async viewTourHistory() {
      (await fetched(import('./archive-sheets'))).openArchive();
    },
  },
};
