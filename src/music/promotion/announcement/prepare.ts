import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { projectWith } from '../../catalog/find';
import { announcementDraft, newAnnouncement } from './draft';

/** What was prepared for this album goes on. What was prepared for another one isn't lost without a word. */
export function prepareAnnouncement(project: Project): void {
  const { kept } = announcementDraft;
  const other = kept && !sameId(kept.projectId, project.id) ? projectWith(kept.projectId) : null;
  const begin = () => {
    announcementDraft.set(newAnnouncement(project));
    open('announcement-studio');
  };
  if (other) {
    open('foundDraft', {
      text: `Your announcement of “${other.title}” isn't posted yet. If you start fresh, it's gone.`,
      resume: () => open('announcement-studio'),
      startFresh: begin,
    });
  } else if (kept) open('announcement-studio');
  else begin();
}
