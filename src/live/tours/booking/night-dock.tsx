import { useState } from 'preact/hooks';
import { formatMoney, formatNumber } from '../../../core/format';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { openExternalLink } from '../../../platform/links';
import { goBack } from '../../../shell/router/path';
import { MainButton } from '../../../ui/main-button';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { withNights } from '../draft/nights';
import { LikelySums, PlanSums } from '../draft/plan-sums';
import { isLoss } from '../draft/propose';
import { LargerHalls } from '../lineup/larger-halls';
import { nightIn } from '../route/planned-stop';
import { WeekStepper } from '../route/week-stepper';
import { SeatsSlider } from '../tickets/seats-slider';
import type { TourVenue } from '../venues/venue';
import { bookNight, checkNight, freeWeek, type Night, nightPrice } from './book-night';
import { resultOfNight, smallerHall } from './night-result';
import { type BookingMode, type BookingTarget, targetOf } from './target';

interface NightDockProps extends Partial<Pick<Night, 'seats' | 'week'>> {
  mode: BookingMode;
  target: BookingTarget;
  venue: TourVenue;
  onChoose: (venue: TourVenue) => void;
}

/** Lets the player choose the seats and the week. */
export function NightDock({ mode, target, venue, seats: given, week: wish, onChoose }: NightDockProps) {
  const [seats, setSeats] = useState(Math.min(venue.cap, given ?? venue.cap));
  const [week, setWeek] = useState(() => wish ?? weekAfterLast(mode, target, venue));
  const night = { venue, seats, week };
  const cost = nightPrice(target, night).cash ?? 0;
  const result = resultOfNight(mode, night);
  const Button = isLoss(result, cost) ? PlainButton : MainButton;
  const plan = state.tourDraft;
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
      <SeatsSlider cap={venue.cap} value={seats} onChange={setSeats} />
      <WeekStepper label="Game week" week={week} earliest={target.earliestWeek} onChange={setWeek} />
      {isLoss(result, cost) && <LosingNight mode={mode} night={night} result={result} onChoose={onChoose} />}
      <LargerHalls
        lineup={target.lineup}
        before={target.dates}
        after={[...target.dates, nightIn(venue, week, seats)]}
      />
      <div class="bar-text flex items-end gap-3 py-3">
        {mode === 'draft' && plan ? (
          <PlanSums plan={withNights(plan, [nightIn(venue, week, seats)])} />
        ) : (
          <LikelySums cost={cost} result={result} />
        )}
      </div>
      <Button obstacle={whyNot(() => checkNight(mode, night))} onClick={book}>
        {mode === 'draft' ? 'Add this night' : 'Book this night'}
      </Button>
    </>
  );
}

interface LosingNightProps {
  mode: BookingMode;
  night: Night;
  result: number;
  onChoose: (venue: TourVenue) => void;
}

/** Warns before the booking if too few people would come, and suggests a better venue. */
function LosingNight({ mode, night, result, onChoose }: LosingNightProps) {
  const better = smallerHall(mode, night);
  return (
    <p class="flex flex-wrap items-center gap-x-3 gap-y-1.5 pt-2 text-[14px]">
      <span class={mode === 'draft' ? 'text-down' : ''}>
        {mode === 'draft' ? `This night is likely to lose ${formatMoney(-result)}.` : whyFewCome(night)}
      </span>
      {better && better.result > result && (
        <Pill icon="wand-magic-sparkles" onClick={() => onChoose(better.hall)}>
          Take {better.hall.name}
        </Pill>
      )}
    </p>
  );
}

/** The reason why few people would come. */
function whyFewCome({ venue }: Night): string {
  const isPlayedHere = targetOf('active')?.dates.some(
    ({ city, status }) => city === venue?.city && status !== 'cancelled',
  );
  return isPlayedHere
    ? `Many people in ${venue!.city} are already coming to another night.`
    : 'Not enough people would come to this venue.';
}

/** The week of the last show, or the next one in which this venue is free. */
function weekAfterLast(mode: BookingMode, { dates, goodWeek }: BookingTarget, venue: TourVenue): number {
  const booked = dates.filter(({ status }) => status !== 'cancelled');
  const last = Math.max(0, ...booked.map(({ scheduledWeek }) => scheduledWeek));
  return freeWeek(mode, { venue, seats: venue.cap }, Math.max(goodWeek, last));
}
