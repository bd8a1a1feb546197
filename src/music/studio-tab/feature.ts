import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';

declare module '../../core/page' {
  interface Views {
    songs: NoProps;
  }
}

export const StudioTab = onDemand(async () => (await import('./studio-tab')).StudioTab);

/** The Studio tab: all the player's music, and buttons for making more. */
export const studioTab: Feature = {
  views: { songs: { draw: StudioTab, keep: true } },
};
