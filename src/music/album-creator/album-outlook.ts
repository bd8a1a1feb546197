import { firstWeekOutlook } from '../release/album/outlook';
import { projectAhead } from './compile';
import type { ProjectDraft } from './draft';
import { songsMovingIn } from './picks';
import { ROLLOUTS } from './plans.data';

/** The streams that the album will likely have in its first week, by the rule that brings it out. */
export function albumOutlook(album: ProjectDraft): number {
  const { weeks } = ROLLOUTS[album.releaseStrategy];
  return firstWeekOutlook(projectAhead(album), { weeks, own: songsMovingIn(album) });
}
