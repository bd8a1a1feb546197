/*
 * Settles a ceremony that the player declines: it is marked as done, its nominations go into the
 * history, and its entries leave the active list.
 */
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { _logAwardHistory, getAwardTotals } from '../award-history';
import type { AwardShow } from '../award-shows.data';
import { entriesAt } from '../entries';
import { markAttended, yearOfNight } from '../record';
import { isNightAhead } from './ceremony';
import { postAwardResults } from './press';

/** The player has chosen not to attend. */
export const hasStayedAway = (show: AwardShow): boolean =>
  state.awardSeasonFlags[`${show.id}_${yearOfNight(show)}_away`] === true;

/** The player doesn't attend. Their nominations remain nominations: nothing is decided. */
export function skipCeremony(show: AwardShow): void {
  if (!isNightAhead(show)) return;
  const year = yearOfNight(show);
  // Two marks are set: the first says the night is dealt with, the second tells staying away from
  // having been there.
  markAttended(show.id, year);
  state.awardSeasonFlags[`${show.id}_${year}_away`] = true;
  state.buzz = Math.max(0, state.buzz);
  const entries = new Set(entriesAt(show, year));
  // Entries with another status aren't logged, but the filter below removes them too, as it
  // compares with the whole set.
  for (const { catName, catId, title, img, status } of entries) {
    if (status !== 'nominated') continue;
    _logAwardHistory({ showId: show.id, category: catName || catId, title, result: 'nominated', img, year });
  }
  state.activeNominations = state.activeNominations.filter((entry) => !entries.has(entry));
  postAwardResults(show);
  // Counted after the loop, so the nominations just logged are included.
  state.nominationsCount = getAwardTotals().nominations;
  updateUI();
  showToast('Skipped', "Fans are disappointed you didn't go.", 'info');
}
