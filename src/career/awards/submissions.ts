/*
 * Enters works for an award show, either one work in one category or a whole list of picks at
 * once. Both ways check that the show is open, look the chosen ids up again among the works that
 * fit, and throw a `Refusal` if something is wrong. The fee and the entries come after those
 * refusals, so a refused submission adds no entry. A toast and a refresh of the screen end both.
 */
import { refuseOnBreak } from '../../common/career-guard';
import { untilWeekOfYear } from '../../common/distance';
import { checkPrice } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { formatNumber } from '../../core/format';
import { sameId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { cvtPrepareHeavyAction } from '../../shell/performance/prepare-heavy-action';
import type { AwardCategory, AwardShow } from './award-shows.data';
import { keepCampaign } from './campaign';
import { type Contender, contendersOf } from './contender';
import { _awardCategoryEligible } from './eligibility';
import { _awardPayEntryFee, addEntry, entryFee, entryIn } from './entries';
import { isSubmissionOpen } from './phase';

/** The works that can be entered in a category. */
export const candidatesFor = (
  category: AwardCategory,
  year = awardSeasonYear(),
  contenders = contendersOf(year),
): Contender[] => contenders.filter((each) => _awardCategoryEligible(category, each, year));

/** Refuses if the show no longer accepts entries. The screen may have been open for a while. */
function refuseWhenClosed(show: AwardShow): void {
  if (isSubmissionOpen(show)) return;
  throw new Refusal(
    'Submissions Closed',
    sentence`${show.name} will be taking entries again ${untilWeekOfYear(show.submissionWeek)}.`,
  );
}

/** Enters a work or the artist in one category. */
export function confirmSubmission(show: AwardShow, category: AwardCategory, id: Contender['id']): void {
  refuseOnBreak('awards');
  refuseWhenClosed(show);
  cvtPrepareHeavyAction();
  const year = awardSeasonYear();
  // The id is looked up among the works that fit now, so a choice that has stopped being eligible
  // ends in a refusal.
  const contender = candidatesFor(category, year).find((each) => sameId(each.id, id));
  if (!contender) {
    throw new Refusal(
      'Not Eligible',
      sentence`The ${year} season takes work released this year, or last year within the past 12 months.`,
    );
  }
  if (entryIn(show, category)) throw new Refusal('Error', 'You already submitted to this category!');
  const fee = entryFee(show);
  // Has to come before the fee is paid and the entry is added. A fee without a cash part is shown
  // as 0.
  checkPrice({ ...fee, tooPoor: ['Insufficient Funds', sentence`You need $${formatNumber(fee.cash ?? 0)}`] });

  _awardPayEntryFee(show);
  // The key joins show, season and category: `grammy`, 2031 and `one` give `grammy_2031_one`.
  addEntry(show, category, contender, { key: `${show.id}_${year}_${category.id}` });
  showToast('Submitted', sentence`Application sent for ${category.name}`, 'info');
  updateUI();
}

/** The chosen work for each category, by id. */
export type Picks = ReadonlyMap<string, Contender['id']>;

/** Enters all chosen works. */
export function _confirmShowSubmission(show: AwardShow, picks: Picks): void {
  keepCampaign(show);
  refuseOnBreak('awards');
  if (picks.size === 0) throw new Refusal('Nothing Picked', 'Pick at least one entry to submit');
  refuseWhenClosed(show);
  cvtPrepareHeavyAction();
  const year = awardSeasonYear();
  // Gathered once and handed to `candidatesFor`, whose default would gather them anew for each
  // category.
  const contenders = contendersOf(year);
  const chosen = [...picks].map(([catId, id]) => {
    const category = show.categories.find((each) => each.id === catId);
    // An unknown category gets an empty list, so its contender is missing too and the check below
    // refuses it.
    const fitting = category ? candidatesFor(category, year, contenders) : [];
    return { category, contender: fitting.find((each) => sameId(each.id, id)) };
  });
  // One bad pick refuses the whole list, so nothing is entered in part. The check also tells
  // TypeScript that both fields are present from here on.
  if (!chosen.every(isWhole)) {
    throw new Refusal(
      'Not Eligible',
      sentence`Every entry must be a song, album or music video from the ${year} season (released this year, or last year within the past 12 months).`,
    );
  }

  // Categories entered earlier are dropped without a word: three picks with one already entered
  // add two entries. It's refused only if none is left.
  const fresh = chosen.filter(({ category }) => !entryIn(show, category));
  if (fresh.length === 0) throw new Refusal('Error', 'You already submitted to these categories!');
  // Called once for the whole list, however many categories are in it.
  _awardPayEntryFee(show);
  for (const { category, contender } of fresh) addEntry(show, category, contender);
  const entries = fresh.length === 1 ? '1 entry submitted' : `${fresh.length} entries submitted`;
  showToast('Submitted ✓', `${show.name} — ${entries}`, 'success');
  updateUI();
}

interface Chosen {
  category: AwardCategory;
  contender: Contender;
}
const isWhole = (choice: Partial<Chosen>): choice is Chosen => Boolean(choice.category && choice.contender);
