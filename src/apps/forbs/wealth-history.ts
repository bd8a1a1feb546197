import { weekOfMonth } from '../../core/calendar';
import { seeded } from '../../core/chance';
import { orZero } from '../../core/numbers';
import { daysSoFar, firstYear, weekOfEntry } from '../../core/past-weeks';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';

/** The fortune on which the estimates for earlier years are based: that of the day the magazine was first opened. */
const known = careerMemory<{ since: number; worth: number } | null>(() => null);

/** Call this when the player opens the magazine, so that its estimates don't change while they read. */
export function estimateEarlierYears(): void {
  const since = earliest();
  if (known.value?.since !== since) known.set({ since, worth: orZero(state.netWorth) });
}

const thisYear = (): number => state.date.getFullYear();
/** If the career's dates don't fit its weeks, every month counts as four. */
const firstWeekOfYear = (): number =>
  1 + daysSoFar().findIndex((day) => day.getFullYear() === thisYear()) ||
  state.week - (4 * state.date.getMonth() + weekOfMonth(state.week) - 1);

/** The last figure that was noted when this year began. Nobody noted any while the artist was in prison. */
function worthLastYear(): number | undefined {
  const january = firstWeekOfYear();
  let place = 0;
  while ((weekOfEntry(place) ?? 0) > january) place++;
  return state.netWorthHistory.at(-1 - place);
}

/** A career in its first year has an estimate for the year before, so that there is a curve. */
const earliest = (): number => Math.min(firstYear(), thisYear() - 1);

/** The fortune at the end of each year of the career, and today's. Years that nobody has counted are estimated. */
export function wealthHistory(): { year: number; worth: number; isEstimate: boolean }[] {
  const since = earliest();
  const years = thisYear() - since + 1;
  const base = known.value?.worth ?? orZero(state.netWorth);
  const luck = seeded(`${state.name} ${since}`);
  const counted = [orZero(state.netWorth), worthLastYear()];
  return Array.from({ length: years }, (_, place) => {
    const estimate = Math.max(0, base * (0.05 + (place / years) * 0.95) * (0.85 + luck() * 0.3));
    const worth = counted[years - 1 - place];
    return { year: since + place, worth: worth ?? estimate, isEstimate: worth === undefined };
  });
}
