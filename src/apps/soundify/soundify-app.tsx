/*
 * Puts the streaming app together from its pages and its tab bar. Both are given the same "way",
 * the object through which the pages also move to one another, so a tab and a link inside a page
 * change the same place. Create stands among the tabs but opens an overlay instead of a page.
 */
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { AppTabs } from '../../shell/phone/app-tabs';
import { Icon } from '../../ui/icon';
import { AlbumPage } from './album/album-page';
import { AnyArtistPage } from './artist/any-artist-page';
import { BioPage } from './artist/bio-page';
import { DiscographyPage } from './artist/discography-page';
import { MerchPage } from './artist/merch-page';
import { MyArtistPage } from './artist/my-artist-page';
import { PickPage } from './artist/pick-page';
import { ReleasesPage } from './artist/releases-page';
import { ChartHub } from './charts/chart-hub';
import { ChartPage } from './charts/chart-page';
import { EditorialPage } from './editorial/editorial-page';
import { AlbumAnalytics } from './for-artists/album-analytics';
import { ForArtistsPage } from './for-artists/for-artists-page';
import { SongAnalytics } from './for-artists/song-analytics';
import { SearchPage } from './landing/search-page';
import { openSoundifyCreateOverlay } from './playlists/create-sheet';
import { NewPlaylistPage } from './playlists/new-playlist-page';
import { PlaylistPage } from './playlists/playlist-page';
import { AlbumPresavePage } from './presaves/album-presave-page';
import { SinglePresavePage } from './presaves/single-presave-page';
import { CreditsPage } from './song/credits-page';
import { SongPage } from './song/song-page';
import css from './soundify.module.css';
import { StatsPage } from './stats/stats-page';
import { type Pages, way } from './way';

/**
 * Maps the name of each destination to the component that draws it. The names are what other
 * modules pass when they navigate: a guest verse by Zed leads to "artist" with his name, and "Show
 * all" on a song leads to "credits" with its id. A renamed key must therefore be changed there and
 * in the tabs too. The names "home" and "me" share one component. The parameters belong to the
 * name, as with "song", whose page takes an id and an optional playlist.
 */
const PAGES: PageEntries<Pages> = {
  home: { draw: MyArtistPage },
  me: { draw: MyArtistPage },
  merch: { draw: MerchPage },
  bio: { draw: BioPage, full: true },
  artistPick: { draw: PickPage, full: true },
  releases: { draw: ReleasesPage, full: true },
  discography: { draw: DiscographyPage },
  search: { draw: SearchPage },
  charts: { draw: ChartHub },
  chart: { draw: ChartPage },
  stats: { draw: StatsPage },
  forArtists: { draw: ForArtistsPage, full: true },
  songAnalytics: { draw: SongAnalytics, full: true },
  albumAnalytics: { draw: AlbumAnalytics, full: true },

  artist: { draw: AnyArtistPage },
  album: { draw: AlbumPage, full: true },
  song: { draw: SongPage, full: true },
  credits: { draw: CreditsPage, full: true },
  albumPresave: { draw: AlbumPresavePage, full: true },
  singlePresave: { draw: SinglePresavePage, full: true },

  editorialPlaylist: { draw: EditorialPage },
  playlist: { draw: PlaylistPage, full: true },
  newPlaylist: { draw: NewPlaylistPage, full: true },
};

/** The streaming app, in which players see themselves as fans do. */
export const SoundifyApp = () => (
  <AppPages way={way} pages={PAGES} class={css.look}>
    <AppTabs
      way={way}
      label="Soundify"
      tabs={[
        ['home', 'Home', 'house'],
        ['search', 'Search', 'magnifying-glass'],
        ['charts', 'Charts', 'chart-simple'],
      ]}
    >
      <button type="button" onClick={openSoundifyCreateOverlay}>
        <Icon name="plus" />
        Create
      </button>
    </AppTabs>
  </AppPages>
);
