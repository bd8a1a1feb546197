import '@fontsource/dm-serif-display/latin.css';
import '@fontsource/dm-serif-display/latin-ext.css';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { ChartsPage } from './charts/charts-page';
import { CollectionPage } from './collections/collection-page';
import { HomePage } from './home/home-page';
import { NewPage } from './home/new-page';
import { NameStylePage } from './name-style/name-style-page';
import { Floor } from './playing/floor';
import { EssentialsPage } from './profile/essentials-page';
import { FeaturedPage } from './profile/featured-page';
import { ProfilePage } from './profile/profile-page';
import { SongPage } from './song/song-page';
import css from './tunix.module.css';
import { type Pages, way } from './way';

const PAGES: PageEntries<Pages> = {
  home: { draw: HomePage },
  new: { draw: NewPage },
  charts: { draw: ChartsPage },
  profile: { draw: ProfilePage },
  collection: { draw: CollectionPage },
  song: { draw: SongPage, full: true },
  featured: { draw: FeaturedPage, full: true, hasDock: true },
  essentials: { draw: EssentialsPage, full: true },
  nameStyle: { draw: NameStylePage, full: true, hasDock: true },
};

export const TunixApp = () => (
  <AppPages way={way} pages={PAGES} class={`${css.look} ${css.phone}`}>
    <Floor />
  </AppPages>
);
