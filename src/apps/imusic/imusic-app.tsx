/*
 * Connects the store's pages with its tab bar, which can be drawn by the page or by the iOS shell.
 * While the store is open, the shell is asked for its tabs. Once it reports them ready,
 * `hasNativeTabs` turns true and the page's own bar becomes invisible, though it stays in the
 * layout's tree. Leaving the store resets this.
 */
import { useEffect } from 'preact/hooks';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { AppTabs } from '../../shell/phone/app-tabs';
import { isIn } from '../../shell/phone/open-app';
import { path } from '../../shell/router/path';
import { useLive } from '../../ui/use-live';
import { ChartsPage } from './charts-page';
import { HomePage } from './home/home-page';
import css from './imusic.module.css';
import { hasNativeTabs, hideNativeTabs, showNativeTabs } from './native-tabs';
import { AlbumPage } from './product/album-page';
import { SongPage } from './product/song-page';
import { ProfilePage } from './profile/profile-page';
import { SongsPage } from './profile/songs-page';
import { type Pages, way } from './way';

const PAGES: PageEntries<Pages> = {
  home: { draw: HomePage },
  charts: { draw: ChartsPage },
  profile: { draw: ProfilePage },
  songs: { draw: SongsPage },
  song: { draw: SongPage },
  album: { draw: AlbumPage },
};

/** The download store. Nothing is for sale to the player: it shows what fans pay for. */
export function IMusicApp() {
  useNativeTabs();
  const isOnProfile = way.currentTab() === 'profile';
  return (
    <AppPages way={way} pages={PAGES} class={css.look}>
      <div class={`${css.tabs} ${useLive(hasNativeTabs) ? 'invisible' : ''}`}>
        <AppTabs
          way={way}
          label="iMusic"
          tabs={[
            ['home', 'Home', 'music'],
            ['profile', 'Profile', isOnProfile ? 'user' : 'far fa-user'],
          ]}
        />
      </div>
    </AppPages>
  );
}

/** The shell hears of each page once, and once when the player leaves. */
function useNativeTabs(): void {
  // The value isn't used. The subscription draws the component again when the path changes, so
  // that `isIn` is asked anew.
  useLive(path);
  const { visit } = useLive(way.pages).at(-1)!;
  const isHere = isIn(way);
  useEffect(() => {
    if (isHere) showNativeTabs();
  }, [isHere, visit]);
  // Kept apart from the effect above: as its cleanup, hiding would also run at each change of
  // page. Here it runs only when the store is left or removed.
  useEffect(() => (isHere ? hideNativeTabs : undefined), [isHere]);
}
