import { type Price, pay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { Tour, TourGuestOffer } from '../../../core/record/tour';
import type { TourGuest, TourStop } from '../../../core/record/tour-stop';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { type Difference, differenceFor } from '../ahead';
import { artistFee } from '../artist-fee';
import { artistId, bookableArtists } from '../lineup/bookable';
import { pendingDate } from './change-dates';

const MOST_GUESTS = 2;

type Artist = ReturnType<typeof bookableArtists>[number];

/** What an artist asks for one night in this hall. */
export const guestFee = ({ maxCapacity }: TourStop, artist: Artist): number =>
  artistFee(artist, 'support', { seats: [maxCapacity], expected: maxCapacity });

export const guestPrice = ({ name, fee }: Pick<TourGuest, 'name' | 'fee'>): Price => ({
  cash: fee,
  bookedAs: 'Tour Setup',
  of: name,
  tooPoor: ['Budget needed', `${formatMoney(fee)} required.`],
});

/** Refuses somebody who is on the list already, or who finds it full. */
function checkGuest({ guests = [] }: TourStop, guest: unknown): void {
  if (guests.some(({ artistId: invited }) => sameId(invited, guest))) {
    throw new Refusal('Already invited', 'This artist is on the guest list.');
  }
  if (guests.length >= MOST_GUESTS) throw new Refusal('Guest slots full', 'Two guests per show.');
}

/** Asks somebody to join the player for one night. They wait for a word; a newer offer takes their place. */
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
    fans: artist.totalFans,
    fee: guestFee(stop, artist),
  };
  updateUI();
}

/** Who waits for a word, and for which date. Nobody, once that was played or cancelled. */
export function awaitedGuest(): { tour: Tour; stop: TourStop; offer: TourGuestOffer } | null {
  const { tour } = state;
  const offer = tour.active ? tour.pendingGuest : null;
  if (!tour.active || !offer || offer.tourId !== tour.id) return null;
  const found = pendingDate(tour.schedule[offer.index]?.id);
  return found && { ...found, offer };
}

/** What the guest who waits brings to their night. */
export function guestBrings({ tour, stop, offer }: NonNullable<ReturnType<typeof awaitedGuest>>): Difference {
  const brought = differenceFor(tour, stop, { guests: [...(stop.guests ?? []), offer] });
  return { ...brought, net: brought.net - offer.fee };
}

/** The guest is on the list, and paid now. */
export function cvtTourGuestAccept(): void {
  const awaited = awaitedGuest();
  if (!awaited) return;
  const { tour, stop, offer } = awaited;
  const { artistId: id, name, fee, fans } = offer;
  checkGuest(stop, id);
  pay(guestPrice(offer));
  tour.pendingGuest = null;
  tour.upfrontCost += fee;
  stop.guests = [...(stop.guests ?? []), { artistId: id, name, fee, fans }];
  updateUI();
}
