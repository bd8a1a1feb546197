import { awardSeasonYear } from '../../core/award-year';
import { state } from '../../core/state';
import type { AwardShow } from './award-shows.data';
import { SHOWS_OF_THE_YEAR } from './calendar';
import { chanceOfNomination } from './chances';
import { type Contender, contendersOf } from './contender';
import { canEnter, isOfGenre } from './eligibility';
import { isEntered } from './entries';
import { isSubmissionOpen } from './phase';
import { pointsOf, strongestOf } from './score';
import type { Picks } from './submissions';

export interface GoodEntry {
  show: AwardShow;
  contender: Contender;
  chance: number;
}

/** What would do best there, of all that the player can enter. */
export function bestEntryAt(
  show: AwardShow,
  contenders: readonly Contender[] = contendersOf(awardSeasonYear()),
): GoodEntry | undefined {
  const year = awardSeasonYear();
  const contender = strongestOf(contenders, (each) =>
    show.categories.some((category) => canEnter(category, each, year)),
  );
  return contender && { show, contender, chance: chanceOfNomination(show, pointsOf(contender, 0)) };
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
  const contenders = contendersOf(awardSeasonYear());
  for (const show of open) {
    const best = bestEntryAt(show, contenders);
    if (best && best.chance >= LIKELY) return best;
  }
  return undefined;
}

/**
 * What would probably be nominated is ticked already: one fee pays for all of it. What was recommended is always among
 * it. `contenders` come with the likeliest first.
 */
export function likelyPicks(show: AwardShow, contenders: readonly Contender[]): Picks {
  const year = awardSeasonYear();
  const best = bestEntryAt(show, contenders);
  if (!best || best.chance < LIKELY) return new Map();
  const unlikely = contenders.findIndex((each) => chanceOfNomination(show, pointsOf(each, 0)) < LIKELY);
  const likely = unlikely < 0 ? contenders : contenders.slice(0, unlikely);
  const picks = new Map<string, Contender['id']>();
  for (const category of show.categories) {
    const fitting = likely.find(
      (each) => canEnter(category, each, year) && isOfGenre(category, each.genres[0]),
    );
    if (fitting) picks.set(category.id, fitting.id);
  }
  const isTicked = [...picks.values()].includes(best.contender.id);
  const open = !isTicked && show.categories.find((category) => canEnter(category, best.contender, year));
  if (open) picks.set(open.id, best.contender.id);
  return picks;
}

const HARDLY = 0.05;

/** The player has something to enter, and the fee would still be thrown away. Nobody pays it for them. */
export function isHopeless(show: AwardShow): boolean {
  const best = bestEntryAt(show);
  return best !== undefined && best.chance < HARDLY;
}
