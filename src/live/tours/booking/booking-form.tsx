/*
 * Shows a form for one date, where each choice narrows the next: search, country, city, type and
 * venue. The state holds only what the player wished for; what is really selected is worked out
 * from it in each render. The result goes to bookNight, which does the checking, so the form
 * itself may hold an impossible night. The same form serves a plan and a running tour, with
 * different buttons and a different end.
 */
import { useState } from 'preact/hooks';
import { searchedBy } from '../../../common/search';
import { formatNumber } from '../../../core/format';
import { inBothLanguages, inSense } from '../../../i18n/in-language';
import { openExternalLink } from '../../../platform/links';
import { closeBottomSheet } from '../../../shell/overlays/sheet';
import { MainButton } from '../../../ui/main-button';
import { NumberField } from '../../../ui/number-field';
import { PlainButton } from '../../../ui/plain-button';
import { SearchField } from '../../../ui/search-field';
import { SelectField } from '../../../ui/select-field';
import { WeekStepper } from '../route/week-stepper';
import { openTourSheet } from '../tour-sheet';
import { type TourVenue, VENUE_TYPES } from '../venues/venue';
import { countryName, tourVenues, venueWithId } from '../venues/venue-catalogue';
import { bookNight } from './book-night';
import { openRouteBuilder } from './route-sheets';
import { type BookingMode, type BookingTarget, logistics, openCountries, targetOf } from './target';

/**
 * What the form starts with. Later changes to these props have no effect, as they are only read
 * into the first state.
 */
interface Given {
  /** The form begins with this venue, for another night in the same place. */
  venueId?: string;
  /**
   * Belongs to the venue above. If the player picks another one, the form proposes all seats of
   * that venue instead.
   */
  seats?: number;
  /**
   * A week before the earliest possible one is raised to it.
   */
  week?: number;
}

interface BookingFormProps extends Given {
  mode: BookingMode;
}

/** Adds dates to the running tour. */
export const openBooking = (given: Given = {}): void =>
  openTourSheet('Add dates / countries', BookingForm, { mode: 'active', ...given });

/** What was chosen before stays chosen as long as it is in the list. */
const kept = (wish: string, list: readonly string[]): string =>
  list.includes(wish) ? wish : (list[0] ?? '');

