import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    openReleaseStrategy: { id: number };
    /** `weeks` is what somebody advises; the player may still change it. */
    promptReleaseDate: { id: number; weeks?: number };
    cancelScheduledSongRelease: { id: number };
  }
}

/** How a single comes out: now, or in a week that is set ahead. */
export const singleReleases: Feature = {
  screens: {
    openReleaseStrategy: async ({ id }) => (await import('./release-cards')).openReleaseStrategy(id),
    promptReleaseDate: async ({ id, weeks }) =>
      (await import('./release-cards')).promptReleaseDate(id, weeks),
    cancelScheduledSongRelease: async ({ id }) =>
      (await import('./release-cards')).cancelScheduledSongRelease(id),
  },
};
