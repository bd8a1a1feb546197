import { formatMoney } from '../../../../core/format';
import { open, showToast } from '../../../../core/page';
import type { Tour } from '../../../../core/record/tour';
import type { TourStop } from '../../../../core/record/tour-stop';
import { sentence } from '../../../../i18n/sentence';
import { confirmSheet } from '../../../../shell/overlays/question';
import { openSheet } from '../../../../shell/overlays/sheet';
import { SectionTitle } from '../../../../ui/section-title';
import { SheetRow } from '../../../../ui/sheet-row';
import { freeWeek } from '../../booking/book-night';
import { targetOf } from '../../booking/target';
import { beginSet } from '../../setlists/edit-set';
import { soldSoFar } from '../../ticket-sales';
import { venueWithId } from '../../venues/venue-catalogue';
import { cancelDate } from '../change-dates';
import { awaitedGuest } from '../guests';
import { openGuestOffer, openGuests } from './guest-sheet';
import { HallSheet } from './hall-sheet';
import { MoveSheet } from './move-sheet';
import { SalesSheet } from './sales-sheet';

/** Buttons for everything that can still be changed about a show. */
export function DateControls({ tour, stop }: { tour: Tour; stop: TourStop }) {
  const { id, guests = [], setlistName } = stop;
  const awaited = awaitedGuest();
  const chooseSet = () => beginSet({ for: 'show', id });
  const sell = () => {
    if (stop.inventory) openSheet('Ticket sales / Unsold seats', SalesSheet, { id });
    else showToast('Legacy tickets', 'Tickets for this booking are sold at the door.', 'error');
  };
  return (
    <>
      <SectionTitle title="Before the show" />
      <div class="card py-1">
        <SheetRow icon="ticket" value="Ticket prices / sales" chevron onClick={sell} />
        <SheetRow
          icon="list-ol"
          value="Choose show setlist"
          line={setlistName ?? `Plays ${tour.setlistName || 'Main Set'}, same as every night`}
          chevron
          onClick={chooseSet}
        />
        <SheetRow
          icon="user-plus"
          value="Invite guest appearance"
          line="One night, up to two artists, better reviews"
          chevron
          onClick={() => openGuests(id)}
        />
        {guests.map(({ artistId, name, fee }) => (
          <SheetRow
            key={artistId}
            icon="star"
            value={`Guest: ${name}`}
            line={`prepaid ${formatMoney(fee)}`}
          />
        ))}
        {awaited?.stop === stop && (
          <SheetRow
            icon="clock"
            tone="action"
            value={sentence`Answer ${awaited.offer.name}`}
            line={`${formatMoney(awaited.offer.fee)} for this night`}
            chevron
            onClick={openGuestOffer}
          />
        )}
      </div>
      <SectionTitle title="Change the date" />
      <div class="card py-1">
        <SheetRow
          icon="calendar-days"
          value="Move to another week"
          line="All tickets stay valid"
          chevron
          onClick={() => openSheet('Reschedule', MoveSheet, { id })}
        />
        <SheetRow
          icon="building"
          value="Change venue / capacity"
          line="Another venue in this city, more or fewer seats"
          chevron
          onClick={() => openSheet('Change venue / capacity', HallSheet, { id })}
        />
        <SheetRow
          icon="plus"
          value="Add another night here"
          line="The same venue again"
          chevron
          onClick={() => openAnotherNight(stop)}
        />
        <SheetRow
          icon="xmark"
          tone="danger"
          value="Cancel & refund tickets"
          line="−2 live reputation and buzz"
          onClick={() => askToCancel(stop)}
        />
      </div>
    </>
  );
}

function askToCancel(stop: TourStop): void {
  const { id, city, venue } = stop;
  const held = formatMoney(soldSoFar(stop)?.ticketGross);
  confirmSheet(
    sentence`${city} · ${venue}. ${held} held by the promoter will be refunded to ticket buyers. No player cash refund is generated. Prepaid bookings and logistics stay spent. −2 live reputation and buzz.`,
    () => cancelDate(id),
    { title: 'Cancel this show?', yesLabel: 'Confirm cancellation', noLabel: 'Keep the date' },
  );
}

/** Opens the booking form for another show in the same venue, in the next free week. */
export function openAnotherNight({ venueId, maxCapacity: seats, scheduledWeek }: TourStop): void {
  const venue = venueWithId(venueId);
  if (!venue) {
    showToast('Venue unavailable', 'Use Add dates to choose a current venue.', 'info');
    return;
  }
  const from = Math.max((scheduledWeek || 0) + 1, targetOf('active')?.goodWeek ?? 0);
  const week = freeWeek('active', { venue, seats }, from);
  open('tour-hall', { mode: 'active', venueId, seats, week });
}
