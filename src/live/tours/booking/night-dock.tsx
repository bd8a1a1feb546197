/*
 * Lets the player set the seats and week for one chosen venue and shows at once what that means
 * for the money. Each change makes a new night, from which the sums, the obstacle on the button
 * and the booking all follow. A plan shows its sums with the night included, a running tour the
 * price to pay now.
 */
import { useState } from 'preact/hooks';
import { formatNumber } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { openExternalLink } from '../../../platform/links';
import { goBack } from '../../../shell/router/path';
import { MainButton } from '../../../ui/main-button';
import { withNights } from '../draft/nights';
import { PlanSums, PrepaidSums } from '../draft/plan-sums';
import { nightIn } from '../route/planned-stop';
import { WeekStepper } from '../route/week-stepper';
import { SeatsSlider } from '../tickets/seats-slider';
import type { TourVenue } from '../venues/venue';
import { bookNight, checkNight, freeWeek, type Night, nightPrice } from './book-night';
import type { BookingMode, BookingTarget } from './target';

interface NightDockProps extends Partial<Pick<Night, 'seats' | 'week'>> {
  mode: BookingMode;
  target: BookingTarget;
  venue: TourVenue;
}

/** Lets the player choose the seats and the week. */
export function NightDock({ mode, target, venue, seats: given, week: wish }: NightDockProps) {
  // Given seats may come from a larger venue. With 800 given and a capacity of 500, it starts at
  // 500; with none given, all seats are open.
  const [seats, setSeats] = useState(Math.min(venue.cap, given ?? venue.cap));
  // Passed as a function, so the week is searched for only once and not in each render.
  const [week, setWeek] = useState(() => wish ?? weekAfterLast(mode, target, venue));
  const night = { venue, seats, week };
  const plan = state.tourDraft;
  const book = () => {
    // Comes before going back, so that a refused booking leaves the player on this page.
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
      <SeatsSlider cap={venue.cap} value={seats} onChange={setSeats} />
      <WeekStepper label="Game week" week={week} earliest={target.earliestWeek} onChange={setWeek} />
      <div class="bar-text flex items-end gap-3 py-3">
        {mode === 'draft' && plan ? (
          <PlanSums plan={withNights(plan, [nightIn(venue, week, seats)])} />
        ) : (
          <PrepaidSums cost={nightPrice(target, night).cash ?? 0} />
        )}
      </div>
      <MainButton obstacle={whyNot(() => checkNight(mode, night))} onClick={book}>
        {mode === 'draft' ? 'Add this night' : 'Book this night'}
      </MainButton>
    </>
  );
}

/** The week of the last show, or the next one in which this venue is free. */
function weekAfterLast(mode: BookingMode, { dates, goodWeek }: BookingTarget, venue: TourVenue): number {
  // Cancelled shows don't push the proposal to a later week.
  const booked = dates.filter(({ status }) => status !== 'cancelled');
  // The 0 covers a tour without shows, where Math.max of nothing would be -Infinity.
  const last = Math.max(0, ...booked.map(({ scheduledWeek }) => scheduledWeek));
  // The search starts at the later of the two weeks. With shows in weeks 10 and 14 and a good week
  // of 12, it starts at 14. It assumes a full house, as no seats are chosen yet.
  return freeWeek(mode, { venue, seats: venue.cap }, Math.max(goodWeek, last));
}
