/*
 * Adds four help screens to the game: their names join the shared `Views` type, and `guides` says
 * how each is drawn. Their code is imported by functions, so loading `guides` doesn't load the
 * screens.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../features';
import { onDemand } from '../on-demand';

declare module '../../core/page' {
  interface Views {
    'read-guide': NoProps;
    'dev-log': NoProps;
    'stream-guide': NoProps;
    'apology-letter': NoProps;
  }
}

/**
 * Three screens share this module. Repeated calls don't run it again, as an import that succeeded
 * is kept.
 */
const makersPages = () => import('./makers-pages');

/** Help pages, and messages from the makers of the game. */
export const guides: Feature = {
  views: {
    'read-guide': { draw: onDemand(async () => (await import('./read-guide-view')).ReadGuide), full: true },
    'dev-log': { draw: onDemand(async () => (await makersPages()).DevLog), full: true },
    'stream-guide': { draw: onDemand(async () => (await makersPages()).StreamGuide), full: true },
    'apology-letter': { draw: onDemand(async () => (await makersPages()).ApologyLetter), full: true },
  },
};
