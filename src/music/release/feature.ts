import type { Feature } from '../../shell/features';
import { whenFetched } from '../../shell/when-fetched';

declare module '../../core/page' {
  interface Screens {
    openReleaseStrategy: { id: number };
    /** `weeks` is a suggestion that the player can change. */
    promptReleaseDate: { id: number; weeks?: number };
    cancelScheduledSongRelease: { id: number };
  }
}

const cards = () => import('./release-cards');

/** The release of a single, now or on a set date. */
export const singleReleases: Feature = {
  screens: {
    openReleaseStrategy: whenFetched(cards, ({ openReleaseStrategy }, { id }) => openReleaseStrategy(id)),
    promptReleaseDate: whenFetched(cards, ({ promptReleaseDate }, { id, weeks }) =>
      promptReleaseDate(id, weeks),
    ),
    cancelScheduledSongRelease: whenFetched(cards, ({ cancelScheduledSongRelease }, { id }) =>
      cancelScheduledSongRelease(id),
    ),
  },
};
