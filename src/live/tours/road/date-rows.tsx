import { formatMoney } from '../../../core/format';
import { isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { showDate } from '../route/tour-date';
import { countryFlag } from '../venues/venue-catalogue';
import { standingOf } from './dates-shown';
import css from './road.module.css';
import { shareSold } from './ticket-sales';

interface DateRowProps {
  stop: TourStop;
  /** A month and its week. Older careers know less. */
  day?: { top: string; day: string };
  onClick: () => void;
}

export function shortDate(stop: TourStop) {
  const { top, day } = showDate(stop);
  return { top: stop.scheduledWeek ? top.slice(0, 3) : top, day };
}

/** In pixels, for lists. */
export const DATE_ROW = 78;

/** One night of a tour: when, where, and how many come. */
export function DateRow({ stop, day = shortDate(stop), onClick }: DateRowProps) {
  const { city, venue, countryId, status, netEarnings = 0 } = stop;
  const isCancelled = status === 'cancelled';
  return (
    <div class={`relative flex h-full items-center gap-3 ${isCancelled ? 'opacity-55' : ''}`}>
      <span class={`bar-text ${css.day}`}>
        <span>{day.top}</span>
        <b>{day.day}</b>
      </span>
      <RowText onClick={onClick}>
        <span class="block truncate font-[640] leading-[1.25]">
          {countryId && <span class="sign mr-1.5">{countryFlag(countryId)}</span>}
          {city}
        </span>
        <span class="small block truncate">{venue}</span>
        <span class="small block truncate">{standingOf(stop, state.week)}</span>
        {!isCancelled && <ProgressBar value={shareSold(stop)} class="mt-1 h-[3px]!" />}
      </RowText>
      {isPlayed(stop) && (
        <b class={`bar-text text-[14px] ${netEarnings < 0 ? 'text-down' : 'text-up'}`}>
          {formatMoney(netEarnings)}
        </b>
      )}
      <Icon name="chevron-right" class="text-small text-ink-3" />
    </div>
  );
}
