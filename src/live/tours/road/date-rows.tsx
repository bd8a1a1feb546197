import { formatMoney } from '../../../core/format';
import { isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { showDate } from '../route/tour-date';
import { shareSold } from '../ticket-sales';
import { countryFlag } from '../venues/venue-catalogue';
import { standingOf } from './dates-shown';
import css from './road.module.css';

interface DateRowProps {
  stop: TourStop;
  onClick: () => void;
}

/** The row height in pixels. */
export const DATE_ROW = 78;

/** A date of a tour, with its place and the number of visitors. */
export function DateRow({ stop, onClick }: DateRowProps) {
  const { city, venue, countryId, status, netEarnings = 0 } = stop;
  const { top, day } = showDate(stop);
  const isCancelled = status === 'cancelled';
  return (
    <div class={`relative flex h-full items-center gap-3 ${isCancelled ? 'opacity-55' : ''}`}>
      <span class={`bar-text ${css.day}`}>
        <span>{top}</span>
        <b>{day}</b>
      </span>
      <RowText onClick={onClick}>
        <span class="flex items-baseline justify-between gap-3 leading-[1.25]">
          <span class="min-w-0 truncate font-[640]">
            {countryId && <span class="sign mr-1.5">{countryFlag(countryId)}</span>}
            {city}
          </span>
          {isPlayed(stop) && (
            <b class={`bar-text text-[14px] ${netEarnings < 0 ? 'text-down' : 'text-up'}`}>
              {formatMoney(netEarnings)}
            </b>
          )}
        </span>
        <span class="small block truncate">{venue}</span>
        <span class="small block truncate">{standingOf(stop, state.week)}</span>
        {!isCancelled && <ProgressBar value={shareSold(stop)} class="mt-1 h-[3px]!" />}
      </RowText>
      <Icon name="chevron-right" class="text-small text-ink-3" />
    </div>
  );
}
