import { firstWeekOutlook } from '../release/album/outlook';
import { projectAhead } from './compile';
import type { ProjectDraft } from './draft';
import { songsMovingIn } from './picks';
import { ROLLOUTS } from './plans.data';

/** A forecast of the album's streams in its first week, made with the real rules of a release. */
export function albumOutlook(album: ProjectDraft): number {
  const { weeks } = ROLLOUTS[album.releaseStrategy];
  return firstWeekOutlook(projectAhead(album), { weeks, own: songsMovingIn(album) });
}
