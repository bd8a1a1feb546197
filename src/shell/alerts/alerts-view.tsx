/*
 * Draws the list of past notices and marks them as seen. The rows come from `state.alerts`, which
 * `recordAlert` fills even when notices are switched off. Each row takes its icon and tint from
 * the notice's type, and its buttons from `waysOnFrom`. While the screen is open, it keeps setting
 * `unseenAlerts` back to false.
 */
import { useEffect } from 'preact/hooks';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { EmptyState } from '../../ui/empty-state';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { useLive } from '../../ui/use-live';
import { noticeTitle } from '../overlays/notice-title';
import { unseenAlerts } from './alert-history';
import { clearAlerts, waysOnFrom } from './alerts';

/**
 * By the `type` of a notice. The tint reaches the tile's style as the variable `--tint`.
 */
const TILES: Record<string, [icon: string, tint: string]> = {
  success: ['check', 'var(--color-up)'],
  error: ['exclamation', 'var(--color-down)'],
  warning: ['lock', 'var(--color-gold)'],
  locked: ['lock', 'var(--color-gold)'],
  info: ['bell', 'var(--color-ink-2)'],
};

/** Everything the player was told lately, newest first. */
export function AlertsView() {
  // Notices that arrive while the player is on this screen count as seen.
  const isUnseen = useLive(unseenAlerts);
  // Depends on `isUnseen` so that it runs again when a notice sets the flag to true. With an empty
  // list it would run only on opening, and a later notice would leave the badge on.
  useEffect(() => unseenAlerts.set(false), [isUnseen]);
  const { alerts } = state;

  return (
    <Page
      title="Alerts"
      trailing={
        alerts.length > 0 && (
          <button
            type="button"
            class="finger text-[14px] font-semibold text-violet-light"
            onClick={clearAlerts}
          >
            Clear All
          </button>
        )
      }
      id="alerts-content"
    >
      {alerts.length === 0 ? (
        <EmptyState icon="bell-slash" title="No Alerts">
          Your notification center is empty.
        </EmptyState>
      ) : (
        <ul class="divide-y divide-line">
          <Growing onePhone={14}>
            {alerts.map((alert) => (
              <AlertRow key={alert.id} alert={alert} />
            ))}
          </Growing>
        </ul>
      )}
    </Page>
  );
}

/**
 * A notice can have no button, one or two. The label can serve as the key because `waysOnFrom`
 * never returns the same way twice for one notice.
 */
function AlertRow({ alert }: { alert: Alert }) {
  // A type without an entry in `TILES` gets the bell of `info`, so that entry has to stay.
  const [icon, tint] = TILES[alert.type] ?? TILES.info!;
  return (
    <li class="flex gap-3 py-3.5">
      <span class="icon-tile" style={{ '--tint': tint }}>
        <Icon name={icon} />
      </span>
      <div class="min-w-0 flex-1">
        <div class="flex items-baseline gap-3">
          <h2 class="min-w-0 flex-1 text-body leading-snug font-semibold break-words">
            {noticeTitle(alert.title)}
          </h2>
          <time class="shrink-0 text-label font-semibold tracking-wider text-ink-3 uppercase">
            {alert.time}
          </time>
        </div>
        {alert.msg && <p class="mt-0.5 text-[13px] leading-snug break-words text-ink-2">{alert.msg}</p>}
        {waysOnFrom(alert).map((way) => (
          <button
            key={way.label}
            type="button"
            class="finger mt-2.5 mr-2 inline-flex h-8 items-center gap-1.5 rounded-full bg-violet-soft px-3 text-small font-semibold text-violet-light"
            onClick={way.open}
          >
            <Icon name={way.icon} />
            {way.label}
          </button>
        ))}
      </div>
    </li>
  );
}
