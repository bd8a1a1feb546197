/*
 * Shows a searchable list of the venues that a tour can reach, and a dock for booking the chosen
 * one. The target decides which countries are open, and the city of its last date decides the
 * order. Type and search then filter this sorted list without sorting it again. If nothing is
 * left, the search is repeated over all venues to explain whether the tour's reach is the reason,
 * and a plan can be widened on the spot.
 */
import { useMemo, useState } from 'preact/hooks';
import { formatCompact, formatMoney, theCountry } from '../../../core/format';
import { plainText } from '../../../core/plain-text';
import { state } from '../../../core/state';
import { asSearched } from '../../../i18n/in-language';
import { Chip } from '../../../ui/chip';
import { DockedPage } from '../../../ui/docked-page';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { Pill } from '../../../ui/pill';
import { RowText } from '../../../ui/row-text';
import { SearchField } from '../../../ui/search-field';
import { Tick } from '../../../ui/tick';
import { changePlan } from '../draft/draft';
import { reachOf } from '../draft/nights';
import { nightIn } from '../route/planned-stop';
import { isFondOfPlayer } from '../sell-week';
import { TOUR_REGIONS, type TourVenue, type VenueType } from '../venues/venue';
import {
  countryFlag,
  countryName,
  distanceBetween,
  tourVenues,
  venueWithId,
} from '../venues/venue-catalogue';
import { NightDock } from './night-dock';
import { anchorOf, type BookingMode, type BookingTarget, openCountries, targetOf } from './target';
import { VENUE_TYPES } from './venue-types';

export interface HallViewProps {
  mode: BookingMode;
  /** Starts with this venue, for another show in the same place. */
  venueId?: string;
  /**
   * Also the first proposal for any other venue picked later; the dock lowers it to that venue's
   * capacity.
   */
  seats?: number;
  /**
   * Without it the dock looks for a suitable week itself.
   */
  week?: number;
}

/** Lets the player add a show: the venue, the seats and the week. */
export function HallView({ mode, ...given }: HallViewProps) {
  const target = targetOf(mode);
  const [search, setSearch] = useState('');
  const [type, setType] = useState<VenueType | 'all'>('all');
  const [venue, setVenue] = useState(() => venueWithId(given.venueId));
  // Falls back to an empty list, because the hooks below have to run even without a target.
  const countries = target ? openCountries(target) : [];
  // The last date in the list, which need not be the one in the latest week.
  const near = target?.dates.at(-1)?.city;
  // Depends on the number of countries and not on the array, since arrays are compared by identity
  // and a new one would cause a new sort.
  const halls = useMemo(() => sortedHalls(countries, near), [countries.length, near]);
  if (!target) return null;
  const wanted = plainText(search);
  // One search text covers the venue, its city and its country. Both sides go through plainText,
  // so they are compared in the same form.
  const isWanted = (hall: TourVenue) =>
    (type === 'all' || hall.type === type) &&
    plainText(`${hall.name}\n${hall.city}\n${asSearched(countryName(hall.countryId))}`).includes(wanted);
  const found = halls.filter(isWanted);
  // The keys below matter. A new type or search builds the list anew, and a new venue builds the
  // dock anew, so its seats and week start fresh instead of staying from the venue before.
  return (
    <DockedPage
      title="Add a night"
      line={whereTo(target)}
      top={
        <>
          <SearchField label="Country, city or venue" value={search} onInput={setSearch} />
          <div class="side-scroll mt-2">
            <Chip isOn={type === 'all'} onClick={() => setType('all')}>
              All venues
            </Chip>
            {VENUE_TYPES.map(([id, name]) => (
              <Chip key={id} isOn={type === id} onClick={() => setType(id)}>
                {name}
              </Chip>
            ))}
          </div>
        </>
      }
      dock={venue && <NightDock key={venue.id} mode={mode} target={target} venue={venue} {...given} />}
    >
      <div key={`${type} ${wanted}`}>
        {found.length === 0 && (
          <NothingHere
            mode={mode}
            target={target}
            elsewhere={wanted ? tourVenues.find(isWanted) : undefined}
          />
        )}
        <LongList
          items={found}
          rowHeight={68}
          keyOf={({ id }) => id}
          label="Venues"
          row={(hall) => (
            <HallRow hall={hall} isChosen={hall.id === venue?.id} onClick={() => setVenue(hall)} />
          )}
        />
      </div>
    </DockedPage>
  );
}

