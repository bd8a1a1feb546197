/*
 * Opens a date of the running tour in a bottom sheet, with different contents depending on whether
 * the show left a ledger. Both openers find the date through `dateWith` and do nothing if it isn't
 * there. A report gets the stop itself, while the details get just the id and look the stop up
 * again on each render. Below the details come ticket figures, the controls if the show is still
 * pending, and the follow-up buttons.
 */
import { formatMoney, formatNumber } from '../../../../core/format';
import { sameId } from '../../../../core/ids';
import { isPending, isPlayed, type TourStop } from '../../../../core/record/tour-stop';
import { state } from '../../../../core/state';
import { cvtCountryFlag } from '../../../../data/countries';
import { inLanguage } from '../../../../i18n/in-language';
import { FigureTile } from '../../../../ui/figure-tile';
import { SheetRow } from '../../../../ui/sheet-row';
import { showDate } from '../../route/tour-date';
import { soldSoFar } from '../../tickets/inventory';
import { openTourSheet } from '../../tour-sheet';
import { countryName } from '../../venues/venue-catalogue';
import { DateControls, MoreForDate } from './date-controls';
import { ShowReport } from './show-report';

/**
 * Finds a date by id in the schedule. It gives undefined both when no tour is active and when no
 * date matches, so callers need a single check. Ids are compared with `sameId` because they arrive
 * here as unknown.
 */
const dateWith = (id: unknown): TourStop | undefined => {
  const { tour } = state;
  return tour.active ? tour.schedule.find((date) => sameId(date.id, id)) : undefined;
};

/** Opens the report of a show that was just played. */
export function openReport(id: unknown): void {
  // Doesn't check for a ledger, and `ShowReport` draws nothing without one, so call this once the
  // show has been settled.
  const stop = dateWith(id);
  if (stop) openTourSheet('SHOW REPORT', ShowReport, { stop });
}

/** Opens a date of the running tour: what can be changed before the show, or its report. */
export function openDate(id: unknown): void {
  const stop = dateWith(id);
  if (!stop) return;
  // The ledger decides, not the status. A played show without a ledger has no figures to report,
  // so it goes to the details, which show its saved net.
  if (stop.ledger) openTourSheet('SHOW REPORT', PlayedDate, { stop });
  else openTourSheet(`${inLanguage(stop.city)} / SHOW DETAILS`, Details, { id });
}

/**
 * The plain report plus the follow-up buttons. `openReport` uses the report without them.
 */
const PlayedDate = ({ stop }: { stop: TourStop }) => (
  <>
    <ShowReport stop={stop} />
    <MoreForDate stop={stop} />
  </>
);

function Details({ id }: { id: unknown }) {
  // Looked up on each render, so the sheet goes blank if the tour ends or the date disappears
  // while it is open.
  const stop = dateWith(id);
  if (!stop) return null;
  // Without a stored venue maximum, the seats on sale stand in for it: 800 seats then read as 800
  // of 800.
  const { venue, countryId, maxCapacity, venueCapacity = maxCapacity } = stop;
  // Ends with its own separator, so a stop without a country starts directly with the date.
  const where = countryId ? `${cvtCountryFlag(countryId)} ${countryName(countryId)} · ` : '';
  return (
    <>
      <section>
        <p class="small">
          {where}
          {showDate(stop).long}
        </p>
        <p class="title py-1">{venue}</p>
        <p class="small">
          {formatNumber(maxCapacity)} open seats / {formatNumber(venueCapacity)} venue maximum
        </p>
      </section>
      {isPlayed(stop) ? (
        <p class="small">
          Legacy show: saved net {formatMoney(stop.netEarnings)}. Itemized costs were not recorded.
        </p>
      ) : (
        <Tickets stop={stop} />
      )}
      {isPending(stop) && <DateControls stop={stop} />}
      {stop.status === 'cancelled' && (
        <p class="small">
          Cancelled date. Refunds held by promoter: {formatMoney(stop.inventory?.refunded)}. Prepaid booking
          and crew costs are not refunded.
        </p>
      )}
      <MoreForDate stop={stop} />
    </>
  );
}

function Tickets({ stop }: { stop: TourStop }) {
  // No result has two meanings below. Without an inventory the legacy note appears. With an
  // inventory nothing is drawn.
  const tickets = soldSoFar(stop);
  if (!tickets) {
    return (
      !stop.inventory && (
        <p class="small">Legacy ticket inventory was not recorded. Your saved booking remains playable.</p>
      )
    );
  }
  // The percentage divides by at least 1, so a capacity of 0 gives 0% and not NaN; 450 sold of 600
  // gives 75%. In the rows, an override of 0 counts as no override and the line's own price shows.
  const { lines, ticketsSold, ticketGross, capacity } = tickets;
  return (
    <>
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Sold" figure={formatNumber(ticketsSold)} />
        <FigureTile
          label="Sell-through"
          figure={`${Math.round((100 * ticketsSold) / Math.max(1, capacity))}%`}
        />
        <FigureTile label="Receipts held" figure={formatMoney(ticketGross)} />
      </div>
      <div class="card py-1">
        {lines.map(({ id, name, sold, capacity: seats, price }) => (
          <SheetRow
            key={id}
            value={name}
            line={`${formatNumber(sold)} sold · ${formatNumber(seats - sold)} available`}
            trailing={`$${formatNumber(stop.priceOverrides?.[id] || price)}`}
          />
        ))}
      </div>
    </>
  );
}
