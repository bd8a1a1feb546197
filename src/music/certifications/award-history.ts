/*
 * Turns the stored awards of a work into a history for display. The awards come oldest first, are
 * turned round, and are then grouped by week, so both the weeks and the levels in a week run from
 * the newest down.
 */
import type { Certified } from '../../core/record/release';
import { eventWeek } from './award-weeks';
import { storedLabel } from './check-certifications';
import { awardsOf } from './earlier-awards';

interface Event {
  level: string;
  date?: string | null;
  week?: number | null;
  legacy?: true;
}

/** The awards of a song or album in one week, the highest first. */
export interface AwardWeek {
  week: number | null;
  levels: string[];
}

interface AwardHistory {
  first: Event | undefined;
  /** Newest first. */
  weeks: AwardWeek[];
  /** Some awards are missing, because older versions didn't record their weeks. */
  isIncomplete: boolean;
}

export function historyOf(work: Certified): AwardHistory {
  const steps: Event[] = awardsOf(work).filter(({ level }) => level);
  const { certDate: date, certWeek: week } = work;
  // A work with an award but no stored steps still gets one entry, from its own label, date and
  // week.
  if (steps.length === 0 && work.certification)
    steps.push({ level: storedLabel(work), date, week, legacy: true });
  return {
    first: steps[0],
    weeks: byWeek(steps.toReversed()),
    isIncomplete: steps.some((step) => step.legacy && eventWeek(step) === null),
  };
}

function byWeek(events: readonly Event[]): AwardWeek[] {
  const groups = new Map<unknown, AwardWeek>();
  for (const event of events) {
    const week = eventWeek(event);
    // Without a week, equal date texts share a group. Without a date too, the event itself is the
    // key, so it stays alone.
    const key = week ?? (event.date || event);
    const group = groups.get(key);
    if (group) group.levels.push(event.level);
    else groups.set(key, { week, levels: [event.level] });
  }
  return [...groups.values()];
}
