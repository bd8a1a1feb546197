/*
 * Joins the page components to the app's way: AppPages gets both, so a page named in way.ts is
 * drawn by the component under the same name here.
 */
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { AlbumPage } from './album-page';
import { ProfilePage } from './profile-page';
import { SongPage } from './song-page';
import css from './soundwave.module.css';
import { TracksPage } from './tracks-page';
import { type Pages, way } from './way';

/**
 * A page added to Pages needs its component here too.
 */
const PAGES: PageEntries<Pages> = {
  profile: { draw: ProfilePage },
  tracks: { draw: TracksPage },
  song: { draw: SongPage },
  album: { draw: AlbumPage },
};

/** The streaming app of the scene. */
export const SoundWaveApp = () => (
  <div data-theme="light" class={`on-paper ${css.look}`}>
    <AppPages way={way} pages={PAGES} />
  </div>
);
