import { state } from '../../core/state';

const COUNTS = [
  'cash',
  'fans',
  'buzz',
  'listeners',
  'instapicFollowers',
  'chirpFollowers',
  'cliptokFollowers',
  'ytSubscribers',
] as const;

/** The display, and every sum of the game, needs real numbers. */
export function repairFigures(): void {
  for (const count of COUNTS) state[count] = asNumber(state[count], 0);
  state.netWorth = asNumber(state.netWorth, state.cash);
}

function asNumber(value: unknown, fallback: number): number {
  return typeof value === 'number' && !Number.isNaN(value) ? value : fallback;
}
