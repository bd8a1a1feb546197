import { isDataImage } from '../../../core/images/picture';
import type { SocialApp } from '../../../core/record/campaigns';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { tracksToHear } from '../../catalog/tracks';
import { openApps } from '../campaigns/first-wave';

/** How an album is going to be announced. */
export interface AnnouncementDraft {
  projectId: number;
  apps: readonly SocialApp[];
  /** What stands on the poster, beside the title. */
  cover: string | null;
  caption: string;
}

export const announcementDraft = careerMemory<AnnouncementDraft | null>(() => null);

/** What is being posted: its poster is still being drawn. */
export const posting = careerMemory<AnnouncementDraft | null>(() => null);

export const newAnnouncement = (project: Project): AnnouncementDraft => ({
  projectId: project.id,
  apps: openApps(),
  cover: albumCover(project),
  caption: '',
});

/** Of the album, or whatever stands closest to it. */
export const albumCover = (project: Project): string | null =>
  project.coverArt ||
  tracksToHear(project)[0]?.coverArt ||
  project.albumMeta.autoMusicSource?.coverArt ||
  null;

/** Where an album has no cover at all, its artist may have a photo. */
export const coverAtHand = (project: Project): string | null =>
  albumCover(project) || (isDataImage(state.avatar) ? state.avatar : null);

export function changeAnnouncement(fields: Partial<AnnouncementDraft>): void {
  if (announcementDraft.value) announcementDraft.set({ ...announcementDraft.value, ...fields });
}

export const captionOf = ({ caption }: AnnouncementDraft, { title }: Project): string =>
  caption.trim() || `${title} coming soon.`;
