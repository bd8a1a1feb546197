import { typedOr } from '../../../core/blank';
import { isDataImage } from '../../../core/images/picture';
import { inWork } from '../../../core/in-work';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { albumCoverOf } from '../../catalog/album-facts';
import { APPS } from '../campaigns/audience';
import type { SocialApp } from '../record';

/** The choices for an announcement. */
export interface AnnouncementDraft {
  projectId: number;
  apps: readonly SocialApp[];
  /** The picture on the poster. Null for the cover of the album. */
  cover: string | null;
  caption: string;
}

export const announcementDraft = inWork<AnnouncementDraft>();

/** The announcement whose poster is being drawn, or null. */
export const posting = careerMemory<AnnouncementDraft | null>(() => null);

export const newAnnouncement = (project: Project): AnnouncementDraft => ({
  projectId: project.id,
  apps: APPS,
  cover: null,
  caption: '',
});

/** The cover of the album or, if it has none, of its first track. */
export const albumCover = (project: Project): string | null =>
  albumCoverOf(project) || project.albumMeta.autoMusicSource?.coverArt || null;

/** The cover, or else a photo of the artist. */
export const coverAtHand = (project: Project): string | null =>
  albumCover(project) || (isDataImage(state.avatar) ? state.avatar : null);

export const posterCover = ({ cover }: AnnouncementDraft, project: Project): string | null =>
  cover ?? albumCover(project);

export const captionOf = ({ caption }: AnnouncementDraft, { title }: Project): string =>
  typedOr(caption, sentence`${title} coming soon.`);
