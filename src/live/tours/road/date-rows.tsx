/*
 * Lays out a tour date as a list row: a narrow date column, the text, and a chevron. `DatedRow` is
 * the frame and takes its text as children, `Place` fills in city and venue, and `DateRow`
 * combines both for the running tour. The frame fills its parent's height, so the list that holds
 * it has to set one.
 */
import type { ComponentChildren } from 'preact';
import { formatNumber } from '../../../core/format';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { cvtCountryFlag } from '../../../data/countries';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { WholeParts } from '../../../ui/whole-parts';
import { showDate } from '../route/tour-date';
import { standingOf } from './dates-shown';
import css from './road.module.css';

/** The row height in pixels. */
export const DATE_ROW = 96;

/**
 * What the frame needs. `DateRow` borrows `stop` and `onClick` from here and works out the date
 * texts itself.
 */
interface RowProps {
  /**
   * The frame reads only its status, to fade a cancelled date.
   */
  stop: TourStop;
  /** The date in two short lines. */
  top: string;
  /**
   * The lower of the two lines, in bold.
   */
  day: string;
  /**
   * Placed inside `RowText`, which is also the element that gets `onClick`.
   */
  children: ComponentChildren;
  onClick: () => void;
}

/** A row that begins with the date. */
export const DatedRow = ({ stop, top, day, children, onClick }: RowProps) => (
  <div class={`relative flex h-full items-center gap-3 ${stop.status === 'cancelled' ? 'opacity-55' : ''}`}>
    <span class={`bar-text ${css.day}`}>
      <span>{top}</span>
      <b>{day}</b>
    </span>
    <RowText onClick={onClick}>{children}</RowText>
    <Icon name="chevron-right" class="text-small text-ink-3" />
  </div>
);

/** "🇫🇷 Paris" and the venue. */
export const Place = ({ stop: { countryId, city, venue } }: { stop: TourStop }) => (
  <>
    <span class="block truncate font-[640] leading-[1.25]">
      {countryId && <span class="sign mr-1.5">{cvtCountryFlag(countryId)}</span>}
      {city}
    </span>
    <span class="small block truncate">{venue}</span>
  </>
);

/** A date of the running tour. */
export function DateRow({ stop, onClick }: Pick<RowProps, 'stop' | 'onClick'>) {
  // One call supplies all three forms of the date: `top` and `day` for the column, `long` for the
  // first text line. The standing below is worked out against the global `state.week` at render
  // time.
  const { top, day, long } = showDate(stop);
  return (
    <DatedRow stop={stop} top={top} day={day} onClick={onClick}>
      <span class="small block truncate">{long}</span>
      <Place stop={stop} />
      <span class="small block max-h-[2lh] overflow-hidden leading-tight [font-stretch:84%]">
        <WholeParts
          of={`${standingOf(stop, state.week)} · ${sentence`${formatNumber(stop.maxCapacity)} open seats`}`}
        />
      </span>
    </DatedRow>
  );
}
