import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { AppTabs } from '../../shell/phone/app-tabs';
import { ForYouPage } from './for-you/for-you-page';
import { AlbumPage } from './playing/album-page';
import { SongPage } from './playing/song-page';
import { PlaylistPage } from './playlists/playlist-page';
import { ProfilePage } from './profile/profile-page';
import css from './pulse.module.css';
import { type Pages, way } from './way';

const PAGES: PageEntries<Pages> = {
  forYou: { draw: ForYouPage },
  profile: { draw: ProfilePage },
  playlist: { draw: PlaylistPage },
  song: { draw: SongPage, full: true },
  album: { draw: AlbumPage, full: true },
};

/** The streaming app of the young and loud, with playlists that one can get on. */
export const PulseApp = () => (
  <AppPages way={way} pages={PAGES} class={css.look}>
    <AppTabs
      way={way}
      label="Pulse"
      tabs={[
        ['forYou', 'Discover', 'compass'],
        ['profile', 'Profile', 'user'],
      ]}
    />
  </AppPages>
);
