import { AppPages } from '../../../shell/phone/app-pages';
import { NightPage } from '../night/night-page';
import { ArticlePage } from './article-page';
import { FestivalPage } from './festival-page';
import { HistoryPage } from './history-page';
import css from './hub.module.css';
import { PaperPage } from './paper-page';
import { SeasonPage } from './season-page';
import { way } from './way';

/** The iOS shell hides its tab bar while an element with this id exists. */
export const FestivalHub = () => (
  <div id="fes-hub-fs" class="h-full">
    <AppPages
      way={way}
      class={css.hub}
      pages={{
        paper: { draw: PaperPage },
        article: { draw: ArticlePage },
        season: { draw: SeasonPage },
        festival: { draw: FestivalPage },
        history: { draw: HistoryPage },
        night: { draw: NightPage },
      }}
    />
  </div>
);
