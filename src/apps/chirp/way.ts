import { live } from '../../core/live';
import type { NoProps } from '../../core/page';
import { appWay } from '../../shell/phone/app-way';
import { returnToApp } from '../../shell/phone/open-app';

export interface Pages {
  home: NoProps;
  search: NoProps;
  communities: NoProps;
  notifs: NoProps;
  /** Empty for the player's own profile. */
  profile: { handle: string };
  settings: NoProps;
}
export type XView = keyof Pages;
export type XTab = 'foryou' | 'following';
export type NotifTab = 'all' | 'verified' | 'mentions';
export type ProfileTab = 'posts' | 'replies' | 'reposts' | 'media';

interface XState {
  tab: XTab;
  notifTab: NotifTab;
  profileTab: ProfileTab;
  profilePostLimit: number;
}

/** The posts that a profile shows at once. */
export const PAGE = 50;

/** The app reopens on the page where it was left, in every career, until the game is closed. */
export const way = appWay<Pages>('home', { outlivesCareers: true });
/** What the player has chosen on the pages of the app. */
export const xState = live<XState>({
  tab: 'foryou',
  notifTab: 'all',
  profileTab: 'posts',
  profilePostLimit: PAGE,
});

const change = (changes: Partial<XState>): void => xState.set({ ...xState.value, ...changes });

/** The open view, and the account whose profile it shows. */
export function shownView(): { view: XView; handle: string } {
  const { name, props } = way.pages.value.at(-1)!;
  return { view: name, handle: '', ...props };
}

/** Goes to a view of the app. Without a handle, the profile is the player's own. */
export function switchXView(view: XView, handle = ''): void {
  if (view === 'profile') {
    change({ profileTab: 'posts', profilePostLimit: PAGE });
    way.goToTab(view, { handle });
  } else {
    way.goToTab(view);
  }
}

/** The settings open above the player's own profile, even if another profile was open. */
export function renderChirpSettings(): void {
  switchXView('profile');
  way.visit('settings');
}

export const setXTab = (tab: XTab): void => change({ tab });

export const setChirpNotifTab = (notifTab: NotifTab): void => change({ notifTab });

export const setChirpProfileTab = (profileTab: ProfileTab): void =>
  change({ profileTab, profilePostLimit: PAGE });

export const loadMoreChirpProfilePosts = (): void =>
  change({ profilePostLimit: xState.value.profilePostLimit + PAGE });

/** Shows a view of the app, even from a screen that was opened above it. */
export function goToChirp(view: XView, handle?: string): void {
  switchXView(view, handle);
  returnToApp('Chirp');
}

export const visitProfile = (handle: string): void => goToChirp('profile', handle);
