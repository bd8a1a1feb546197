/*
 * Opens the studio on a new draft, set first because the studio needs one.
 */
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { announcementDraft, newAnnouncement } from './draft';

export function prepareAnnouncement(project: Project): void {
  announcementDraft.set(newAnnouncement(project));
  open('announcement-studio');
}
