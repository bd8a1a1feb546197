import { useMemo, useState } from 'preact/hooks';
import { formatCompact, formatMoney, formatNumber } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { openExternalLink } from '../../../platform/links';
import { goBack } from '../../../shell/router/path';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { Pill } from '../../../ui/pill';
import { RowText } from '../../../ui/row-text';
import { SearchField } from '../../../ui/search-field';
import { Slider } from '../../../ui/slider';
import { Tick } from '../../../ui/tick';
import { withNights } from '../draft/nights';
import { PlanSums } from '../draft/plan-sums';
import { isLoss } from '../draft/propose';
import { LargerHalls } from '../lineup/larger-halls';
import { nightIn } from '../route/planned-stop';
import { SHOWS_A_WEEK } from '../route/route';
import { WeekStepper } from '../route/week-stepper';
import { isFondOfPlayer } from '../sell-week';
import { TourPage } from '../tour-page';
import { TOUR_REGIONS, type TourVenue, type VenueType } from '../venues/venue';
import {
  countryFlag,
  countryName,
  distanceBetween,
  tourVenues,
  venueWithId,
} from '../venues/venue-catalogue';
import { bookNight, checkNight, type Night, nightPrice } from './book-night';
import { CashSums } from './cash-sums';
import { resultAlone, smallerHall } from './night-alone';
import { anchorOf, type BookingMode, type BookingTarget, openCountries, targetOf } from './target';
import { VENUE_TYPES } from './venue-types';

export interface HallViewProps {
  mode: BookingMode;
  /** What the form begins with: another night at a hall that is booked already. */
  venueId?: string;
  seats?: number;
  week?: number;
}

/** One more night: a hall, its open seats and a week. */
export function HallView({ mode, ...given }: HallViewProps) {
  const target = targetOf(mode);
  const [search, setSearch] = useState('');
  const [type, setType] = useState<VenueType | 'all'>('all');
  const [venue, setVenue] = useState(() => venueWithId(given.venueId));
  const countries = target ? openCountries(target) : [];
  const near = target?.dates.at(-1)?.city;
  const halls = useMemo(() => sortedHalls(countries, near), [countries.length, near]);
  if (!target) return null;
  const wanted = search.trim().toLowerCase();
  const found = halls.filter(
    (hall) =>
      (type === 'all' || hall.type === type) &&
      `${hall.name}\n${hall.city}\n${countryName(hall.countryId)}`.toLowerCase().includes(wanted),
  );
  return (
    <TourPage
      title="Add a night"
      line={whereTo(target)}
      top={
        <>
          <SearchField label="Country, city or hall" value={search} onInput={setSearch} />
          <div class="side-scroll mt-2">
            <Chip isOn={type === 'all'} onClick={() => setType('all')}>
              All halls
            </Chip>
            {VENUE_TYPES.map(([id, name]) => (
              <Chip key={id} isOn={type === id} onClick={() => setType(id)}>
                {name}
              </Chip>
            ))}
          </div>
        </>
      }
      dock={
        venue && (
          <NightDock
            key={venue.id}
            mode={mode}
            target={target}
            venue={venue}
            onChoose={setVenue}
            {...given}
          />
        )
      }
    >
      <div key={`${type} ${wanted}`}>
        {found.length === 0 && (
          <EmptyState icon="magnifying-glass" title="No venue of this type. Choose another type." />
        )}
        <LongList
          items={found}
          rowHeight={68}
          keyOf={({ id }) => id}
          label="Halls"
          row={(hall) => (
            <HallRow hall={hall} isChosen={hall.id === venue?.id} onClick={() => setVenue(hall)} />
          )}
        />
      </div>
    </TourPage>
  );
}

/** What binds the tour, or where the list begins. */
function whereTo(target: BookingTarget): string | undefined {
  const anchor = anchorOf(target);
  if (anchor?.countryId && target.reach === 'national') return `Only in ${countryName(anchor.countryId)}`;
  if (anchor && target.reach === 'regional') {
    return `Only in ${TOUR_REGIONS.find(({ id }) => id === anchor.regionId)?.name}`;
  }
  return anchor && `Halls near ${target.dates.at(-1)!.city} first`;
}

function sortedHalls(countries: readonly string[], near: string | undefined): TourVenue[] {
  const open = new Set(countries);
  const halls = tourVenues.filter(({ countryId }) => open.has(countryId));
  if (!near) return halls;
  const distance = new Map(halls.map(({ city }) => [city, distanceBetween(near, city)]));
  return halls.sort((one, other) => distance.get(one.city)! - distance.get(other.city)!);
}

interface HallRowProps {
  hall: TourVenue;
  isChosen: boolean;
  onClick: () => void;
}

