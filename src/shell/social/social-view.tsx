import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { Avatar } from '../../ui/avatar';
import { Figure } from '../../ui/figure';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { type DirectoryRow, isBuilt, type PhoneApp, phoneApps } from '../features';
import { openApp } from '../phone/open-app';
import { influence } from './figures';

/** The Social Hub: the player's total reach, and every app that adds to it. */
export function SocialView() {
  return (
    <div class="custom-scroll h-full px-edge">
      <Reach />
      <div class="social-normal-content">
        <ul class="social-normal-list">
          <Growing onePhone={9}>
            {directory().flatMap((app) =>
              app.row ? (
                <li key={app.keys[0]}>
                  <Row app={app} row={app.row} />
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

/** Apps that exist come first, then those that aren't built yet. */
const directory = (): PhoneApp[] => [
  ...phoneApps().filter(isBuilt),
  ...phoneApps().filter((app) => !isBuilt(app)),
];

function Reach() {
  const shares = phoneApps().map(({ mark, colour, reach }) => ({ mark, colour, people: orZero(reach?.()) }));
  const reach = shares.reduce((total, { people }) => total + people, 0);
  const percent = influence(reach);
  return (
    <header class="pt-2 pb-5">
      <h1 class="label">Total Reach</h1>
      <Figure id="total-reach-display" size={52} class="mt-2.5">
        {formatCompact(reach)}
      </Figure>
      <div class="mt-4 h-1.5 overflow-hidden rounded-full bg-track">
        <div id="influence-bar" class="flex h-full gap-[2px]" style={{ width: `${percent}%` }}>
          {shares.map(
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

function Row({ app, row }: { app: PhoneApp; row: DirectoryRow }) {
  const { keys, mark } = app;
  const { id, name, line } = row;
  const figure = row.figure?.();
  return (
    <button
      id={id}
      type="button"
      class="social-directory-row flex min-h-16 w-full items-center gap-3 py-1.5 text-left active:opacity-60"
      onClick={() => void openApp(keys[0])}
    >
      <span class="social-directory-icon relative">
        <Avatar name={name} picture={`assets/apps/${mark}.png`} size={46} square />
        <i
          id={mark === 'chirp' ? 'x-notif-badge' : undefined}
          class={`absolute -top-0.5 -right-0.5 size-3 rounded-full border-2 border-night bg-hype ${row.hasNews?.() ? '' : 'hidden'}`}
        />
      </span>
      <span class="social-directory-copy min-w-0 flex-1">
        <b class="block truncate font-[640]">{name}</b>
        <span class="small block">{isBuilt(app) ? app.says?.() || line : 'Coming soon'}</span>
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
