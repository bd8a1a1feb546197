import { count, within } from '../../../core/numbers';
import type { TourLineupAct } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { sumOf } from '../tickets/cents';

export type LineupRole = TourLineupAct['role'];

/** The least an artist plays for, in dollars a night. */
const FLOOR: Readonly<Record<LineupRole, number>> = { headline: 25_000, support: 10_000, opening: 2_500 };

/** Open seats of each night; `expected` counts where nothing is booked yet. */
interface Halls {
  seats: readonly number[];
  expected: number;
}

/** What an artist asks for a night: the more people know them and the larger the halls, the more. */
export function artistFee(
  artist: { totalFans: number; buzz: number },
  role: LineupRole,
  halls: Halls,
): number {
  const reach = Math.max(count(artist.totalFans), 500 * count(artist.buzz));
  const popularity = Math.min(20, Math.sqrt(reach / 100_000));
  const { seats, expected } = halls;
  const average = seats.length > 0 ? sumOf(seats, (each) => each) / seats.length : expected;
  const venue = within(0.6, Math.sqrt(average / 5_000), 4);
  const discount = Math.min(0.15, (liveReputation() / 100) * 0.15);
  return Math.round((FLOOR[role] * (1 + popularity) * venue * (1 - discount)) / 100) * 100;
}

/** Why an act is paid what it is paid. */
export type Contract = Pick<TourLineupAct, 'fee' | 'largestHall' | 'role' | 'fans' | 'buzz'>;

/** What an act gets for a night with so many open seats. In a larger hall than was agreed it asks what is fair there. */
export function feeAt(seats: number, { fee, largestHall = Infinity, role, fans, buzz }: Contract): number {
  if (seats <= largestHall) return fee;
  return Math.max(fee, artistFee({ totalFans: fans, buzz }, role, { seats: [seats], expected: seats }));
}

/** The least they accept, as a part of what they ask. A good name on stage helps. */
export const leastPart = (): number => 0.9 - Math.min(0.1, liveReputation() / 1_000);

const liveReputation = (): number => within(0, count(state.liveReputation), 100);
