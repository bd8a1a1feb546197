/*
 * Draws the Social Hub: a header with the total reach and a bar, then one entry for each app that
 * has a `row`. The stored layout picks one of three components, which take the same `EntryProps`
 * and can therefore stand in for each other. Names, figures and news come from `phoneApps()`, and
 * tapping an entry opens the app by its first key. Apps without a `row` are left out of the list,
 * but their people still count towards the reach.
 */
import { formatCompact } from '../../core/format';
import { Avatar } from '../../ui/avatar';
import { Figure } from '../../ui/figure';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { type DirectoryRow, type PhoneApp, phoneApps } from '../features';
import { openApp } from '../phone/open-app';
import { influence, reachInSocialHub, reachOfApps } from './figures';
import { socialLayout } from './layout';
import css from './social.module.css';

/** The Social Hub: the player's total reach, and every app that adds to it. */
export function SocialView() {
  const layout = socialLayout();
  // Needs one component for each key of `SOCIAL_LAYOUTS`. As the component itself changes with the
  // layout, Preact mounts the entries anew when the player picks another one.
  const Entry = { default: Row, bento: Tile, grid: AppIcon }[layout];
  return (
    <div class="custom-scroll h-full px-edge">
      <Reach />
      <div class="social-normal-content">
        <ul class={`social-normal-list ${css[layout] ?? ''}`}>
          <Growing onePhone={9}>
            {phoneApps().flatMap((app) =>
              app.row ? (
                <li key={app.keys[0]}>
                  <Entry app={app} row={app.row} />
                </li>
              ) : (
                []
              ),
            )}
          </Growing>
        </ul>
      </div>
    </div>
  );
}

/**
 * The width of the bar shows how far the player has come, and its colours show which apps the
 * people are in. With 20 million in one app and 10 million in another, the bar is 30% wide and
 * split two to one by `flexGrow`. Apps without people get no segment, since an empty one would
 * still add a gap of 2px.
 */
function Reach() {
  // Sums up the same `reachOfApps()` that the segments are drawn from, so the number and the bar
  // agree.
  const reach = reachInSocialHub();
  // A whole number from 0 to 100, so a small reach can round down to nothing: 400,000 people give
  // 0%.
  const percent = influence(reach);
  return (
    <header class="pt-2 pb-5">
      <h1 class="sr-only">Social</h1>
      <h2 class="label">Total Reach</h2>
      <Figure id="total-reach-display" size={52} class="mt-2.5">
        {formatCompact(reach)}
      </Figure>
      <p class="mt-2">Post about a song, and your followers will stream it.</p>
      <div class="mt-4 h-1.5 overflow-hidden rounded-full bg-track">
        <div id="influence-bar" class="flex h-full gap-[2px]" style={{ width: `${percent}%` }}>
          {reachOfApps().map(
            ({ mark, colour, people }) =>
              people > 0 && <i key={mark} style={{ flexGrow: people, background: colour }} />,
          )}
        </div>
      </div>
      <p class="small mt-2">
        {reach === 0 && 'No followers yet. Your first release will change that.'}
        {reach > 0 && percent < 100 && (
          <>
            <b class="text-ink">{percent}%</b> of the way to 100 million
          </>
        )}
        {percent >= 100 && 'More than 100 million across all apps'}
      </p>
    </header>
  );
}

interface EntryProps {
  app: PhoneApp;
  /**
   * The same object as `app.row`, which is optional. `SocialView` has already checked it, so
   * passing it separately spares the entries another check.
   */
  row: DirectoryRow;
}

function Row({ app, row }: EntryProps) {
  const { keys } = app;
  const { id, name } = row;
  // `figure` is a function, called at each drawing so that the number is current. An app without
  // one gets no column on the right, and the name takes up the room.
  const figure = row.figure?.();
  return (
    <button
      id={id}
      type="button"
      class="social-directory-row flex min-h-16 w-full items-center gap-3 py-1.5 text-left active:opacity-60"
      onClick={() => void openApp(keys[0])}
    >
      <Mark app={app} row={row} size={46} />
      <span class="social-directory-copy min-w-0 flex-1">
        <b class="block truncate font-[640]">{name}</b>
        <span class="small block">{row.line}</span>
      </span>
      {figure && (
        <span class="social-directory-stat bar-text text-right">
          <b id={figure.id} class="block font-[700]">
            {figure.text}
          </b>
          <span class="small block text-ink-3">{figure.unit}</span>
        </span>
      )}
      <Icon name="chevron-right" class="text-label text-ink-3" />
    </button>
  );
}

/** The app's icon, with a dot if there is news. */
const Mark = ({ app: { mark }, row, size }: EntryProps & { size: number }) => (
  <span class="social-directory-icon relative">
    <Avatar name={row.name} picture={`assets/apps/${mark}.png`} size={size} square />
    <i
      id={mark === 'chirp' ? 'x-notif-badge' : undefined}
      class={`absolute -top-0.5 -right-0.5 size-3 rounded-full border-2 border-night bg-hype ${row.hasNews?.() ? '' : 'hidden'}`}
    />
  </span>
);

/** For the dashboard of widgets. */
function Tile({ app, row }: EntryProps) {
  // Called once and kept, because the number and its unit must come from the same reading. The
  // app's colour reaches the stylesheet as `--app`, with a neutral ink colour for apps that have
  // none.
  const figure = row.figure?.();
  return (
    <button
      id={row.id}
      type="button"
      class={css.tile}
      style={{ '--app': app.colour ?? 'var(--color-ink-3)' }}
      onClick={() => void openApp(app.keys[0])}
    >
      <span class="flex w-full items-start justify-between gap-2">
        <Mark app={app} row={row} size={38} />
        {figure && (
          <span class="min-w-0 flex-1 text-end">
            <Figure id={figure.id} size={20}>
              {figure.text}
            </Figure>
            <span class="small block">{figure.unit}</span>
          </span>
        )}
      </span>
      <span class="mt-auto block w-full pt-3">
        <b class="block truncate font-[680]">{row.name}</b>
        <span class="small line-clamp-2">{row.line}</span>
      </span>
    </button>
  );
}

/** For the drawer, which shows icons and names alone. */
const AppIcon = ({ app, row }: EntryProps) => (
  <button id={row.id} type="button" class={css.icon} onClick={() => void openApp(app.keys[0])}>
    <Mark app={app} row={row} size={60} />
    <span class="small line-clamp-2">{row.name}</span>
  </button>
);
