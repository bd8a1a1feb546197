import { count, sumOf, within } from '../../core/numbers';
import type { TourLineupAct } from '../../core/record/tour';
import { state } from '../../core/state';

export type LineupRole = TourLineupAct['role'];

/** The lowest fee for a show in dollars. */
const FLOOR: Readonly<Record<LineupRole, number>> = { headline: 25_000, support: 10_000, opening: 2_500 };

/** The open seats of each show. `expected` is used if no show is booked. */
interface Halls {
  seats: readonly number[];
  expected: number;
}

const averageOf = (seats: readonly number[]): number =>
  sumOf(seats, (each) => each) / Math.max(1, seats.length);

/** The fee that an artist asks for a show. It depends on their fame and the size of the venues. */
export function artistFee(
  artist: { totalFans: number; buzz: number },
  role: LineupRole,
  halls: Halls,
): number {
  const reach = Math.max(count(artist.totalFans), 500 * count(artist.buzz));
  const popularity = Math.min(20, Math.sqrt(reach / 100_000));
  const { seats, expected } = halls;
  const averageSeats = seats.length > 0 ? averageOf(seats) : expected;
  const venue = within(0.6, Math.sqrt(averageSeats / 5_000), 4);
  const discount = Math.min(0.15, (liveReputation() / 100) * 0.15);
  return Math.round((FLOOR[role] * (1 + popularity) * venue * (1 - discount)) / 100) * 100;
}

/** The lowest share of their fee that an artist accepts. If the player has a good name on stage, it is lower. */
export const leastPart = (): number => 0.9 - Math.min(0.1, liveReputation() / 1_000);

const liveReputation = (): number => within(0, count(state.liveReputation), 100);
