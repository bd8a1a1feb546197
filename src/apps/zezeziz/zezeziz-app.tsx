/*
 * Draws the app by handing its `way` and the component for each page to `AppPages`, inside a
 * wrapper that sets the light theme and full height.
 */
import '@fontsource/dm-serif-display';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { ReviewPage } from './review-page';
import { ReviewsPage } from './reviews-page';
import { type Pages, way } from './way';
import css from './zezeziz.module.css';

const PAGES: PageEntries<Pages> = { reviews: { draw: ReviewsPage }, review: { draw: ReviewPage } };

/** The critics' magazine. */
export const ZezEzizApp = () => (
  <div data-theme="light" class="h-full">
    <AppPages way={way} pages={PAGES} class={css.look} />
  </div>
);
