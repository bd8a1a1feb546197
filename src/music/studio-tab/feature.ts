import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';

declare module '../../core/page' {
  interface Views {
    songs: NoProps;
  }
}

/** The Studio tab: all the player's music, and buttons for making more. */
export const studioTab: Feature = {
  views: { songs: { draw: onDemand(async () => (await import('./studio-tab')).StudioTab), keep: true } },
};
