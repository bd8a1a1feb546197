/*
 * Draws the start page of the website editor: the status, a small picture of the site and the rows
 * that lead to the other editor pages. Everything is read from siteNow, and the launched flag
 * decides which parts appear. An unpublished site gets a launch button, a live one gets its
 * figures, and the last row changes from Publish to Manage.
 */
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { launchSite } from '../publishing';
import { MiniSite } from '../site/mini-site';
import { type Site, siteNow } from '../site/site';
import { way } from '../way';
import css from '../website.module.css';
import { Sign } from './sign';
import { Tile } from './tile';

/**
 * Shared by the Preview button and the small picture, so both lead to the same place.
 */
const preview = () => way.visit('preview');

/** The site as it looks today, and the ways to change it. */
export function HomePage() {
  const site = siteNow();
  const { launched } = site.record;
  // The launch button puts the site online at once, without the checklist, while the last row
  // visits the publish page first. Spreading false adds no props, so the LIVE badge is passed only
  // when the site is launched.
  return (
    <div class={css.dashboard}>
      <ScreenHeader title="My Website" />
      <div class="px-edge pb-4">
        <div class={css.status} data-live={launched}>
          <div class="min-w-0 flex-1">
            <b class="block">{launched ? '🟢 Site is Live' : '🔴 Not Published'}</b>
            <span class="small block truncate">
              🌐 <bdi>{site.domain}</bdi>
            </span>
          </div>
          <button type="button" class={css.preview} onClick={preview}>
            Preview
          </button>
        </div>
        {launched && <Figures site={site} />}
        <button type="button" aria-label="See the whole site" class="mt-3 block w-full" onClick={preview}>
          <MiniSite site={site} />
        </button>
        {!launched && (
          <div class="mt-4">
            <MainButton icon="rocket" onClick={launchSite}>
              {inSense('Launch', 'a website')}
            </MainButton>
          </div>
        )}
        <SectionTitle title="Website Builder" />
        <div class="card py-1">
          <SheetRow
            picture={<Sign>🎨</Sign>}
            value="Design"
            line="Theme, colors & fonts"
            chevron
            onClick={() => way.visit('design')}
          />
          <SheetRow
            picture={<Sign>📐</Sign>}
            value="Sections"
            line="Choose what appears on your site"
            chevron
            onClick={() => way.visit('sections')}
          />
          <SheetRow
            picture={<Sign>⚙️</Sign>}
            value="Settings"
            line="Bio, domain & announcements"
            chevron
            onClick={() => way.visit('settings')}
          />
          <SheetRow
            picture={<Sign>{launched ? '📡' : '🚀'}</Sign>}
            value={launched ? 'Manage' : 'Publish'}
            line={launched ? 'Site is live' : 'Go live now'}
            {...(launched && { trailing: <b class={css.badge}>{inSense('LIVE', 'a website')}</b> })}
            chevron
            onClick={() => way.visit('publish')}
          />
        </div>
      </div>
    </div>
  );
}

/**
 * Drawn only for a launched site. Visitors and songs come from the site, but fans come straight
 * from the career.
 */
function Figures({ site: { record, songs } }: { site: Site }) {
  // A record may have no count of new visitors yet, so it starts from 0 and the note below stays
  // hidden.
  const { visitors, newVisitors = 0, countedWeek } = record;
  // The note shows only in the week of the count. With 10,000 fans and a buzz of 50, openSite adds
  // 20 + 500 = 520 visitors and marks the week, so the note reads +520 until the week changes.
  // Launching sets the new visitors to 0, which keeps the note away in the launch week.
  const isNew = newVisitors > 0 && countedWeek === state.week;
  return (
    <>
      <div class="mt-3 grid grid-cols-3 gap-2">
        <Tile icon="👁" figure={formatCompact(visitors)} label="Visitors" />
        <Tile icon="🎵" figure={songs.length} label="Songs" />
        <Tile icon="❤️" figure={formatCompact(state.fans)} label="Fans" />
      </div>
      {isNew && (
        <p class="small mt-2.5">{sentence`+${formatCompact(newVisitors)} visitors since you last looked`}</p>
      )}
    </>
  );
}
