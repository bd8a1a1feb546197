/*
 * Tells the shell which vinyl views and screens there are, and tells the type checker what props
 * each takes. The imports sit inside functions, so a view's code is not fetched when this module
 * loads.
 */
import type { NoProps } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import type { Project } from '../../../core/record/project';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { closeStudio, leaveEdition, pressVinylForProject } from './visit';

/**
 * These keys merge into the interfaces of the page module. A view needs the same name here and in
 * the object below.
 */
declare module '../../../core/page' {
  interface Views {
    'vinyl-studio': NoProps;
    'vinyl-editions': { id: Project['id'] };
    openVinylEdition: { id: MerchItem['id'] };
  }
  interface Screens {
    /**
     * Callers pass an object, and the entry below hands on the bare id.
     */
    pressVinylForProject: { id: Project['id'] };
  }
}

/** Records of albums: pressing them, selling them, and what is only on them. */
export const vinyl: Feature = {
  views: {
    'vinyl-studio': {
      draw: onDemand(async () => (await import('./studio-view')).VinylStudio),
      full: true,
      passes: true,
      // Answers true whatever closeStudio gives back.
      back() {
        closeStudio();
        return true;
      },
    },
    'vinyl-editions': {
      draw: onDemand(async () => (await import('./editions-view')).EditionsView),
      full: true,
      passes: true,
    },
    openVinylEdition: {
      draw: onDemand(async () => (await import('./edition-view')).EditionView),
      full: true,
      passes: true,
      back: leaveEdition,
    },
  },
  screens: { pressVinylForProject: ({ id }) => pressVinylForProject(id) },
};
