import { sameId } from '../../../core/ids';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { begin } from '../../../shell/making/begin';
import { projectWith } from '../../catalog/find';
import { announcementDraft, newAnnouncement } from './draft';

export const prepareAnnouncement = (project: Project): void =>
  begin(announcementDraft, {
    fresh: () => newAnnouncement(project),
    show: () => open('announcement-studio'),
    isSame: ({ projectId }) => sameId(projectId, project.id),
    found: ({ projectId }) =>
      sentence`Your announcement of “${projectWith(projectId)?.title ?? ''}” isn't posted yet. If you start fresh, it's gone.`,
  });
