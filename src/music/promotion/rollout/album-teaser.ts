import { count } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import { projectWith } from '../../catalog/find';
import { projectAllTracks } from '../../catalog/tracks';
import { applyProjectImpact, scoreFor } from '../album-campaign';

/** Adds the effect of an album teaser. Call this after the video was accepted, either published or scheduled. */
export function albumTeaserTaken(projectId: number): void {
  const album = projectWith(projectId);
  if (!album) return;
  album.albumTeaserCount = count(album.albumTeaserCount) + 1;
  const tracks = projectAllTracks(album);
  const score = scoreFor(tracks, 14);
  applyProjectImpact(album, tracks, {
    hype: 1_300 + score * 22,
    demand: 1_200 + score * 65,
    presaves: 180 + score * 8,
    score,
  });
  updateUI();
}