/** Books one date: its place, its open seats and its week. */
export function BookingForm({ mode, venueId, seats, week: givenWeek }: BookingFormProps) {
  // Can be empty, but the form returns for that only below the hooks, because hooks must run in
  // the same order in every render.
  const target = targetOf(mode);
  const [search, setSearch] = useState('');
  // These are wishes, not the selection. They may name a city or venue that is not in the current
  // lists.
  const [wish, setWish] = useState(() => {
    const { countryId = '', city = '', id = '' } = venueWithId(venueId) ?? {};
    return { country: countryId, city, type: 'all', venue: id };
  });
  // The seats are stored with their venue, so a number typed for one hall is not carried over to
  // another. Null stands for an emptied field.
  const [open, setOpen] = useState<{ venue: string; seats: number | null }>({
    venue: venueId ?? '',
    seats: seats ?? null,
  });
  const [wishedWeek, setWeek] = useState(givenWeek ?? 0);
  if (!target) return null;

  const finds = searchedBy(search);
  const countries = openCountries(target).filter((code) => finds(inBothLanguages(countryName(code))));
  // If the search hides the wished country, the first one found is shown in its place. The wish
  // stays untouched, so clearing the search brings the earlier country back.
  const country = kept(wish.country, countries);
  const here = tourVenues.filter(({ countryId }) => countryId === country);
  // A city with several venues appears once, in the order of the catalogue.
  const cities = [...new Set(here.map(({ city }) => city))];
  const city = kept(wish.city, cities);
  // The type narrows only the venues, not the cities. A city can therefore end up with no venue,
  // and the list then shows a hint.
  const halls = here.filter((hall) => hall.city === city && (wish.type === 'all' || hall.type === wish.type));
  const venue = venueWithId(
    kept(
      wish.venue,
      halls.map(({ id }) => id),
    ),
  );
  // Every other venue opens all its seats.
  const openSeats = venue && open.venue === venue.id ? open.seats : (venue?.cap ?? null);
  // Applied in each render, so the week also moves on when the earliest week does. A wish of 0
  // with an earliest week of 12 gives 12.
  const week = Math.max(wishedWeek, target.earliestWeek);
  const book = () => {
    // An emptied seats field is sent as 0, which bookNight refuses, just as it refuses a missing
    // venue.
    bookNight(mode, { venue, week, seats: openSeats ?? 0 });
    // For a plan the form stays open for the next night. A refused booking does not get this far,
    // so the sheet stays open with its choices.
    if (mode === 'active') closeBottomSheet();
  };
  return (
    <section class="grid grid-cols-1 gap-3">
      <SearchField id="te-country-search" label="Search countries" value={search} onInput={setSearch} />
      <SelectField
        id="te-country"
        label={inSense('Country', 'nation')}
        options={countries.map((code) => [code, countryName(code)])}
        value={country}
        onChange={(next) => setWish({ ...wish, country: next })}
      />
      <div class="flex gap-3 large-text:flex-col">
        <SelectField
          id="te-city"
          label="City"
          options={cities.map((name) => [name, name])}
          value={city}
          onChange={(next) => setWish({ ...wish, city: next })}
        />
        <SelectField
          id="te-type"
          label="Venue type"
          options={[['all', 'All venues'], ...VENUE_TYPES]}
          value={wish.type}
          onChange={(next) => setWish({ ...wish, type: next })}
        />
      </div>
      <SelectField
        id="te-venue"
        label="Venue"
        options={
          halls.length > 0
            ? halls.map(({ id, name }) => [id, name])
            : [['', 'No venue of this type. Choose another type.']]
        }
        value={venue?.id ?? ''}
        onChange={(next) => setWish({ ...wish, venue: next })}
      />
      <NumberField
        id="te-capacity"
        label="Open seats"
        keepsParts
        value={openSeats}
        onChange={(next) => venue && setOpen({ venue: venue.id, seats: next })}
      />
      <Quote mode={mode} target={target} venue={venue} />
      <WeekStepper
        id="te-week"
        label="Game week"
        week={week}
        earliest={target.earliestWeek}
        onChange={setWeek}
      />
      {mode === 'draft' ? (
        <PlainButton icon="plus" onClick={book}>
          Add this night
        </PlainButton>
      ) : (
        <MainButton icon="plus" onClick={book}>
          Book this night
        </MainButton>
      )}
      <PlainButton icon="route" onClick={() => openRouteBuilder(mode)}>
        Build a route
      </PlainButton>
    </section>
  );
}

interface QuoteProps {
  mode: BookingMode;
  target: BookingTarget;
  venue: TourVenue | undefined;
}

/**
 * Tells what the chosen venue costs and where its capacity comes from. It doesn't know the week,
 * so the additional travel in nightPrice is not part of these numbers.
 */
function Quote({ mode, target, venue }: QuoteProps) {
  if (!venue) {
    return (
      <p id="te-booking-cost" class="small">
        No venue selected.
      </p>
    );
  }
  // The basis and the source are optional: without a basis the capacity is called an estimate, and
  // without a source there is no button.
  const { cap, extraCost, capacityBasis, source } = venue;
  // Logistics appear only for a running tour, which pays when it books. A plan pays at the launch,
  // so it shows the booking cost alone.
  return (
    <p id="te-booking-cost" class="small">
      Maximum: {formatNumber(cap)} seats · Booking ${formatNumber(extraCost)}
      {mode === 'active' && ` + logistics $${formatNumber(logistics(target, venue))}`} ·{' '}
      {capacityBasis
        ? `Sourced maximum: ${capacityBasis}`
        : 'Existing catalog: game capacity estimate, not verified concert configuration'}
      {source && (
        <button type="button" class="finger ml-2 text-violet-light" onClick={() => openExternalLink(source)}>
          Venue source
        </button>
      )}
    </p>
  );
}
