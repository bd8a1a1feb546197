import type { ComponentType } from 'preact';
import { ExploreView } from '../explore/explore-view';
import { HomeFeed } from '../feed/home-feed';
import { GroupsView } from '../groups/groups-view';
import { NoticesView } from '../notices/notices-view';
import type { ChirpIconName } from '../pieces/icons.data';
import { ProfileView } from '../profile/profile-view';
import { SettingsView } from '../settings/settings-view';
import type { XView } from '../x-state';
import { CommunitiesHeader, HomeHeader, NotificationsHeader, SearchHeader, SettingsHeader } from './headers';

interface ChirpView {
  /** Its place in the bar at the bottom. */
  tab?: { icon: ChirpIconName; label: string };
  /** Stays at the top while the content scrolls. A view without one brings its own. */
  Header?: ComponentType;
  Content: ComponentType;
}

/** The views of the app, in the order of the bar. */
export const VIEWS: Record<XView, ChirpView> = {
  home: { tab: { icon: 'home', label: 'Home' }, Header: HomeHeader, Content: HomeFeed },
  search: {
    tab: { icon: 'search', label: 'Explore' },
    Header: SearchHeader,
    Content: ExploreView,
  },
  communities: {
    tab: { icon: 'people', label: 'Groups' },
    Header: CommunitiesHeader,
    Content: GroupsView,
  },
  notifs: {
    tab: { icon: 'bell', label: 'Alerts' },
    Header: NotificationsHeader,
    Content: NoticesView,
  },
  profile: { tab: { icon: 'user', label: 'Profile' }, Content: ProfileView },
  settings: { Header: SettingsHeader, Content: SettingsView },
};
