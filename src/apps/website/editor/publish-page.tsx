/*
 * Shows one of two pages, depending on whether the site is launched. Before the launch there is a
 * checklist and a launch button; afterwards there are the figures, a way to view the site and a
 * way to take it offline. Both buttons that change the status work through the publishing
 * functions and then return to the home tab.
 */
import { typedOr } from '../../../core/blank';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { askToTakeOffline, launchSite } from '../publishing';
import { type Site, siteNow } from '../site/site';
import { way } from '../way';
import css from '../website.module.css';
import { Tile } from './tile';

const home = () => way.goToTab('home');

/**
 * The flag is read on each render, so the page turns into the other one when the status changes
 * while it is open.
 */
export function PublishPage() {
  const site = siteNow();
  return site.record.launched ? <Manage site={site} /> : <Publish site={site} />;
}

/** A bio of fewer letters tells visitors nothing. */
const SHORTEST_BIO = 6;

function Publish({ site: { record, songs } }: { site: Site }) {
  // The list only informs: an unmet item blocks neither the button nor launchSite. The bio is
  // measured after typedOr, and the limit itself counts as met, so Hello with 5 letters is missing
  // and Hello! with 6 is done.
  const checklist = [
    ['Artist name set', state.name !== ''],
    ['At least 1 song released', songs.length > 0],
    ['Bio written', typedOr(record.bio).length >= SHORTEST_BIO],
  ] as const;
  // The icon alone tells a sighted player whether an item is met, so hidden text says the same to
  // screen readers.
  return (
    <>
      <ScreenHeader title="🚀 Publish" />
      <div class="px-edge pt-4 pb-4 text-center">
        <span aria-hidden="true" class={css.globe}>
          🌐
        </span>
        <h2 class="title mt-5 text-[24px]">Launch Your Site</h2>
        <p class="mx-auto mt-2 max-w-[300px] text-balance text-ink-2">
          Your official artist page, showcasing your real stats and music to the world.
        </p>
        <div class="card my-6 text-start">
          <h3 class="label">Checklist</h3>
          <ul class="mt-3 grid gap-3">
            {checklist.map(([name, isMet]) => (
              <li key={name} class={css.check} data-met={isMet}>
                <Icon name={isMet ? 'check' : 'exclamation'} />
                {name}
                <span class="sr-only">{isMet ? 'done' : 'missing'}</span>
              </li>
            ))}
          </ul>
        </div>
        <div class={css.launch}>
          <MainButton
            onClick={() => {
              // Launch first and leave second, so that the home page already finds the site live.
              // On a site that is live already, launchSite returns without resetting the visitors.
              launchSite();
              home();
            }}
          >
            🚀 Launch Now
          </MainButton>
        </div>
      </div>
    </>
  );
}

function Manage({ site: { record, domain, songs } }: { site: Site }) {
  // A launch week that is missing or 0 is shown as a question mark.
  const { visitors, launchWeek } = record;
  // Going home is handed over as a callback instead of being called here, because it must wait for
  // the player's answer. It runs after takeOffline, once the question is confirmed.
  return (
    <>
      <ScreenHeader title="⚙️ Manage" />
      <div class="px-edge pb-4">
        <div class={css.status} data-live>
          <div class="min-w-0">
            <b class="block text-up">🟢 Site is Live</b>
            <span class="small block truncate">
              🔒 <bdi>{domain}</bdi>
            </span>
          </div>
        </div>
        <div class="my-3 grid grid-cols-2 gap-2">
          <Tile figure={formatCompact(visitors)} label="Visitors" />
          <Tile figure={`Wk ${launchWeek || '?'}`} label={inSense('Launched', 'a website')} />
          <Tile figure={songs.length} label="Songs" />
          <Tile figure={formatCompact(state.fans)} label="Fans" />
        </div>
        <div class="grid gap-2">
          <MainButton onClick={() => way.visit('preview')}>View Site</MainButton>
          <PlainButton danger onClick={() => askToTakeOffline(home)}>
            Take Offline
          </PlainButton>
        </div>
      </div>
    </>
  );
}
