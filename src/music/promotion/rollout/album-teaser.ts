import { count } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import { canComeOut } from '../../../core/record/is-it-out';
import { projectWith } from '../../catalog/find';
import { tracksStillOn } from '../../catalog/tracks';
import { applyProjectImpact, scoreFor } from '../album-campaign';

/** Adds the effect of an album teaser. Call this after the video was accepted, either published or scheduled. */
export function albumTeaserTaken(projectId: number): void {
  const album = projectWith(projectId);
  if (!album) return;
  const which = count(album.albumTeaserCount) + 1;
  album.albumTeaserCount = which;
  if (!canComeOut(album)) return;
  const tracks = tracksStillOn(album);
  const score = scoreFor(tracks, 14);
  // Further teasers of the same album have less effect.
  const part = (whole: number) => Math.floor(whole / which);
  applyProjectImpact(album, tracks, {
    hype: part(1_300 + score * 22),
    demand: part(1_200 + score * 65),
    presaves: part(180 + score * 8),
    score,
  });
  updateUI();
}
