/*
 * Turns the chosen lifespan plan into a year and a month of death. The fixed plans count from the
 * start year and draw the month by chance, while a custom plan reads the player's text and may
 * refuse it. Months count from 0.
 */
import { whole } from '../../core/chance';
import type { IdentityFields } from '../../core/record/identity';
import { Refusal } from '../../core/refusal';

export type LifespanPlan = 'natural' | '27' | 'peak' | 'custom';

interface Plan {
  lifespan: LifespanPlan;
  year: number;
  deathYear: string;
  deathMonth: string;
}

/** The month of the artist's death, fixed before the first song. */
export function plannedDeath({ lifespan, year, ...typed }: Plan): NonNullable<IdentityFields['deathDate']> {
  switch (lifespan) {
    case '27':
      // A career that starts in 2020 ends in 2027.
      return { year: year + 7, month: whole(0, 11) };
    case 'peak':
      return { year: year + 15, month: whole(0, 11) };
    case 'natural':
      return { year: year + 50 + whole(0, 19), month: whole(0, 11) };
    case 'custom':
      return exactDeath(typed, year);
  }
}

function exactDeath({ deathYear, deathMonth }: Pick<Plan, 'deathYear' | 'deathMonth'>, start: number) {
  // Empty or unreadable text becomes 0, which the next check refuses, as the lowest limit is 1.
  const year = Number.parseInt(deathYear, 10) || 0;
  if (year < Math.max(1, start)) throw new Refusal('Invalid Date', 'Death year must be in the future!');
  // Typed months count from 1, so "6" is returned as 5.
  const month = Number.parseInt(deathMonth, 10);
  // Without a month the artist lives through the whole year.
  return { year, month: Number.isNaN(month) ? 12 : month - 1 };
}
