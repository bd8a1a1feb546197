import { awardSeasonYear } from '../../core/award-year';
import { state } from '../../core/state';
import type { AwardShow } from './award-shows.data';
import { SHOWS_OF_THE_YEAR } from './calendar';
import { chanceOfNomination } from './chances';
import { type Contender, contendersOf } from './contender';
import { _awardCategoryEligible } from './eligibility';
import { isEntered } from './entries';
import { isSubmissionOpen } from './phase';
import { pointsOf, strongestOf } from './score';

export interface GoodEntry {
  show: AwardShow;
  contender: Contender;
  chance: number;
}

const LIKELY = 0.5;
/** Nobody spends their last money on a fee. */
const FEES_LEFT = 10;

/** A show that the player has not entered, and the work that would probably be nominated there. */
export function showWorthEntering(): GoodEntry | undefined {
  const open = SHOWS_OF_THE_YEAR.filter(
    (show) => isSubmissionOpen(show) && !isEntered(show) && state.cash >= FEES_LEFT * show.cost,
  );
  if (open.length === 0) return undefined;
  const year = awardSeasonYear();
  const contenders = contendersOf(year);
  for (const show of open) {
    const contender = strongestOf(contenders, (each) =>
      show.categories.some((category) => _awardCategoryEligible(category, each, year)),
    );
    if (!contender) continue;
    const chance = chanceOfNomination(show, pointsOf(contender, 0));
    if (chance >= LIKELY) return { show, contender, chance };
  }
  return undefined;
}
