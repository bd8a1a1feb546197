import { awardSeasonYear } from '../../../core/award-year';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { _logAwardHistory, getAwardTotals } from '../award-history';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { entriesAt } from '../entries';
import { hasAttended, markAttended } from '../record';
import { _awardWinnerScore } from '../score';
import { forgetScores, generateNominations, hasWinners, seasonOf, winnerOf } from '../season-lists';
import { isNightAhead } from './ceremony';
import { postAwardResults, printWinners } from './press';

/** The player has chosen not to attend. */
export const hasStayedAway = ({ id }: AwardShow, year: number): boolean =>
  state.awardSeasonFlags[`${id}_${year}_away`] === true;

/** The player doesn't attend, so others win their categories. */
export function skipCeremony(show: AwardShow): void {
  if (!isNightAhead(show)) return;
  stayAway(show);
  updateUI();
  showToast('Skipped', "Fans are disappointed you didn't go.", 'info');
}

/** Holds tonight's shows without the player, who can't come. */
export function missCeremonies(): void {
  for (const show of AWARD_SHOWS) if (isNightAhead(show)) stayAway(show);
}

/**
 * Holds a show that the player was nominated for and whose week never came, because the calendar jumps ahead after a
 * time in prison. False if there is none.
 */
export function holdSkippedShow(show: AwardShow, year: number): boolean {
  const isNominee = entriesAt(show, year).some(({ status }) => status === 'nominated');
  if (!isNominee || hasAttended(show.id, year) || hasWinners(show, year)) return false;
  stayAway(show, year);
  return true;
}

function stayAway(show: AwardShow, year = awardSeasonYear()): void {
  markAttended(show.id, year);
  state.awardSeasonFlags[`${show.id}_${year}_away`] = true;
  state.buzz = Math.max(0, state.buzz);
  honourOthers(show, year);
  for (const { catName, catId, title, img, status } of entriesAt(show, year)) {
    if (status !== 'nominated') continue;
    _logAwardHistory({ showId: show.id, category: catName || catId, title, result: 'nominated', img, year });
  }
  const gone = new Set(entriesAt(show, year));
  state.activeNominations = state.activeNominations.filter((entry) => !gone.has(entry));
  state.nominationsCount = getAwardTotals().nominations;
}

/** At the end of the week, decides ceremonies that the player hasn't attended. */
export function holdTonightsShow(): void {
  for (const show of AWARD_SHOWS) if (isNightAhead(show)) honourOthers(show, awardSeasonYear());
}

function honourOthers(show: AwardShow, year: number): void {
  decideAmongOthers(show, year);
  postAwardResults(show, year);
  printWinners(show, year);
}

/** Players who are absent can't win. */
export function decideAmongOthers(show: AwardShow, year: number): void {
  generateNominations(show, year);
  for (const nominees of Object.values(seasonOf(show, year))) {
    if (winnerOf(nominees)) continue;
    const others = nominees.filter(({ isPlayer }) => !isPlayer);
    const scores = others.map(({ score = 0 }) =>
      _awardWinnerScore({ isPlayer: false, quality: score }, null, show),
    );
    const winner = others[scores.indexOf(Math.max(...scores))];
    if (winner) winner.winner = true;
  }
  forgetScores(show, year);
}
