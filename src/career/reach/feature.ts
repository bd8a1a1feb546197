/*
 * Provides the full view of fans by country, whose code is loaded through a dynamic import.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';

/**
 * Adds the view's name to the shared list, as one without props.
 */
declare module '../../core/page' {
  interface Views {
    'fan-breakdown': NoProps;
  }
}

/** The globe with the fans in all countries. */
export const reach: Feature = {
  views: {
    'fan-breakdown': {
      draw: onDemand(async () => (await import('./reach-view')).ReachView),
      full: true,
    },
  },
};
