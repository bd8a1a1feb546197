/*
 * Offers the player's vehicles for the arrival and scores the chosen one. A price becomes a flex
 * value, which sorts the list, picks the blurb and limits the score. `fesNightRide` builds the
 * list again to look up the id, then records the ride, writes the result down and sets the next
 * step.
 */
import { within } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { fesPull } from '../pull';
import { nightAt, writeDown } from './night';
import { told } from './told';

/** A vehicle for the arrival. */
export interface Ride {
  id: string;
  name: string;
  img: string;
  price: number;
  /** How much attention it gets, up to 12. */
  flex: number;
  blurb: string;
}

const SHUTTLE: Ride = {
  id: '_shuttle',
  name: 'Artist shuttle',
  img: '',
  price: 0,
  flex: 0,
  blurb: 'The van everyone else takes. No photos, in with the crew.',
};

/**
 * Ordered from high to low, because the first match wins. The last row has to start at the lowest
 * flex, 1, or the lookup finds nothing.
 */
const BLURBS = [
  [10, 'Every camera on the site will turn to it.'],
  [7, 'A serious car. The photographers know what it is.'],
  [4, 'Clean and understated. No one makes a scene.'],
  [1, 'It runs. That’s the best you can say about it.'],
] as const;

/** The player's cars, the most striking first, and a van. */
export function fesNightRides(): Ride[] {
  const cars = state.assets
    .filter(({ type }) => type === 'vehicle')
    .map(({ id, name, img, price }): Ride => {
      const flex = flexOf(price);
      const blurb = BLURBS.find(([from]) => flex >= from)![1];
      return { id, name, img, price, flex, blurb };
    });
  return [...cars.sort((one, other) => other.flex - one.flex), SHUTTLE];
}

/**
 * Logarithmic, so each tenfold price adds 5.7 before rounding: 1,000,000 gives 6 and 10,000,000
 * gives 12. A missing price counts as 50,000 and ends at 1.
 */
const flexOf = (price: number): number =>
  within(1, Math.round((Math.log10(Math.max(50_000, price || 0)) - 5.16) * 5.7 + 1.5), 12);

/** Chooses a vehicle. The more famous the player, the more a car impresses. */
export function fesNightRide(id: string): void {
  const here = nightAt('arrival');
  const ride = fesNightRides().find((each) => each.id === id);
  if (!here || !ride) return;
  const { name, flex } = ride;
  const fame = Math.min(12, Math.round(fesPull().score / 8));
  here.night.ride = { name, flex };
  if (ride === SHUTTLE) {
    writeDown(here, 'Arrival', told('shuttle'), fame >= 8 ? 4 : 2);
  } else {
    // Fame caps what a car is worth: with a fame of 5, a flex of 12 counts as 9, while a flex of 4
    // stays 4.
    const worth = Math.min(flex, fame + 4);
    writeDown(here, 'Arrival', `Pulled up in the ${name}. ${crowdAt(worth)}`, worth);
  }
  here.night.step = 'site';
  updateUI();
}

function crowdAt(worth: number): string {
  if (worth >= 6) return 'The barricade lost its mind.';
  return worth >= 3 ? 'A few cameras turned.' : 'Barely a ripple.';
}
