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
  if (!album || !canComeOut(album)) return;
  const tracks = tracksToHear(album);
  const score = scoreFor(tracks, 14);
  const demand = 1_200 + score * 65;
  applyProjectImpact(album, tracks, { hype: 1_300 + score * 22, demand, presaves: 180 + score * 8, score });
  updateUI();
}
