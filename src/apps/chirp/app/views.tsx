import type { ComponentType } from 'preact';
import { ExploreView } from '../explore/explore-view';
import { HomeFeed } from '../feed/home-feed';
import { NoticesView } from '../notices/notices-view';
import type { ChirpIconName } from '../pieces/icons.data';
import { Notice } from '../pieces/notice';
import { ProfileView } from '../profile/profile-view';
import type { XView } from '../x-state';
import { HomeHeader, NotificationsHeader, SearchHeader } from './headers';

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
    Content: () => <NotBuilt title="Communities" />,
  },
  notifs: {
    tab: { icon: 'bell', label: 'Alerts' },
    Header: NotificationsHeader,
    Content: NoticesView,
  },
  profile: { tab: { icon: 'user', label: 'Profile' }, Content: ProfileView },
  settings: { Content: () => <NotBuilt title="Settings" /> },
};

const NotBuilt = ({ title }: { title: string }) => <Notice title={title} line="Under Construction" />;
