import type { NoProps } from '../../core/page';
import type { Feature } from '../features';
import { onDemand } from '../on-demand';

declare module '../../core/page' {
  interface Views {
    'read-guide': NoProps;
  }
}

/** How the game explains itself. */
export const guides: Feature = {
  views: {
    'read-guide': { draw: onDemand(async () => (await import('./read-guide-view')).ReadGuide), full: true },
  },
};
