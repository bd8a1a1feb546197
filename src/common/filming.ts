import { Refusal } from '../core/refusal';
import { state } from '../core/state';
import { sentence } from '../i18n/sentence';

/** The weeks that the artist still has to film, this one included. 0 if they aren't filming. */
export function weeksOnSet(): number {
  const { activeProduction: shoot } = state;
  return shoot ? Math.max(1, shoot.weeks - shoot.weeksDone) : 0;
}

/** For whatever needs the artist's whole time for weeks, such as a tour. */
export function refuseWhileFilming(): void {
  const weeks = weeksOnSet();
  if (weeks === 0) return;
  throw new Refusal(
    "You're filming",
    weeks === 1 ? "You're filming for 1 more week." : sentence`You're filming for ${weeks} more weeks.`,
  );
}
