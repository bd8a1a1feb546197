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
      text: `You have an unfinished announcement of “${other.title}” in progress.`,
      resume: () => open('announcement-studio'),
      startFresh: begin,
    });
  } else if (kept) open('announcement-studio');
  else begin();
}
