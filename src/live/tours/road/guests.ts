import { type Price, pay } from '../../../common/price';
import { formatMoney } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { TourStop } from '../../../core/record/tour-stop';
import { Refusal } from '../../../core/refusal';
import { artistFee } from '../lineup/artist-fee';
import { artistId, bookableArtists } from '../lineup/bookable';
import { pendingDate } from './change-dates';

const MOST_GUESTS = 2;

type Artist = ReturnType<typeof bookableArtists>[number];

/** What an artist asks for one night in this hall. */
export function guestPrice({ maxCapacity, city }: TourStop, artist: Artist): Price {
  const cash = artistFee(artist, 'support', { seats: [maxCapacity], expected: maxCapacity });
  return {
    cash,
    bookedAs: 'Tour Setup',
    of: city,
    tooPoor: ['Budget needed', `${formatMoney(cash)} required.`],
  };
}

/** Refuses somebody who is on the list already, or who finds it full. */
export function checkGuest({ guests = [] }: TourStop, artist: Artist): void {
  if (guests.some((guest) => sameId(guest.artistId, artistId(artist)))) {
    throw new Refusal('Already invited', 'This artist is on the guest list.');
  }
  if (guests.length >= MOST_GUESTS) throw new Refusal('Guest slots full', 'Two guests per show.');
}

/** Somebody joins the player for one night, and is paid now. */
export function inviteGuest(date: unknown, guest: unknown): void {
  const found = pendingDate(date);
  const artist = bookableArtists().find((each) => sameId(artistId(each), guest));
  if (!found || !artist) return;
  const { tour, stop } = found;
  checkGuest(stop, artist);
  const price = guestPrice(stop, artist);
  pay(price);
  tour.upfrontCost += price.cash!;
  stop.guests = [...(stop.guests ?? []), { artistId: artistId(artist), name: artist.name, fee: price.cash! }];
  updateUI();
}
