/*
 * Turns the player's submitted entries for a show into nominations or rejections. `entriesToJudge`
 * first sorts out what may be judged, then the statuses are changed on the entries themselves.
 * History, bonus, news and the total follow in that order, because the total is read back from the
 * history.
 */
import { receive } from '../../common/price';
import { awardSeasonYear } from '../../core/award-year';
import { updateUI } from '../../core/page';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import { _logAwardHistory, getAwardTotals } from './award-history';
import type { AwardShow } from './award-shows.data';
import { _artistAwardEntry } from './contender';
import { _awardCategoryEligible } from './eligibility';
import { entriesAt } from './entries';
import { isShortlisted } from './score';
import { tellOfNominations, tellOfRejection } from './shortlist-news';

/** The jury decides about all waiting entries. False if there are none. */
export function triggerNominations(show: AwardShow): boolean {
  // This call already rejects invalid entries, so statuses may have changed even if the result is
  // false.
  const judged = entriesToJudge(show);
  if (judged.length === 0) return false;
  for (const entry of judged) {
    entry.status = isShortlisted(show, entry) ? 'nominated' : 'rejected';
  }
  const nominated = judged.filter(({ status }) => status === 'nominated');
  for (const { catName, catId, title, img } of nominated) {
    _logAwardHistory({ showId: show.id, category: catName || catId, title, img, result: 'nominated' });
  }
  if (nominated.length > 0) {
    const { nomBonus, shortName } = show;
    // Paid once per decision: three nominations bring the same cash as one.
    receive({ cash: nomBonus.cash, bookedAs: 'Awards', of: shortName });
    tellOfNominations(show, nominated);
  } else {
    tellOfRejection(show);
  }
  state.nominationsCount = getAwardTotals().nominations;
  updateUI();
  return true;
}

/** One entry for each category. Entries that are no longer valid are rejected. */
function entriesToJudge(show: AwardShow): Nomination[] {
  const year = awardSeasonYear();
  const artist = _artistAwardEntry(year);
  const taken = new Set<string>();
  // Changes `taken`, so it must run exactly once per entry. Of two entries for one category, the
  // first takes the place and the second is rejected. This holds even if the first then fails the
  // artist check.
  const isValid = ({ catId }: Nomination): boolean => {
    const category = show.categories.find(({ id }) => id === catId);
    if (!category || taken.has(catId)) return false;
    taken.add(catId);
    return category.type !== 'artist' || (artist !== null && _awardCategoryEligible(category, artist, year));
  };
  // Entries that haven't been submitted or have no category are passed over and stay pending.
  const waiting = entriesAt(show, year).filter(
    ({ status, submitted, isPlayer, catId }) => status === 'pending' && submitted && isPlayer && catId,
  );
  return waiting.filter((entry) => {
    const isIn = isValid(entry);
    if (!isIn) entry.status = 'rejected';
    return isIn;
  });
}
