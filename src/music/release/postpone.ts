import { canComeOut } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { dateInWeeks } from './release-date';

/** Nothing comes out while the artist is in prison. What was due then is released in their first week outside. */
export function postponeReleases(): void {
  const next = state.week + 1;
  for (const work of [...state.songs, ...state.projects]) {
    const planned = Number(work.scheduledReleaseWeek);
    if (!canComeOut(work) || !(planned > 0) || planned > state.week) continue;
    Object.assign(work, { scheduledReleaseWeek: next, releasedWeek: next, releaseDate: dateInWeeks(1) });
  }
}
