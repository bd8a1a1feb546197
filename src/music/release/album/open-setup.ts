import { open } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { mogulRepairProjectTracks } from '../../projects/track-order';
import { trackRangeOf } from '../../projects/track-range';
import { projectTrackTotal } from '../../projects/tracks';
import { switchCampaign, weeksAhead } from './pre-saves';
import { albumAhead } from './readiness';

/** Begins the preparations. A campaign for pre-saves that has lost its date ends here; what it gathered stays. */
export function openAlbumReleaseSetup(id: number): void {
  const project = albumAhead(id);
  mogulRepairProjectTracks(project);
  const { min } = trackRangeOf(project);
  if (projectTrackTotal(project) < min) throw new Refusal('Not Ready', `Add at least ${min} tracks first.`);
  if (!weeksAhead(project)) switchCampaign(project, false);
  open('album-release-setup', { id: project.id });
}