interface NothingHereProps {
  mode: BookingMode;
  target: BookingTarget;
  /** A venue found by the search that this tour can't reach. */
  elsewhere: TourVenue | undefined;
}

/**
 * Tells two cases apart: nothing fits at all, or something fits but lies outside the tour's reach.
 */
function NothingHere({ mode, target, elsewhere }: NothingHereProps) {
  const plan = state.tourDraft;
  // Also the case when nothing was typed, since the other venues are only looked through for a
  // search.
  if (!elsewhere) {
    return <EmptyState icon="magnifying-glass" title="No venue of this type. Choose another type." />;
  }
  // The reach the plan would need with this venue in it. The button changes just the reach; the
  // venue itself is not added and still has to be chosen from the list.
  const reach = reachOf([...(plan?.stops ?? []), nightIn(elsewhere, state.week)]);
  return (
    <EmptyState icon="earth-americas" title={`This tour doesn’t go to ${elsewhere.city}`}>
      {whereTo(target)}.
      {mode === 'draft' && plan && (
        <Pill icon="plane" onClick={() => changePlan({ reach })}>
          {reach === 'world' ? 'Make it a world tour' : 'Play abroad too'}
        </Pill>
      )}
    </EmptyState>
  );
}

/** Explains the limits of the tour, or names the country in which the list begins. */
function whereTo(target: BookingTarget): string | undefined {
  const anchor = anchorOf(target);
  // The limits come first. Only a tour without such a limit gets to the line about distance below.
  if (anchor?.countryId && target.reach === 'national')
    return `Only in ${theCountry(countryName(anchor.countryId))}`;
  if (anchor && target.reach === 'regional') {
    return `Only in ${TOUR_REGIONS.find(({ id }) => id === anchor.regionId)?.name}`;
  }
  // Undefined for a tour without an anchor. The ! relies on an anchor coming with at least one
  // date.
  return anchor && `Venues near ${target.dates.at(-1)!.city} first`;
}

function sortedHalls(countries: readonly string[], near: string | undefined): TourVenue[] {
  const open = new Set(countries);
  // The filter makes a new array, so the sort below does not reorder the shared catalogue.
  const halls = tourVenues.filter(({ countryId }) => open.has(countryId));
  // With no date yet there is no place to measure from, and the order of the catalogue stays.
  if (!near) return halls;
  // Distances are looked up by city during the sort, so they are not worked out again for each
  // comparison. Venues in the same city share one entry.
  const distance = new Map(halls.map(({ city }) => [city, distanceBetween(near, city)]));
  return halls.sort((one, other) => distance.get(one.city)! - distance.get(other.city)!);
}

interface HallRowProps {
  hall: TourVenue;
  isChosen: boolean;
  onClick: () => void;
}

/**
 * Fills the fixed row height that the list is given, which is why long names are cut off and not
 * wrapped. The price is the booking cost alone, without logistics or travel.
 */
const HallRow = ({ hall, isChosen, onClick }: HallRowProps) => (
  <div class="relative flex h-full items-center gap-3">
    <span class="sign w-7 shrink-0 text-center text-[22px] leading-none">{countryFlag(hall.countryId)}</span>
    <RowText isPressed={isChosen} onClick={onClick}>
      <span class="block truncate font-[640] leading-[1.2]">{hall.name}</span>
      <span class="small block truncate">
        {hall.city} · {formatCompact(hall.cap)} seats
        {isFondOfPlayer(hall.city) && <span class="text-violet-light"> · they like you here</span>}
      </span>
    </RowText>
    <span class="bar-text text-[14px] font-[640]">{formatMoney(hall.extraCost)}</span>
    {isChosen && <Tick isOn />}
  </div>
);
