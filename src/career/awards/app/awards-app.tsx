/*
 * Joins the names of the award pages to the components that draw them, and hands both to
 * `AppPages` along with `way`, the navigation that the pages share.
 */
import { AppPages, type PageEntries } from '../../../shell/phone/app-pages';
import { type Pages, way } from '../way';
import css from './awards.module.css';
import { CabinetPage } from './cabinet-page';
import { EntryPage } from './entry-page';
import { HistoryPage } from './history-page';
import { SeasonPage } from './season-page';
import { ShowPage } from './show-page';
import { SubmissionsPage } from './submissions-page';
import { TrophyPage } from './trophy-page';

/**
 * Typed by `Pages`, so the names here must match those that `way` uses.
 */
const PAGES: PageEntries<Pages> = {
  season: { draw: SeasonPage },
  show: { draw: ShowPage },
  submissions: { draw: SubmissionsPage },
  entry: { draw: EntryPage },
  history: { draw: HistoryPage },
  cabinet: { draw: CabinetPage },
  trophy: { draw: TrophyPage },
};

export const AwardsApp = () => <AppPages way={way} pages={PAGES} class={css.app} />;
