import { live } from '../../core/live';

export type XView = 'home' | 'search' | 'communities' | 'notifs' | 'profile' | 'settings';
export type XTab = 'foryou' | 'following';
export type NotifTab = 'all' | 'verified' | 'mentions';
export type ProfileTab = 'posts' | 'replies' | 'reposts' | 'media';

export interface XState {
  view: XView;
  tab: XTab;
  notifTab: NotifTab;
  /** Whose profile is shown. Empty for the player's own. */
  profileHandle: string;
  profileTab: ProfileTab;
  /** How many posts the profile shows. */
  profilePostLimit: number;
  /** How often the player has opened each view. It begins at its top then, and stays where it was otherwise. */
  opened: { readonly [View in XView]?: number };
}

const PAGE = 50;

/** What the app shows. It reopens where it was left, whichever career is played, until the game is closed. */
export const xState = live<XState>({
  view: 'home',
  tab: 'foryou',
  notifTab: 'all',
  profileHandle: '',
  profileTab: 'posts',
  profilePostLimit: PAGE,
  opened: {},
});

const change = (changes: Partial<XState>): void => xState.set({ ...xState.value, ...changes });
const show = (changes: Partial<XState> & { view: XView }): void => {
  const { opened } = xState.value;
  change({ ...changes, opened: { ...opened, [changes.view]: (opened[changes.view] ?? 0) + 1 } });
};

/** Goes to a view of the app. A profile is the player's own unless a handle is given. */
export function switchXView(view: XView, handle = ''): void {
  if (view === 'profile') {
    show({ view, profileHandle: handle, profileTab: 'posts', profilePostLimit: PAGE });
  } else {
    show({ view });
  }
}

export const renderChirpSettings = (): void => show({ view: 'settings' });

export const setXTab = (tab: XTab): void => show({ view: 'home', tab });

export const setChirpNotifTab = (notifTab: NotifTab): void => show({ view: 'notifs', notifTab });

export const setChirpProfileTab = (profileTab: ProfileTab): void =>
  change({ view: 'profile', profileTab, profilePostLimit: PAGE });

export const loadMoreChirpProfilePosts = (): void =>
  change({ view: 'profile', profilePostLimit: xState.value.profilePostLimit + PAGE });

/** One step back: from the settings to the player's profile, from elsewhere to the feed. False on the feed. */
export function backInChirp(): boolean {
  const { view } = xState.value;
  if (view === 'home') return false;
  if (view === 'settings') switchXView('profile');
  else change({ view: 'home' });
  return true;
}
