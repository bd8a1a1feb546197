import { count } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import { canComeOut } from '../../../core/record/is-it-out';
import { projectWith } from '../../catalog/find';
import { tracksToHear } from '../../catalog/tracks';
import { applyProjectImpact, scoreFor } from '../album-campaign';

/**
 * People begin to wait for an album when its teaser is published, or booked for a later week. Whoever takes the video
 * calls this once it has: a refused one brings nothing.
 */
export function albumTeaserTaken(projectId: number): void {
  const album = projectWith(projectId);
  if (!album) return;
  const which = count(album.albumTeaserCount) + 1;
  album.albumTeaserCount = which;
  if (!canComeOut(album)) return;
  const tracks = tracksToHear(album);
  const score = scoreFor(tracks, 14);
  // Whoever has seen one is not won again by the next.
  const part = (whole: number) => Math.floor(whole / which);
  applyProjectImpact(album, tracks, {
    hype: part(1_300 + score * 22),
    demand: part(1_200 + score * 65),
    presaves: part(180 + score * 8),
    score,
  });
  updateUI();
}
