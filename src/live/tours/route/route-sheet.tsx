/*
 * Shows a sheet of the pending dates by week, each with the cost of the way to it and a mark where
 * the free week before another region is missing. Rows and total both go through `route`, so they
 * agree, and the state is only read.
 */
import { formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { cvtCountryFlag } from '../../../data/countries';
import { SheetRow } from '../../../ui/sheet-row';
import { openTourSheet } from '../tour-sheet';
import { route, routeCost } from './route';
import { showDate } from './tour-date';

export const openRoute = (): void => openTourSheet('ROUTE & TRAVEL', RouteSheet);

/** Shows the route through the remaining dates. */
function RouteSheet() {
  const { tour, tourDraft } = state;
  // A running tour goes before a draft. With neither, the list is empty and the total is 0.
  const dates = tour.active ? tour.schedule : (tourDraft?.stops ?? []);
  return (
    <>
      <p class="small">
        Travel estimates are game costs. A full rest/travel week is required between regions. Existing
        bookings are not moved automatically.
      </p>
      <div class="card py-1">
        {route(dates).map(({ stop, cost, conflict }) => (
          <SheetRow
            key={stop.id}
            value={`${cvtCountryFlag(stop.countryId)} ${stop.city}`}
            line={`${showDate(stop).long} · ${stop.venue}${conflict ? ' · NEEDS TRAVEL WEEK' : ''}`}
            trailing={formatMoney(cost)}
          />
        ))}
      </div>
      <p class="small">
        Additional route travel: {formatMoney(routeCost(dates))}. Draft costs are included in the launch
        budget.
      </p>
    </>
  );
}
