import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import type { WorkAction } from '../../ui/work-page';
import { approvalOf } from './clearance';

/**
 * The buttons for getting the label's approval. Needed even if there is a date, which may be older than the contract.
 */
export function labelActions(work: Song | Project): WorkAction[] {
  const { signed, name } = state.label;
  const approval = approvalOf(work);
  if (!signed || approval === 'approved') return [];
  if (approval === 'pending') return [{ name: 'Under A&R review' }];
  const again =
    approval === 'rejected' || approval === 'shelved'
      ? 'Pitch to label again'
      : `Pitch to ${name || 'label'}`;
  const kind = 'songs' in work ? 'project' : 'song';
  return [{ name: again, run: () => open('pitchItemToLabel', { kind, id: work.id }), isMain: true }];
}
