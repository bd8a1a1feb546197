/*
 * Ties the website app together: it maps each page to its component and wraps them all in the look
 * of the site. The colours and the font are set as CSS variables on the outer element, so the
 * editor pages and the preview inherit the same ones.
 */
import { state } from '../../core/state';
import { clearest } from '../../imaging/cards/legible';
import { AppPages, type PageEntries } from '../../shell/phone/app-pages';
import { DesignPage } from './editor/design-page';
import { HomePage } from './editor/home-page';
import { PublishPage } from './editor/publish-page';
import { SectionsPage } from './editor/sections-page';
import { SettingsPage } from './editor/settings-page';
import { lookOf } from './looks';
import { SitePage } from './site/site-page';
import { type Pages, way } from './way';
import css from './website.module.css';

const PAGES: PageEntries<Pages> = {
  home: { draw: HomePage },
  design: { draw: DesignPage },
  sections: { draw: SectionsPage },
  settings: { draw: SettingsPage },
  publish: { draw: PublishPage },
  preview: { draw: SitePage },
};

/** The artist's website, and the studio in which they build it. Both have the colours of the site. */
export function WebsiteApp() {
  // Styles take the accent from lookOf, not from the record, because lookOf replaces a value that
  // is no colour with a default.
  const { accent, theme, face } = lookOf(state.artistWebsite);
  return (
    <div
      class={css.look}
      style={{
        '--accent': accent,
        '--on-accent': clearest(accent, '#0a0a0a', '#ffffff'),
        '--ground': theme.background,
        '--card': theme.card,
        '--face': face,
      }}
    >
      <AppPages way={way} pages={PAGES} />
    </div>
  );
}
