/*
 * Ties the two pages of the site to `way`. The bare import is there for its effect alone and
 * brings the heading font along with the app.
 */
import '@fontsource/archivo-black';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { ListPage } from './list-page';
import css from './ratecritic.module.css';
import { ScoresPage } from './scores-page';
import { type Pages, way } from './way';

const PAGES: PageEntries<Pages> = { list: { draw: ListPage }, scores: { draw: ScoresPage } };

/** The site that puts one number on everything. */
export const RateCriticApp = () => <AppPages way={way} pages={PAGES} class={css.look} />;
