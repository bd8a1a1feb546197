import type { Feature } from '../../shell/features';
import { cancelScheduledSongRelease, openReleaseStrategy, promptReleaseDate } from './release-cards';

declare module '../../core/page' {
  interface Screens {
    openReleaseStrategy: { id: number };
    /** `weeks` is a suggestion that the player can change. */
    promptReleaseDate: { id: number; weeks?: number };
    cancelScheduledSongRelease: { id: number };
  }
}

/** The release of a single, now or on a set date. */
export const singleReleases: Feature = {
  screens: {
    openReleaseStrategy: ({ id }) => openReleaseStrategy(id),
    promptReleaseDate: ({ id, weeks }) => promptReleaseDate(id, weeks),
    cancelScheduledSongRelease: ({ id }) => cancelScheduledSongRelease(id),
  },
};
