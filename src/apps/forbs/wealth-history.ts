import { uniform } from '../../core/chance';
import { now } from '../../core/clock';
import { count, orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';

/** The estimates for earlier years. They stay the same until the game is closed, or another year has been played. */
const estimates = careerMemory<{ since: number; worths: readonly number[] } | null>(() => null);

/** The fortune in each year played, counted back from the year on the phone. The last one is today's. */
export function wealthHistory(): { year: number; worth: number }[] {
  const played = Math.max(1, Math.floor(count(state.week) / 52));
  const since = new Date(now()).getFullYear() - played;
  const today = orZero(state.netWorth);
  if (estimates.value?.since !== since) {
    const points = played + 1;
    const worths = Array.from({ length: points }, (_, place) =>
      Math.max(0, today * (0.05 + (place / points) * 0.95) * uniform(0.85, 1.15)),
    );
    estimates.set({ since, worths });
  }
  return estimates.value!.worths.map((worth, place) => ({
    year: since + place,
    worth: place === played ? today : worth,
  }));
}
