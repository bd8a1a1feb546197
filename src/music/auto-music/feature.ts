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

/** Lets the player start from a real song or album in the public music catalogue. */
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
