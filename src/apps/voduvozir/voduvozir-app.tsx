import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { HubPage } from './hub-page';
import css from './voduvozir.module.css';
import { type Pages, way } from './way';
import { WorkPage } from './work-page';

const PAGES: PageEntries<Pages> = { hub: { draw: HubPage }, work: { draw: WorkPage } };

/** The site on which fans have the last word. */
export const VodUvozirApp = () => <AppPages way={way} pages={PAGES} class={css.look} />;
