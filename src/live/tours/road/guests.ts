import { type Price, pay } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { Tour, TourGuestOffer } from '../../../core/record/tour';
import type { TourGuest, TourStop } from '../../../core/record/tour-stop';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { artistFee } from '../artist-fee';
import { artistId, bookableArtists } from '../lineup/bookable';
import { pendingDate } from './change-dates';

const MOST_GUESTS = 2;

type Artist = ReturnType<typeof bookableArtists>[number];

/** The fee of a guest for this show. */
export const guestFee = ({ maxCapacity }: TourStop, artist: Artist): number =>
  artistFee(artist, 'support', { seats: [maxCapacity], expected: 0 });

export const guestPrice = ({ name, fee }: Pick<TourGuest, 'name' | 'fee'>): Price => ({
  cash: fee,
  bookedAs: 'Tour Setup',
  of: name,
  tooPoor: ['Budget needed', `$${formatNumber(fee)} required.`, 'info'],
});

/** Refuses a guest who is booked already, or any if the limit is reached. */
function checkGuest({ guests = [] }: TourStop, guest: unknown): void {
  if (guests.some(({ artistId: invited }) => sameId(invited, guest))) {
    throw new Refusal('Already invited', 'This artist is on the guest list.', 'info');
  }
  if (guests.length >= MOST_GUESTS) {
    throw new Refusal('Guest slots full', 'Two guests per show.', 'info');
  }
}

/** Asks an artist to be a guest at one show. The player must then confirm. A newer offer replaces the last one. */
export function offerGuest(date: unknown, guest: unknown): void {
  const found = pendingDate(date);
  const artist = bookableArtists().find((each) => sameId(artistId(each), guest));
  if (!found || !artist) return;
  const { tour, stop } = found;
  checkGuest(stop, guest);
  tour.pendingGuest = {
    tourId: tour.id,
    index: tour.schedule.indexOf(stop),
    artistId: artistId(artist),
    name: artist.name,
    fee: guestFee(stop, artist),
  };
  updateUI();
}

/** The guest who is waiting for the player's answer, with their date. Null if that was played or cancelled. */
export function awaitedGuest(): { tour: Tour; stop: TourStop; offer: TourGuestOffer } | null {
  const { tour } = state;
  const offer = tour.active ? tour.pendingGuest : null;
  if (!tour.active || !offer || offer.tourId !== tour.id) return null;
  const found = pendingDate(tour.schedule[offer.index]?.id);
  return found && { ...found, offer };
}

/** Confirms the guest and pays their fee. */
export function cvtTourGuestAccept(): void {
  const awaited = awaitedGuest();
  if (!awaited) return;
  const { tour, stop, offer } = awaited;
  const { artistId: id, name, fee } = offer;
  checkGuest(stop, id);
  pay(guestPrice(offer));
  tour.pendingGuest = null;
  tour.upfrontCost += fee;
  stop.guests = [...(stop.guests ?? []), { artistId: id, name, fee }];
  updateUI();
}
