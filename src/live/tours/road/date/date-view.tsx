/*
 * Shows one date of the running tour as a full page, picking between three states: no such date, a
 * settled show, and everything else. The first two return early, so the code after them can rely
 * on a stop without a ledger. That last state covers upcoming, cancelled and legacy played shows,
 * which differ in the blocks shown under the hall. The stop is read from the global state on each
 * render, and the button that performs the show appears only when the date is due on the road.
 */
import { formatMoney, formatNumber } from '../../../../core/format';
import { sameId } from '../../../../core/ids';
import { open } from '../../../../core/page';
import { isDue, isPending, isPlayed, type TourStop } from '../../../../core/record/tour-stop';
import { state } from '../../../../core/state';
import { goBack } from '../../../../shell/router/path';
import { DockedPage } from '../../../../ui/docked-page';
import { EmptyState } from '../../../../ui/empty-state';
import { FigureTile } from '../../../../ui/figure-tile';
import { MainButton } from '../../../../ui/main-button';
import { PlainButton } from '../../../../ui/plain-button';
import { SectionTitle } from '../../../../ui/section-title';
import { SheetRow } from '../../../../ui/sheet-row';
import { justPlayed } from '../../night/night';
import { whyNotPlay } from '../../night/why-not-play';
import { showDate } from '../../route/tour-date';
import { soldSoFar } from '../../ticket-sales';
import { countryFlag, countryName } from '../../venues/venue-catalogue';
import { DateControls, openAnotherNight } from './date-controls';
import { ShowReport } from './show-report';

/** A date of the running tour: its settings before the show, and its report afterwards. */
export function DateView({ id }: { id: string }) {
  // The tour comes from the global state and just the id comes from the page's address or opener,
  // so the page must cope with an id that no longer matches.
  const { tour } = state;
  // False without an active tour and undefined without a match. `sameId` does the comparison, as
  // the page's id is a string.
  const stop = tour.active && tour.schedule.find((date) => sameId(date.id, id));
  // `tour.active` is tested again although `stop` already implies it, which lets TypeScript narrow
  // `tour` for the rest of the function.
  if (!tour.active || !stop) {
    return (
      <DockedPage title="Show details">
        <EmptyState icon="ticket" title="This tour is over." />
      </DockedPage>
    );
  }
  const { city, countryId } = stop;
  // The ledger is the sign of a settled show. Past this block a show can still count as played,
  // but then it has no itemized figures, and the page gives its saved net instead.
  if (stop.ledger) {
    return (
      <DockedPage
        title="Show report"
        line={`${city} · Week ${stop.showWeek}`}
        dock={<MainButton onClick={goBack}>Back to tour</MainButton>}
      >
        <ShowReport
          stop={stop}
          tour={tour}
          won={justPlayed.value?.stopId === stop.id ? justPlayed.value : null}
          hadStand={tour.setup.merch}
        />
        <div class="pt-4">
          <PlainButton icon="plus" onClick={() => openAnotherNight(stop)}>
            Add another night here
          </PlainButton>
        </div>
      </DockedPage>
    );
  }
  // Both parts are needed: a date can be due while the tour is in another phase, and then there is
  // no button. False as the dock leaves it empty.
  const isTonight = tour.phase === 'on_road' && isDue(stop, state.week);
  // Carries its own trailing separator, so a stop without a country doesn't begin with a stray
  // dot.
  const where = countryId ? `${countryFlag(countryId)} ${countryName(countryId)} · ` : '';
  return (
    <DockedPage
      title={`${city} / Show details`}
      line={`${where}${showDate(stop).long}`}
      dock={isTonight && <PlayNow stop={stop} />}
    >
      <Hall stop={stop} />
      {isPlayed(stop) ? (
        <p class="small pt-3">
          Legacy show: saved net {formatMoney(stop.netEarnings)}. Itemized costs were not recorded.
        </p>
      ) : (
        <Tickets stop={stop} />
      )}
      {isPending(stop) && <DateControls tour={tour} stop={stop} />}
      {stop.status === 'cancelled' && (
        <p class="small py-3">
          Cancelled date. Refunds held by promoter: {formatMoney(stop.inventory?.refunded)}. Prepaid booking
          and crew costs are not refunded.
        </p>
      )}
      {!isPending(stop) && (
        <PlainButton icon="plus" onClick={() => openAnotherNight(stop)}>
          Add another night here
        </PlainButton>
      )}
    </DockedPage>
  );
}

/**
 * `whyNotPlay` is asked on each render and its answer goes to the button as the obstacle. The
 * button sends only the id on to `performTourStop`.
 */
const PlayNow = ({ stop: { id } }: { stop: TourStop }) => (
  <MainButton icon="microphone" obstacle={whyNotPlay(id)} onClick={() => open('performTourStop', { id })}>
    Perform this show
  </MainButton>
);

function Hall({ stop }: { stop: TourStop }) {
  // The default applies only when the venue maximum is undefined. A booking with 500 seats and no
  // stored maximum reads as 500 of 500.
  const { venue, maxCapacity, venueCapacity = maxCapacity } = stop;
  return (
    <section class="py-3">
      <p class="figure text-[24px] leading-[1.1]! text-balance">{venue}</p>
      <p class="small pt-1.5">
        {formatNumber(maxCapacity)} open seats / {formatNumber(venueCapacity)} venue maximum
      </p>
    </section>
  );
}

function Tickets({ stop }: { stop: TourStop }) {
  // Has to be checked before use, since a stop may have no recorded sales.
  const tickets = soldSoFar(stop);
  // A cancelled date without sales figures shows nothing here, because the note says that the
  // booking remains playable.
  if (!tickets) {
    return (
      stop.status !== 'cancelled' && (
        <p class="small pt-3">
          Legacy ticket inventory was not recorded. Your saved booking remains playable.
        </p>
      )
    );
  }
  // `capacity` is the total for the show, and each line has its own, renamed `seats` below.
  // Sell-through uses the total with a floor of 1, so 0 of 0 gives 0%, and 300 of 400 gives 75%.
  // Seats available are counted per line: 200 seats with 150 sold leave 50. The price shown is the
  // stop's override for that line, or the line's own price if the override is missing or 0.
  const { lines, ticketsSold, ticketGross, capacity } = tickets;
  return (
    <>
      <div class="grid grid-cols-3 gap-2 pt-2">
        <FigureTile label="Sold" figure={formatNumber(ticketsSold)} />
        <FigureTile
          label="Sell-through"
          figure={`${Math.round((100 * ticketsSold) / Math.max(1, capacity))}%`}
        />
        <FigureTile label="Receipts held" figure={formatMoney(ticketGross)} />
      </div>
      <SectionTitle title="Tickets" aside="price now" />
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
