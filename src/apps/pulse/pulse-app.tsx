/*
 * Joins the page names of `way` to the components that draw them and hands both to the shell. Two
 * of the pages have a tab; playlist, song and album have none and are reached by a visit from
 * elsewhere.
 */
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { AppTabs } from '../../shell/phone/app-tabs';
import { AlbumPage } from './album-page';
import { ForYouPage } from './for-you-page';
import { PlaylistPage } from './playlist-page';
import { ProfilePage } from './profile-page';
import css from './pulse.module.css';
import { SongPage } from './song-page';
import { type Pages, way } from './way';

/**
 * The keys are those of `Pages` in way.ts. Song and album alone are marked `full`.
 */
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
