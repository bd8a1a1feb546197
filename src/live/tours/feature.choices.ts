/*
 * Proposes touring moves for automated play, from launching a tour to calling it off. An entry
 * looks at the state as it is now and gives back an empty value when its move is not possible, or
 * an idea whose `tap` carries the move out later. Apart from the launch, the entries start from
 * `running` or `someDate`, so without an active tour they propose nothing. The date, hall or guest
 * is picked while the idea is made and kept for `tap`, so the name and the price belong to the
 * move that follows.
 */
import type { Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { canTour, plannedTour } from '../../../testing/planned-tour';
import { chance, pick } from '../../core/chance';
import { isDue, isPending, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { bookNight, nightPrice } from './booking/book-night';
import { targetOf } from './booking/target';
import { launchPrice, launchTour } from './draft/launch';
import { cancelRemainingTour, finishActiveTour } from './end-tour';
import { artistId, bookableArtists } from './lineup/bookable';
import { playShow, possibleDebuts } from './night/night';
import { rehearsalPrice, rehearse } from './rehearsal';
import { cancelDate, moveDate } from './road/change-dates';
import { changeHall, hallPrice, hallsIn } from './road/change-hall';
import { cvtTourGuestAccept, guestFee, guestPrice, offerGuest } from './road/guests';
import { createTourLiveRelease, isRecorded, type LiveRecording, recordingPrice } from './road/live-release';
import { beginFlashSale, changePrices, PROMOTION, promoteShow } from './road/ticket-controls';
import { cvtTourBeginRoad, cvtTourRest, cvtTourToggleAuto } from './road/tour-controls';
import { showPrice } from './settle-show';
import { venueWithId } from './venues/venue-catalogue';

/**
 * `state.tour` is there even when nobody is touring, so `active` decides. The `null` lets callers
 * use `?.` or a plain test.
 */
const running = () => (state.tour.active ? state.tour : null);

/**
 * Without a tour the list is empty, so callers check for a missing date before they use it.
 */
const someDate = (wanted: (stop: TourStop) => boolean = isPending) =>
  pick((running()?.schedule ?? []).filter(wanted));

/**
 * The id tells apart two nights in the same city.
 */
const placeOf = ({ city, id }: TourStop) => `${city}, ${id}`;

export const choices: Ideas = {
  'launch a tour': () => {
    if (!canTour()) return;
    const plan = plannedTour();
    // A plan without dates ends here, before the draft in the state is replaced.
    if (plan.stops.length === 0) return;
    // `launchTour` is handed over without the plan, so the draft has to be in the state before the
    // tap.
    state.tourDraft = {
      ...plan,
      cover: picture(),
      autoRun: chance(0.3),
      merchItemIds: state.merch.map(({ id }) => String(id)),
    };
    return { on: plan.title, price: launchPrice(plan), isOnce: true, tap: launchTour };
  },
  'go on the road': () => {
    const tour = running();
    // Both conditions must hold. With `saleWeeks` at 4, a tour in its third week of selling stays
    // home, and one with 4 or more may leave.
    const isSold = tour?.phase === 'selling' && tour.weeksSelling >= tour.saleWeeks;
    return isSold && { on: tour.name, isOnce: true, tap: cvtTourBeginRoad };
  },
  'play a show': () => {
    const tour = running();
    // Being pending is not enough here: the date must be due in the current week.
    const stop = someDate((date) => isDue(date, state.week));
    if (!tour || !stop) return;
    // The debut is drawn at the moment of the tap. About half of the shows get `false` in its
    // place.
    const tap = () => playShow(stop.id, chance(0.5) && pick(possibleDebuts())?.id);
    return { on: placeOf(stop), price: showPrice(tour), earns: true, isOnce: true, tap };
  },
  'let a tour run by itself': () => chance(0.2) && running() && { tap: cvtTourToggleAuto },
  'rehearse a tour': () => {
    const tour = running();
    return tour && { on: tour.name, price: rehearsalPrice(tour), isOnce: true, tap: rehearse };
  },
  'let the crew rest': () => running() && chance(0.2) && { isOnce: true, rests: true, tap: cvtTourRest },
  'invite a guest': () => {
    // The artists come sorted by how close their fans are to the player's, so the first 20 are the
    // nearest in size.
    const [stop, guest] = [someDate(), pick(bookableArtists().slice(0, 20))];
    if (!stop || !guest) return;
    // The offer must come first, because accepting takes no arguments and so cannot say which
    // guest is meant.
    const tap = () => {
      offerGuest(stop.id, artistId(guest));
      cvtTourGuestAccept();
    };
    const price = guestPrice({ name: guest.name, fee: guestFee(stop, guest) });
    return { on: guest.name, price, isOnce: true, tap };
  },
  'promote a date': () => {
    const stop = someDate();
    return stop && { on: placeOf(stop), price: PROMOTION, isOnce: true, tap: () => promoteShow(stop.id) };
  },
  'sell a date for less': () => {
    const stop = someDate();
    return stop && { on: placeOf(stop), isOnce: true, tap: () => beginFlashSale(stop.id) };
  },
  'change the prices of a date': () => {
    const stop = someDate(({ inventory }) => inventory !== undefined);
    // Every price line draws its own factor, so one may be halved while another soars. A price of
    // 40 becomes 20, 40, 120 or 40,000.
    const prices = stop?.inventory?.lines.map(({ id, price }) => [id, price * pick([0.5, 1, 3, 1_000])!]);
    return stop && prices && { tap: () => changePrices(stop.id, Object.fromEntries(prices)) };
  },
  'book another night': () => {
    // Dates already played count too, since only their venue is used again.
    const stop = someDate(() => true);
    // The current week is the lower limit, which also covers a tour whose dates have all passed.
    // In week 10 with dates in weeks 9 and 14, the new night falls in week 15.
    const last = Math.max(
      state.week,
      ...(running()?.schedule ?? []).map(({ scheduledWeek }) => scheduledWeek),
    );
    const venue = venueWithId(stop?.venueId);
    if (!venue) return;
    const night = { venue, week: last + 1, seats: venue.cap };
    const price = nightPrice(targetOf('active')!, night);
    // A second show in the same week would cost less, because of the shorter way.
    return { on: venue.name, price, earns: true, tap: () => bookNight('active', night) };
  },
  'move a date to another hall': () => {
    const stop = someDate();
    const hall = stop && pick(hallsIn(stop));
    // Without a date there is no hall either, so this one check covers both.
    if (!hall) return;
    const tap = () => changeHall(stop.id, hall.id, hall.cap);
    return { on: `${placeOf(stop)}, ${hall.name}`, price: hallPrice(stop, hall), isOnce: true, tap };
  },
  'move a date': () => {
    // The date moves one week later, say from week 12 to week 13, and only about three draws in
    // ten propose it.
    const stop = chance(0.3) && someDate();
    return stop && { on: placeOf(stop), isOnce: true, tap: () => moveDate(stop.id, stop.scheduledWeek + 1) };
  },
  'cancel a date': () => {
    const stop = chance(0.3) && someDate();
    return stop && { on: placeOf(stop), isOnce: true, tap: () => cancelDate(stop.id) };
  },
  'record a tour': () => {
    const tour = running();
    const kind = pick<LiveRecording>(['album', 'film']);
    // Each kind is recorded once. If the album was drawn and exists already, there is no idea this
    // time, even if the film is still open.
    if (!tour || isRecorded(tour, kind)) return;
    return { on: kind, price: recordingPrice(kind), isOnce: true, tap: () => createTourLiveRelease(kind) };
  },
  'come home': () => chance(0.2) && running() && { isOnce: true, tap: finishActiveTour },
  'call a tour off': () => chance(0.02) && running() && { isOnce: true, tap: cancelRemainingTour },
};
