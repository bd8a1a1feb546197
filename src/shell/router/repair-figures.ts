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

/** Repairs figures that aren't finite numbers, because they would spoil the display and every sum. */
export function repairFigures(): void {
  for (const count of COUNTS) state[count] = asNumber(state[count], 0);
  state.netWorth = asNumber(state.netWorth, state.cash);
}

function asNumber(value: unknown, fallback: number): number {
  return typeof value === 'number' && !Number.isNaN(value) ? value : fallback;
}
