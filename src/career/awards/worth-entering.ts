import { chanceText } from '../../common/likely';
import { awardSeasonYear } from '../../core/award-year';
import { withArticle } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { AwardShow } from './award-shows.data';
import { SHOWS_OF_THE_YEAR } from './calendar';
import { chanceOfNomination, chanceOnceSure } from './chances';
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

/** The player's work with the best chance at a show. */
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

/** What the work can hope for, in a sentence. If it is sure of a nomination, that is the chance to win. */
export function hopesOf({ show, contender, chance }: GoodEntry): string {
  const win = chanceOnceSure(show, pointsOf(contender, 0));
  return win === undefined
    ? sentence`“${contender.title}” has ${withArticle(chanceText(chance))} chance of a nomination.`
    : sentence`“${contender.title}” will be nominated, and has ${withArticle(chanceText(win))} chance to win.`;
}

const LIKELY = 0.5;
/** The player must have at least ten times the fee. */
const FEES_LEFT = 10;

/** Suggests a show that the player hasn't entered, with a work that would probably be nominated. */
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

const A_CHANCE = 0.1;

/**
 * Preselects the best chance in each category where there is one, because one fee covers all of them. If nothing would
 * probably be nominated and the fee hurts, the player has to tick works on purpose. `contenders` must be sorted, the
 * best chance first.
 */
export function bestPicks(show: AwardShow, contenders: readonly Contender[]): Picks {
  const year = awardSeasonYear();
  const best = bestEntryAt(show, contenders);
  const picks = new Map<string, Contender['id']>();
  if (!best || (best.chance < LIKELY && state.cash < FEES_LEFT * show.cost)) return picks;
  for (const category of show.categories) {
    const fitting = contenders.find(
      (each) => canEnter(category, each, year) && isOfGenre(category, each.genres[0]),
    );
    if (fitting && chanceOfNomination(show, pointsOf(fitting, 0)) >= A_CHANCE) {
      picks.set(category.id, fitting.id);
    }
  }
  // The dashboard may have recommended a work that fits no category of its own genre.
  const isTicked = [...picks.values()].includes(best.contender.id);
  const open = !isTicked && show.categories.find((category) => canEnter(category, best.contender, year));
  if (open && best.chance >= LIKELY) picks.set(open.id, best.contender.id);
  return picks;
}

const HARDLY = 0.05;

/** The player's works have no chance at this show, so the game doesn't spend the fee. */
export function isHopeless(show: AwardShow): boolean {
  const best = bestEntryAt(show);
  return best !== undefined && best.chance < HARDLY;
}
