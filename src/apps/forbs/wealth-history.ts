import { AGE_YEAR } from '../../core/calendar';
import { seeded } from '../../core/chance';
import { now } from '../../core/clock';
import { orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';

/** The fortune on which the estimates for earlier years are based: that of the day the magazine was first opened. */
const known = careerMemory<{ since: number; worth: number } | null>(() => null);

/** Call this when the player opens the magazine, so that its estimates don't change while they read. */
export function estimateEarlierYears(): void {
  const since = firstYear();
  if (known.value?.since !== since) known.set({ since, worth: orZero(state.netWorth) });
}

const thisYear = (): number => new Date(now()).getFullYear();
const firstYear = (): number => thisYear() - Math.max(1, Math.floor((state.week || 1) / AGE_YEAR));

/** One estimate for each year of the career, and the real figure for today. */
export function wealthHistory(): { year: number; worth: number }[] {
  const since = firstYear();
  const years = thisYear() - since + 1;
  const base = known.value?.worth ?? orZero(state.netWorth);
  const luck = seeded(`${state.name} ${since}`);
  return Array.from({ length: years }, (_, place) => ({
    year: since + place,
    worth:
      place === years - 1
        ? orZero(state.netWorth)
        : Math.max(0, base * (0.05 + (place / years) * 0.95) * (0.85 + luck() * 0.3)),
  }));
}
