import type { ComponentType } from 'preact';
import type { PageEntries } from '../../../shell/phone/app-pages';
import { ExploreView } from '../explore/explore-view';
import { HomeFeed } from '../feed/home-feed';
import { GroupsView } from '../groups/groups-view';
import { NoticesView } from '../notices/notices-view';
import { ProfileView } from '../profile/profile-view';
import { SettingsView } from '../settings/settings-view';
import type { Pages } from '../way';
import css from './chirp.module.css';
import { CommunitiesHeader, HomeHeader, NotificationsHeader, SearchHeader, SettingsHeader } from './headers';

/** The header stays at the top while the content scrolls below it. */
const under = (Header: ComponentType, Content: ComponentType) => ({
  draw: () => (
    <>
      <Header />
      <Content />
    </>
  ),
});

/** Leaves room at the end, so that the last post can be scrolled clear of the round button. */
const aboveButton = <Props extends object>(View: ComponentType<Props>) => ({
  draw: (props: Props) => (
    <>
      <View {...props} />
      <div class={css.underButton} />
    </>
  ),
});

export const VIEWS: PageEntries<Pages> = {
  home: aboveButton(under(HomeHeader, HomeFeed).draw),
  search: under(SearchHeader, ExploreView),
  communities: under(CommunitiesHeader, GroupsView),
  notifs: under(NotificationsHeader, NoticesView),
  profile: aboveButton(ProfileView),
  settings: under(SettingsHeader, SettingsView),
};
