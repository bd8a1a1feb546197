import { live } from '../../core/live';

export type ReleasedTab = 'tracks' | 'projects' | 'debuts';
export type ReleasedSort = 'newest' | 'streams' | 'debut' | 'revenue' | 'az';

/** What the screen of released music shows. The order stays until the game is closed. */
export const releasedScreenFilter = live<{ tab: ReleasedTab; sort: ReleasedSort }>({
  tab: 'tracks',
  sort: 'newest',
});

export const setReleasedTab = (tab: ReleasedTab): void =>
  releasedScreenFilter.set({ ...releasedScreenFilter.value, tab });

export const applyReleasedSort = (sort: ReleasedSort): void =>
  releasedScreenFilter.set({ ...releasedScreenFilter.value, sort });
