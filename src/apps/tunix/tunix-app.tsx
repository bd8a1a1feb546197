/*
 * Puts the app together: a table says which component draws each page, and AppPages follows the
 * path kept in way. Floor lies over the pages and switches between the four tabs through that same
 * path.
 */
import '@fontsource/dm-serif-display/latin.css';
import '@fontsource/dm-serif-display/latin-ext.css';
import { inSense } from '../../i18n/in-language';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { CollectionPage } from './collections/collection-page';
import { ChartsPage } from './home/charts-page';
import { HomePage } from './home/home-page';
import { NewPage } from './home/new-page';
import { NameStylePage } from './name-style/name-style-page';
import { hasNativeDock } from './native-dock';
import { EssentialsPage } from './profile/essentials-page';
import { FeaturedPage } from './profile/featured-page';
import { ProfilePage } from './profile/profile-page';
import { SongPage } from './song/song-page';
import css from './tunix.module.css';
import { type Pages, way } from './way';

/**
 * The keys are the names that visit and goToTab use, so a new page needs an entry here and in
 * Pages.
 */
const PAGES: PageEntries<Pages> = {
  home: { draw: HomePage },
  new: { draw: NewPage },
  charts: { draw: ChartsPage },
  profile: { draw: ProfilePage },
  collection: { draw: CollectionPage },
  song: { draw: SongPage, full: true },
  featured: { draw: FeaturedPage, full: true },
  essentials: { draw: EssentialsPage, full: true },
  nameStyle: { draw: NameStylePage, full: true, hasDock: true },
};

export const TunixApp = () => (
  <AppPages way={way} pages={PAGES} class={`${css.look} ${css.phone}`}>
    <Floor />
  </AppPages>
);

/**
 * Page key, label and icon, in the order shown. The constant types keep each key a literal page
 * name that goToTab can take.
 */
const TABS = [
  ['home', 'Home', 'house'],
  ['new', 'New', 'table-cells-large'],
  ['charts', 'Charts', 'chart-simple'],
  ['profile', 'Profile', 'user'],
] as const;

/** The tabs float over the foot of each page that has no list of songs. The shell's own dock stands in for them. */
function Floor() {
  // The last entry is the page on top. The path must never be empty, or reading its name would
  // throw.
  const isOnList = useLive(way.pages).at(-1)!.name === 'collection';
  // The hook stands before the "or" on purpose: behind it, it would be skipped on list pages and
  // the order of hooks would change.
  if (useLive(hasNativeDock) || isOnList) return null;
  const tab = way.currentTab();
  return (
    <nav aria-label="Tunix navigation" class={`bar-text ${css.tabs}`}>
      {TABS.map(([page, name, icon]) => (
        <button
          key={page}
          type="button"
          aria-current={page === tab ? 'page' : undefined}
          onClick={() => way.goToTab(page)}
        >
          <Icon name={icon} />
          {inSense(name, 'releases')}
        </button>
      ))}
    </nav>
  );
}
