/*
 * Gives a show's sheet its buttons: prices, setlist, new week, venue and cancellation for a show
 * that can still change, and another night or a guest below. The buttons don't edit the stop here.
 * They open another sheet by id or call a function such as `moveDate` or `cancelDate`, and the
 * sheet is closed after those two return. Cancelling goes through a question first, and another
 * night goes through the booking form.
 */
import { useState } from 'preact/hooks';
import { formatMoney, formatNumber } from '../../../../core/format';
import { showToast } from '../../../../core/page';
import { isPending, type TourStop } from '../../../../core/record/tour-stop';
import { state } from '../../../../core/state';
import { sentence } from '../../../../i18n/sentence';
import { confirmSheet } from '../../../../shell/overlays/question';
import { closeBottomSheet } from '../../../../shell/overlays/sheet';
import { NumberField } from '../../../../ui/number-field';
import { PlainButton } from '../../../../ui/plain-button';
import { openBooking } from '../../booking/booking-form';
import { targetOf } from '../../booking/target';
import { openSetlists } from '../../setlists/setlist-sheets';
import { soldSoFar } from '../../tickets/inventory';
import { openTourSheet } from '../../tour-sheet';
import { venueWithId } from '../../venues/venue-catalogue';
import { cancelDate, moveDate } from '../change-dates';
import { openGuests } from './guest-sheet';
import { HallSheet } from './hall-sheet';
import { SalesSheet } from './sales-sheet';

/** Buttons for everything that can still be changed about a show. */
export function DateControls({ stop }: { stop: TourStop }) {
  // Sheets opened from here get the id and not the stop, so each looks the date up for itself.
  const { id, scheduledWeek } = stop;
  // A missing or 0 week starts the field at the current week. The start value is taken on the
  // first render only, so a later change to the stop doesn't overwrite what was typed.
  const [week, setWeek] = useState<number | null>(scheduledWeek || state.week);
  // `SalesSheet` draws nothing without inventory lines, so a booking without inventory gets a
  // message instead of an empty sheet.
  const sell = () => {
    if (stop.inventory) openTourSheet('TICKET SALES / UNSOLD SEATS', SalesSheet, { id });
    else showToast('Legacy tickets', 'Tickets for this booking are sold at the door.', 'error');
  };
  // A cleared field is null and is sent as week 0, which leaves the decision to `moveDate`.
  const move = () => {
    moveDate(id, week ?? 0);
    closeBottomSheet();
  };
  return (
    <>
      <PlainButton onClick={sell}>Ticket prices / sales</PlainButton>
      <PlainButton onClick={() => openSetlists({ for: 'show', id })}>Choose show setlist</PlainButton>
      <NumberField id="td-move-week" label="Move to game week" value={week} onChange={setWeek} />
      <PlainButton onClick={move}>Reschedule</PlainButton>
      <PlainButton onClick={() => openTourSheet('Change venue / capacity', HallSheet, { id })}>
        Change venue / capacity
      </PlainButton>
      <PlainButton danger onClick={() => askToCancel(stop)}>
        Cancel & refund tickets
      </PlainButton>
    </>
  );
}

/** What follows on every date, also on one that is over. */
export const MoreForDate = ({ stop }: { stop: TourStop }) => (
  <>
    <PlainButton onClick={() => openAnotherNight(stop)}>Add another night here</PlainButton>
    {isPending(stop) && (
      <PlainButton onClick={() => openGuests(stop.id)}>Invite guest appearance</PlainButton>
    )}
    {stop.guests?.map(({ artistId, name, fee }) => (
      <p key={artistId} class="small">
        Guest: {name} · prepaid ${formatNumber(fee)}
      </p>
    ))}
  </>
);

/**
 * `cancelDate` is reached only through the callback given to the question, so opening the question
 * changes nothing.
 */
function askToCancel(stop: TourStop): void {
  const { id, city, venue } = stop;
  // Read when the question opens, before the cancellation can change the sales. `soldSoFar` can
  // come back empty, hence the `?.`.
  const held = formatMoney(soldSoFar(stop)?.ticketGross);
  const cancel = () => {
    cancelDate(id);
    closeBottomSheet();
  };
  confirmSheet(
    sentence`${city} · ${venue}. ${held} held by the promoter will be refunded to ticket buyers. No player cash refund is generated. Prepaid bookings and logistics stay spent. −2 live reputation and buzz.`,
    cancel,
    { title: 'CANCEL THIS SHOW?', yesLabel: 'Confirm cancellation', noLabel: 'Keep the date' },
  );
}

/** Opens the booking form for another show in the same venue. */
function openAnotherNight({ venueId, maxCapacity: seats, scheduledWeek }: TourStop): void {
  // A booking may hold a venue id that the catalogue doesn't know. The form would then have no
  // venue to start from, so this stops with a hint.
  if (!venueWithId(venueId)) {
    showToast('Venue unavailable', 'Use Add dates to choose a current venue.', 'info');
    return;
  }
  // With no active target the limit is 0, which can't win the maximum below.
  const earliest = targetOf('active')?.earliestWeek ?? 0;
  // The later of next week, the week after this show, and the earliest bookable week. In week 10,
  // with this show in week 12 and the limit at 9, it is max(11, 13, 9) = 13. For a show back in
  // week 5 it would be 11.
  const week = Math.max(state.week + 1, (scheduledWeek || 0) + 1, earliest);
  openBooking({ venueId, seats, week });
}