const HallRow = ({ hall, isChosen, onClick }: HallRowProps) => (
  <div class="relative flex h-full items-center gap-3">
    <span class="sign w-7 shrink-0 text-center text-[22px] leading-none">{countryFlag(hall.countryId)}</span>
    <RowText isPressed={isChosen} onClick={onClick}>
      <span class="block truncate font-[640] leading-[1.2]">{hall.name}</span>
      <span class="small block truncate">
        {hall.city} · {formatCompact(hall.cap)} seats
        {isFondOfPlayer(hall.city) && <span class="text-violet-light"> · fond of you</span>}
      </span>
    </RowText>
    <span class="bar-text text-[14px] font-[640]">{formatMoney(hall.extraCost)}</span>
    {isChosen && <Tick isOn />}
  </div>
);

type NightDockProps = HallViewProps & {
  target: BookingTarget;
  venue: TourVenue;
  onChoose: (venue: TourVenue) => void;
};

/** How many seats are opened, and when. */
function NightDock({ mode, target, venue, seats: given, week: wish, onChoose }: NightDockProps) {
  const [seats, setSeats] = useState(Math.min(venue.cap, given ?? venue.cap));
  const [week, setWeek] = useState(() => wish ?? nextWeek(target, venue));
  const night = { venue, seats, week };
  const plan = state.tourDraft;
  const step = Math.max(1, Math.round(venue.cap / 100));
  const book = () => {
    bookNight(mode, night);
    goBack();
  };
  return (
    <>
      <div class="flex items-baseline justify-between gap-3">
        <b class="min-w-0 truncate">
          {venue.name}, {venue.city}
        </b>
        <span class="small shrink-0">{formatNumber(seats)} open seats</span>
      </div>
      <p class="small line-clamp-2">
        Maximum {formatNumber(venue.cap)}, {venue.capacityBasis ?? 'estimated by the game'}
        {venue.source && (
          <button
            type="button"
            class="finger ml-2 text-violet-light"
            onClick={() => openExternalLink(venue.source!)}
          >
            Venue source
          </button>
        )}
      </p>
      <Slider
        label="Open seats"
        least={step}
        most={venue.cap}
        step={step}
        value={seats}
        onChange={(value) => setSeats(value > venue.cap - step ? venue.cap : value)}
      />
      <WeekStepper label="Game week" week={week} earliest={target.earliestWeek} onChange={setWeek} />
      <LosingNight mode={mode} night={night} onChoose={onChoose} />
      <LargerHalls
        lineup={target.lineup}
        before={target.dates}
        after={[...target.dates, nightIn(venue, week, seats)]}
      />
      <div class="bar-text flex items-end gap-3 py-3">
        {mode === 'draft' && plan ? (
          <PlanSums plan={withNights(plan, [nightIn(venue, week, seats)])} />
        ) : (
          <CashSums cash={nightPrice(target, night).cash} />
        )}
      </div>
      <MainButton obstacle={whyNot(() => checkNight(mode, night))} onClick={book}>
        {mode === 'draft' ? 'Add this night' : 'Book this night'}
      </MainButton>
    </>
  );
}

interface LosingNightProps {
  mode: BookingMode;
  night: Night;
  onChoose: (venue: TourVenue) => void;
}

/** Before it is booked: too few people for this hall, and where they would do. */
function LosingNight({ mode, night, onChoose }: LosingNightProps) {
  const result = resultAlone(mode, night);
  if (!isLoss(result, nightPrice(targetOf(mode)!, night).cash ?? 0)) return null;
  const better = smallerHall(mode, night);
  return (
    <p class="flex flex-wrap items-center gap-x-3 gap-y-1.5 pt-2 text-[14px]">
      <span class="text-down">This night is likely to lose {formatMoney(-result)}.</span>
      {better && better.result > result && (
        <Pill icon="wand-magic-sparkles" onClick={() => onChoose(better.hall)}>
          Take {better.hall.name}
        </Pill>
      )}
    </p>
  );
}

/** The first week after the last night that has room for this hall. */
function nextWeek({ dates, earliestWeek }: BookingTarget, { regionId }: TourVenue): number {
  const booked = dates.filter(({ status }) => status !== 'cancelled');
  const last = booked.reduce<(typeof booked)[number] | null>(
    (latest, date) => (latest && latest.scheduledWeek >= date.scheduledWeek ? latest : date),
    null,
  );
  if (!last) return earliestWeek;
  const inWeek = booked.filter(({ scheduledWeek }) => scheduledWeek === last.scheduledWeek).length;
  const wait = last.regionId !== regionId ? 2 : inWeek >= SHOWS_A_WEEK ? 1 : 0;
  return Math.max(earliestWeek, last.scheduledWeek + wait);
}
