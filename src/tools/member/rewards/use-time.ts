import { useEffect, useReducer } from 'preact/hooks';
import { later } from '../../../core/this-career';
import { timeToReward } from './daily';

/** The time until the next reward of the day, counted down each second, so that the button appears when it has come. */
export function useTimeToReward(): number {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const time = timeToReward();
  useEffect(() => (time > 0 ? later(1_000, () => redraw(undefined)) : undefined));
  return time;
}
