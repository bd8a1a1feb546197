import { firstWeekOutlook } from '../release/album/outlook';
import { projectAhead } from './compile';
import type { ProjectDraft } from './draft';
import { songsMovingIn } from './picks';
import { ROLLOUTS } from './plans.data';

/** A forecast of the album's streams in its first week, made with the real rules of a release. */
export const albumOutlook = (album: ProjectDraft): number =>
  firstWeekOutlook(projectAhead(album), planOf(album));

const planOf = (album: ProjectDraft) => ({
  weeks: ROLLOUTS[album.releaseStrategy].weeks,
  own: songsMovingIn(album),
});
