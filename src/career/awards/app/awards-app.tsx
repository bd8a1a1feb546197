import { AppPages, type PageEntries } from '../../../shell/phone/app-pages';
import { type Pages, way } from '../way';
import css from './awards.module.css';
import { EntryPage } from './entry-page';
import { HistoryPage } from './history-page';
import { SeasonPage } from './season-page';
import { ShowPage } from './show-page';
import { SubmissionsPage } from './submissions-page';

const PAGES: PageEntries<Pages> = {
  season: { draw: SeasonPage },
  show: { draw: ShowPage },
  submissions: { draw: SubmissionsPage },
  entry: { draw: EntryPage },
  history: { draw: HistoryPage },
};

export const AwardsApp = () => <AppPages way={way} pages={PAGES} class={css.app} />;
