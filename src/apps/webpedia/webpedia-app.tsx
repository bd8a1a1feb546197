import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { ArtistArticle } from './artist-article';
import { ConceptPage, ConceptsPage } from './concepts';
import { hasArticle } from './has-article';
import { LockedArticle } from './locked-article';
import { RecordsPage } from './records-page';
import { SearchPage } from './search-page';
import { TimelinePage } from './timeline-page';
import { type Pages, way } from './way';
import css from './webpedia.module.css';
import { WorkArticle } from './work-article';

const PAGES: PageEntries<Pages> = {
  artist: { draw: () => (hasArticle() ? <ArtistArticle /> : <LockedArticle />) },
  work: { draw: WorkArticle },
  records: { draw: RecordsPage },
  timeline: { draw: TimelinePage },
  search: { draw: SearchPage },
  concepts: { draw: ConceptsPage },
  concept: { draw: ConceptPage },
};

/** An encyclopedia with articles about the player's career, and about the rules of the game. */
export const WebpediaApp = () => (
  <div data-theme="light" class="on-paper h-full">
    <AppPages way={way} pages={PAGES} class={css.app} />
  </div>
);
