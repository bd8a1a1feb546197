import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';

declare module '../../core/page' {
  interface Views {
    'fan-breakdown': NoProps;
  }
}

/** Where in the world the fans are. */
export const reach: Feature = {
  views: {
    'fan-breakdown': {
      draw: onDemand(async () => (await import('./reach-view')).ReachView),
      full: true,
    },
  },
};
