import type { ComponentType } from 'preact';
import type { PageEntries } from '../../../shell/phone/app-pages';
import { ExploreView } from '../explore/explore-view';
import { HomeFeed } from '../feed/home-feed';
import { GroupsView } from '../groups/groups-view';
import { NoticesView } from '../notices/notices-view';
import { ProfileView } from '../profile/profile-view';
import { SettingsView } from '../settings/settings-view';
import type { Pages } from '../x-state';
import { CommunitiesHeader, HomeHeader, NotificationsHeader, SearchHeader, SettingsHeader } from './headers';

/** The header stays at the top while the content scrolls. */
const under = (Header: ComponentType, Content: ComponentType) => ({
  draw: () => (
    <>
      <Header />
      <Content />
    </>
  ),
});

export const VIEWS: PageEntries<Pages> = {
  home: under(HomeHeader, HomeFeed),
  search: under(SearchHeader, ExploreView),
  communities: under(CommunitiesHeader, GroupsView),
  notifs: under(NotificationsHeader, NoticesView),
  profile: { draw: ProfileView },
  settings: under(SettingsHeader, SettingsView),
};
