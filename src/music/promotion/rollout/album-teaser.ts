import { updateUI } from '../../../core/page';
import { projectWith } from '../../catalog/find';
import { projectAllTracks } from '../../projects/tracks';
import { applyProjectImpact, scoreFor } from '../album-campaign';

/**
 * People begin to wait for an album when its teaser is published, or booked for a later week. Whoever takes the video
 * calls this once it has: a refused one brings nothing.
 */
export function albumTeaserTaken(projectId: number): void {
  const album = projectWith(projectId);
  if (!album) return;
  const tracks = projectAllTracks(album);
  const score = scoreFor(tracks, 14);
  const demand = 1_200 + score * 65;
  applyProjectImpact(album, tracks, { hype: 1_300 + score * 22, demand, presaves: 180 + score * 8, score });
  updateUI();
}
