import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import type { Kind } from './catalogue-item';
import { backToMatches, openAutoMusic } from './finder';

declare module '../../core/page' {
  interface Views {
    'auto-music': NoProps;
  }
  interface Screens {
    openAutoMusic: { kind?: Kind };
  }
}

/** Real songs and albums from the public catalogue, as a beginning for the player's own. */
export const autoMusic: Feature = {
  views: {
    'auto-music': {
      draw: onDemand(async () => (await import('./finder-view')).AutoMusic),
      full: true,
      passes: true,
      back: backToMatches,
    },
  },
  screens: { openAutoMusic: ({ kind }) => openAutoMusic(kind) },
};
