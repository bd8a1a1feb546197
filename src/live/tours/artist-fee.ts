import { count, within } from '../../core/numbers';
import type { TourLineupAct } from '../../core/record/tour';
import { state } from '../../core/state';
import { sumOf } from './tickets/cents';

export type LineupRole = TourLineupAct['role'];

/** The least an artist plays for, in dollars a night. */
const FLOOR: Readonly<Record<LineupRole, number>> = { headline: 25_000, support: 10_000, opening: 2_500 };

/** Open seats of each night; `expected` counts where nothing is booked yet. */
interface Halls {
  seats: readonly number[];
  expected: number;
}

export const averageOf = (seats: readonly number[]): number =>
  sumOf(seats, (each) => each) / Math.max(1, seats.length);

/** An artist asks more for a larger hall, up to a point. */
const worthOfHall = (seats: number): number => within(0.6, Math.sqrt(seats / 5_000), 4);

/** What an artist asks for a night: the more people know them and the larger the halls, the more. */
export function artistFee(
  artist: { totalFans: number; buzz: number },
  role: LineupRole,
  halls: Halls,
): number {
  const reach = Math.max(count(artist.totalFans), 500 * count(artist.buzz));
  const popularity = Math.min(20, Math.sqrt(reach / 100_000));
  const { seats, expected } = halls;
  const venue = worthOfHall(seats.length > 0 ? averageOf(seats) : expected);
  const discount = Math.min(0.15, (liveReputation() / 100) * 0.15);
  return Math.round((FLOOR[role] * (1 + popularity) * venue * (1 - discount)) / 100) * 100;
}

/** What was agreed for halls of one size, in those that are played. */
export const feeInHall = (fee: number, agreed: number, played: number): number =>
  Math.round((fee * worthOfHall(played)) / worthOfHall(agreed));

/**
 * What an act gets for each of its nights, given their open seats. A contract follows the halls that are really played:
 * otherwise a star who has signed for clubs would fill stadiums for the same money. Headliners live on the gate.
 */
export function feeFor(seats: readonly number[], { fee, averageHall, role }: Contract): number {
  if (role === 'headline') return 0;
  return averageHall && seats.length > 0 ? feeInHall(fee, averageHall, averageOf(seats)) : fee;
}

export type Contract = Pick<TourLineupAct, 'fee' | 'averageHall' | 'role'>;

/** The least they accept, as a part of what they ask. A good name on stage helps. */
export const leastPart = (): number => 0.9 - Math.min(0.1, liveReputation() / 1_000);

const liveReputation = (): number => within(0, count(state.liveReputation), 100);
