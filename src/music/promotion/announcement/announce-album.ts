/*
 * Turns a draft into a posted announcement in two stages. The first finds the album, checks the
 * draft, marks it as being posted and waits for the poster. The second checks the album and the
 * price again, then pays, lifts the album and its tracks, and posts, without another wait in
 * between. The studio uses the same price, check and poster contents, so its preview agrees with
 * what is posted.
 */
import { canPay, checkPrice, type Price, pay } from '../../../common/price';
import { nextId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { CareerLeft, Refusal, refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { forThisCareer } from '../../../core/this-career';
import { buildTracklistPoster, type TracklistPoster } from '../../../imaging/cards/tracklist-poster';
import { adviceOn } from '../../../platform/hidden-drawings';
import { albumAhead } from '../../catalog/find';
import { projectAllTracks } from '../../catalog/tracks';
import { applyProjectImpact, trackLines } from '../album-campaign';
import { divideViews } from '../campaigns/audience';
import type { AlbumAnnouncement } from '../record';
import { type AnnouncementDraft, captionOf, posterCover, posting } from './draft';
import { postAnnouncement } from './posts';
import { announcementWorth } from './worth';

export const ANNOUNCEMENT = {
  activity: 'promotion',
  energy: 20,
  tooTired: ['Tired', 'You need 20 energy.'],
} satisfies Price;

/** Draws the poster with the current title, cover and tracks. */
export const posterFor = (project: Project, cover: string | null): TracklistPoster => ({
  title: project.title,
  artist: state.name,
  tracks: projectAllTracks(project).map(({ title }) => title),
  cover,
});

/** Refuses if the player can't announce an album now. */
export function checkAnnouncement({ apps }: AnnouncementDraft): void {
  if (apps.length === 0) throw new Refusal('Choose a platform', 'Select at least one place to announce.');
  checkPrice(ANNOUNCEMENT);
}

/**
 * Announces an album with a poster of its track list. Nothing is paid before the poster has been drawn. Null if there
 * is nothing to announce or another poster is being drawn.
 */
export async function launchAlbumAnnouncement(
  draft: AnnouncementDraft,
  draw = buildTracklistPoster,
): Promise<AlbumAnnouncement | null> {
  const project = albumAhead(draft.projectId);
  // These cases end quietly with null, so they come before the checks that refuse with a message.
  if (posting.value || !project) return null;
  checkAnnouncement(draft);
  refuseUnread();

  // Set before the first wait, so a second call finds it and stops.
  posting.set(draft);
  let poster: string;
  try {
    poster = await forThisCareer(draw(posterFor(project, posterCover(draft, project))));
  } catch (fault) {
    // The player has changed careers while the poster was being drawn. This is passed on as it is,
    // neither logged nor turned into a failed post.
    if (fault instanceof CareerLeft) throw fault;
    console.error('The poster of an album was not drawn', fault);
    throw notPosted(fault);
  } finally {
    // Clears only the mark of this draft. One that another draft has set since then stays.
    if (posting.value === draft) posting.set(null);
  }
  // The player may have changed things while the poster was being drawn, so check everything again.
  const album = albumAhead(draft.projectId);
  if (!album || !canPay(ANNOUNCEMENT)) throw notPosted();
  return announce(album, draft, poster);
}

const notPosted = (fault?: unknown) =>
  new Refusal('Could not post', adviceOn(fault, 'The announcement was not charged. Please try again.'));

function announce(project: Project, draft: AnnouncementDraft, poster: string): AlbumAnnouncement {
  const { apps } = draft;
  const tracks = projectAllTracks(project);
  // Chance plays a part in these figures, so they are worked out once and shared by the record,
  // the album and the posts.
  const { score, views, preSaves, demand, hype } = announcementWorth(tracks, apps);
  const announcement: AlbumAnnouncement = {
    id: `album_${nextId()}`,
    projectId: project.id,
    projectTitle: project.title,
    week: state.week,
    mediaKey: `albumAnnouncement_${project.id}_${nextId()}`,
    caption: captionOf(draft, project),
    trackTitles: tracks.map(({ title }) => title),
    platforms: Object.fromEntries(apps.map((app) => [app, true])),
    platformViews: divideViews(views, apps, 30),
    totalViews: views,
    preSaves,
    score,
  };

  pay(ANNOUNCEMENT);
  project.albumAnnouncementCount = count(project.albumAnnouncementCount) + 1;
  project.promoSettings.teaser = true;
  // Without ClipTok the setting keeps its earlier value; it isn't switched off.
  if (apps.includes('cliptok')) project.promoSettings.shortForm = true;
  applyProjectImpact(project, tracks, { hype, presaves: preSaves, demand, score });
  // For example, a score of 70 and 118,650 views add 20 + 56 + 40.6, rounded down to 116.
  state.buzz = count(state.buzz) + Math.floor(20 + score * 0.8 + Math.log10(views + 10) * 8);
  state.albumAnnouncements.unshift(announcement);
  // Only the posts carry the track list in their text. The record keeps the short caption and the
  // titles apart.
  const caption = `${announcement.caption}\n\nTRACKLIST\n${trackLines(tracks)}`;
  postAnnouncement(announcement, { poster, caption });
  updateUI();
  return announcement;
}
