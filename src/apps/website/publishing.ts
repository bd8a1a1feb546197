import { typedOr } from '../../core/blank';
import { count } from '../../core/numbers';
import { saveGame, showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import type { ArtistWebsite, SiteSections } from './record';
import './record';
import { confirmSheet } from '../../shell/overlays/question';

/** Prepares the site when the player opens the app. Drawing it changes nothing. */
export function openSite(): void {
  const site = state.artistWebsite;
  const { sections } = site;
  if (isOfOldSite(sections)) site.sections = sectionsFor(sections);
  countVisitors(site);
  saveGame();
}

/** The site of a new career still has the sections of the game's first websites. */
function isOfOldSite(sections: SiteSections): boolean {
  const knows = (...names: (keyof SiteSections)[]) => names.some((name) => name in sections);
  return knows('tour', 'gallery') && !knows('albums', 'videos', 'skills', 'label');
}

/** Shows whatever the career has. */
const sectionsFor = (old: SiteSections): SiteSections => ({
  ...old,
  music: true,
  albums: state.projects.length > 0,
  merch: state.merch.length > 0,
  videos: state.videos.length > 0,
  skills: false,
  label: state.label.signed,
});

/** Visitors are counted when the artist looks at the site, once a week at most. */
function countVisitors(site: ArtistWebsite): void {
  if (!site.launched || state.week <= (site.countedWeek ?? site.launchWeek)) return;
  site.newVisitors = Math.floor(count(state.fans) * 0.002 + count(state.buzz) * 10);
  site.visitors = Math.floor(count(site.visitors)) + site.newVisitors;
  site.countedWeek = state.week;
}

/** Puts the site online. The count begins with a few of the fans. */
export function launchSite(): void {
  const site = state.artistWebsite;
  if (site.launched) return;
  Object.assign(site, {
    launched: true,
    launchWeek: state.week,
    countedWeek: state.week,
    newVisitors: 0,
    visitors: Math.floor(count(state.fans) * 0.05) || 10,
  });
  updateUI();
  showToast('🚀 Website Launched!', 'Your official site is now live!');
}

export function askToTakeOffline(done: () => void): void {
  confirmSheet('Take your website offline?', () => {
    takeOffline();
    done();
  });
}

export function takeOffline(): void {
  if (!state.artistWebsite.launched) return;
  state.artistWebsite.launched = false;
  updateUI();
  showToast('Site Offline', 'Your website has been taken down');
}

/** Changes the site at once. */
export function changeSite(change: Partial<ArtistWebsite>): void {
  Object.assign(state.artistWebsite, change);
  updateUI();
}

export function pinAnnouncement(text: string): void {
  const words = typedOr(text);
  if (words) changeSite({ announcements: [...state.artistWebsite.announcements, words] });
}

export function removeAnnouncement(place: number): void {
  const { announcements } = state.artistWebsite;
  changeSite({ announcements: announcements.filter((_, each) => each !== place) });
}
