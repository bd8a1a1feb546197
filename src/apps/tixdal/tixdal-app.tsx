/*
 * Ties the names of the pages to the components that draw them, and hands this table to `AppPages`
 * together with the `way` that moves between them.
 */
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { AlbumPage } from './album-page';
import { ArtistPage } from './artist-page';
import { SongPage } from './song-page';
import css from './tixdal.module.css';
import { type Pages, way } from './way';

/**
 * The names have to match the keys of `Pages`, since `visit` and `turnTo` use the same ones.
 */
const PAGES: PageEntries<Pages> = {
  artist: { draw: ArtistPage },
  song: { draw: SongPage },
  album: { draw: AlbumPage },
};

/** The streaming app for close listeners. */
export const TixdalApp = () => <AppPages way={way} pages={PAGES} class={css.look} />;
