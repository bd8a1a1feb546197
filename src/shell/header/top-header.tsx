/*
 * Draws the bar with the player's picture, cash, net worth, date, energy and alerts. The figures
 * are read from `state` and the energy helpers on each render, and a revision counter tells the
 * bar when to render again. Tapping the picture, the money or the bell leads on to changing the
 * picture, the finance page or the alerts.
 */
import { monthAndYear, weekOfMonth } from '../../core/calendar';
import { energyShare, energyText } from '../../core/energy';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { unseenAlerts } from '../alerts/alert-history';
import { displayRevision } from '../revision';
import { switchView } from '../router/switch-view';
import { changeAvatar } from '../social/change-avatar';

/** The bar at the top, always visible: name, money and date. */
export function TopHeader({ isCovered }: { isCovered: boolean }) {
  // The result isn't used: the call is there so that the bar renders again when the revision
  // changes. Without it, cash and date could stay at old values.
  useLive(displayRevision);
  // A covered bar gets the class `is-away` but stays in the document. The Finance button has no
  // content and lies over the money and date, so a tap on either opens the same page.
  return (
    <header id="game-top-header" class={`top-header bar-text ${isCovered ? 'is-away' : ''}`}>
      <button type="button" aria-label="Change your picture" class="rounded-full" onClick={changeAvatar}>
        <Avatar id="header-avatar-img" name={state.name} picture={state.avatar} size={40} ring />
      </button>
      <div class="relative min-w-0 flex-1">
        {/* The net worth wraps to a hidden line if there is no room for it beside the cash. */}
        <p class="flex h-[1.1em] flex-wrap items-baseline gap-x-1.5 gap-y-4 overflow-hidden text-[22px] leading-[1.1]">
          <span class="figure">
            <Dollars id="cash-display" of={state.cash} />
          </span>
          <span class="small">
            <Dollars id="net-worth-display" of={state.netWorth} /> net
          </span>
        </p>
        <p
          id="current-date"
          class="mt-1 flex items-center gap-2 text-label font-semibold whitespace-nowrap text-ink-2"
        >
          {monthAndYear(state.date)}
          <WeekDots week={weekOfMonth(state.week)} />
        </p>
        <button
          type="button"
          aria-label="Finance"
          class="absolute inset-x-0 -inset-y-1 rounded-tile"
          onClick={() => open('finance')}
        />
      </div>
      <p class="relative flex h-8 items-center gap-1.5 rounded-full border border-line bg-stage px-2.5 pb-0.5 text-[13px] font-bold">
        <Icon name="bolt" class="text-gold" />
        <span class="sr-only">Energy</span>
        <span id="energy-display">{energyText()}</span>
        <i class="absolute inset-x-2.5 bottom-1 h-[2px] overflow-hidden rounded-full bg-track">
          <i
            id="header-energy-bar"
            class="block h-full rounded-full bg-gold"
            style={{ width: `${energyShare()}%` }}
          />
        </i>
      </p>
      <AlertsButton />
    </header>
  );
}

/**
 * Subscribes to the alerts by itself, so a new one can update the bell without rendering the whole
 * bar.
 */
function AlertsButton() {
  const isNew = useLive(unseenAlerts);
  // The badge is just a visual mark, so the hidden text has to say the same in words. Both depend
  // on `isNew`.
  return (
    <button type="button" class="top-header-alerts finger" onClick={() => switchView('alerts')}>
      <Icon name="bell" />
      <span class="sr-only">{isNew ? 'New notifications' : 'Notifications'}</span>
      <i id="alerts-badge" class={isNew ? '' : 'hidden'} />
    </button>
  );
}

/**
 * `week` runs from 1 to 4, and 3 lights the third dot. A number outside that range would light
 * none.
 */
function WeekDots({ week }: { week: number }) {
  // As an `img` with a label, the four dots are read out as one phrase, such as "Week 3 of 4".
  return (
    <span
      role="img"
      aria-label={sentence`Week ${week} of 4`}
      class="flex h-2.5 items-center gap-1 border-track border-l pl-2"
    >
      {[1, 2, 3, 4].map((dot) => (
        <i key={dot} class={`h-[3px] w-3 rounded-full ${dot === week ? 'bg-violet' : 'bg-track'}`} />
      ))}
    </span>
  );
}

/** An amount whose digits stand in an element of their own. */
function Dollars({ id, of }: { id: string; of: number }) {
  // Relies on a single `$` in the text. "-$500" gives "-" and "500", and "$500" gives an empty
  // sign, so the element with the id holds the digits without sign or currency.
  const [sign, digits] = formatMoney(of).split('$');
  return (
    <>
      {sign}$<span id={id}>{digits}</span>
    </>
  );
}
