/*
 * Opens the setup for an album's release once the album has enough tracks, and otherwise refuses
 * with the number that it needs.
 */
import { open } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { mogulRepairProjectTracks } from '../../catalog/track-order';
import { trackRangeOf } from '../../catalog/track-range';
import { projectTrackTotal } from '../../catalog/tracks';
import { switchCampaign, weeksAhead } from './pre-saves';
import { albumToRelease } from './readiness';

export function openAlbumReleaseSetup(id: number): void {
  const project = albumToRelease(id);
  // Comes before the count, so that the total is taken from the repaired list. The repair stays
  // even if the album is then refused.
  mogulRepairProjectTracks(project);
  const { min } = trackRangeOf(project);
  if (projectTrackTotal(project) < min)
    throw new Refusal('Not Ready', sentence`Add at least ${min} tracks first.`);
  // A campaign needs a date.
  if (!weeksAhead(project)) switchCampaign(project, false);
  open('album-release-setup', { id: project.id });
}
