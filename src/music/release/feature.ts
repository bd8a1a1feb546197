import type { Feature } from '../../shell/features';
import { cancelScheduledSongRelease, openReleaseStrategy, promptReleaseDate } from './release-cards';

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
    openReleaseStrategy: ({ id }) => openReleaseStrategy(id),
    promptReleaseDate: ({ id, weeks }) => promptReleaseDate(id, weeks),
    cancelScheduledSongRelease: ({ id }) => cancelScheduledSongRelease(id),
  },
};
