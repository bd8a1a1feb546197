import { TOUR_STAFF_ROLES } from '../../../data/tours';
import type { TourDraft } from '../draft/draft';
import { tourFrom } from '../draft/launch';
import { outlookNow } from '../draft/outlook';
import { chanceOfTrouble } from '../road-events';
import { setlistOf, setlistStrength } from '../setlist';
import { fansWon, reviewOf } from '../settle-show';
import { sumOf } from '../tickets/cents';

/** Forecasts that depend on the crew. */
export interface WithCrew {
  /** The likely score of a show, from 50 to 100. */
  score: number;
  /** New fans on the whole tour. */
  fans: number;
  /** The share of shows with a bad event, from 0 to 1. */
  trouble: number;
}

/** Forecasts for the planned crew, and what each role adds. They come from the rules that are used for real shows. */
export function crewOf(plan: TourDraft) {
  const tour = tourFrom(plan);
  const strength = setlistStrength(setlistOf(tour));
  const { nights } = outlookNow(plan);
  const withCrew = (staff: readonly string[]): WithCrew => {
    const crewed = { ...tour, setup: { ...tour.setup, staff: [...staff] } };
    return {
      score: reviewOf(crewed, strength),
      fans: sumOf(nights, ({ sold }) => fansWon(crewed, sold, strength)),
      trouble: chanceOfTrouble(crewed),
    };
  };
  const roles = TOUR_STAFF_ROLES.map((role) => {
    const others = plan.staff.filter((each) => each !== role.id);
    const [without, hired] = [withCrew(others), withCrew([...others, role.id])];
    const worth: WithCrew = {
      score: hired.score - without.score,
      fans: hired.fans - without.fans,
      trouble: hired.trouble - without.trouble,
    };
    return { ...role, worth };
  });
  return { ...withCrew(plan.staff), roles };
}
