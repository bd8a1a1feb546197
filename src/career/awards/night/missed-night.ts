/*
 * Adds a line to the week's log for a ceremony that has passed without the player, naming the
 * winner or counting the lost awards. `tellOfMissedNight` works out which week and season have
 * just ended, and `lostAt` compares the player's nominations with the winners of that season.
 */
import { AWARD_WEEKS_PER_YEAR, awardSeasonYear } from '../../../core/award-year';
import { open } from '../../../core/page';
import { sentence } from '../../../i18n/sentence';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { AWARD_SHOWS, type AwardShow } from '../award-shows.data';
import { hasAttended } from '../record';
import { seasonOf, winnerOf } from '../season-lists';
import { theShow } from '../the-show';
import { hasStayedAway, holdSkippedShow } from './stay-away';

/** Tells nominees who missed a ceremony who has won. */
export function tellOfMissedNight(weekOfYear: number, log: WeeklyEventLog): void {
  const isNewYear = weekOfYear === 1;
  // In week 1 the week before belongs to the previous season, so the week becomes
  // `AWARD_WEEKS_PER_YEAR` and the year drops by 1. In week 10 it is week 9 of the current season.
  const lastWeek = isNewYear ? AWARD_WEEKS_PER_YEAR : weekOfYear - 1;
  const year = awardSeasonYear() - Number(isNewYear);
  for (const show of AWARD_SHOWS) {
    // The week is checked first, so `holdSkippedShow` isn't called for a show that is still to
    // come.
    const isSkipped = show.eventWeek <= lastWeek && holdSkippedShow(show, year);
    const isOver = isSkipped || show.eventWeek === lastWeek;
    // A skipped night also counts as attended, so staying away has to be ruled out separately.
    const wasThere = hasAttended(show.id, year) && !hasStayedAway(show, year);
    const [first, ...others] = isOver && !wasThere ? lostAt(show, year) : [];
    if (!first) continue;
    const outcome =
      others.length === 0
        ? sentence`${first.category} went to ${first.winner}.`
        : sentence`You didn't win any of the ${others.length + 1} awards you were up for.`;
    log.push({
      kind: 'muted',
      parts: sentence`You missed ${{ bold: theShow(show), isText: true }}. ${outcome}`,
      leadsTo: () => open('openAwardDetail', { showId: show.id }),
    });
  }
}

/** The player's nominations at a show, with the winners. */
const lostAt = (show: AwardShow, year: number): { category: string; winner: string }[] =>
  show.categories.flatMap(({ id, name }) => {
    const nominees = seasonOf(show, year)[id];
    const winner = winnerOf(nominees);
    const isLost = winner && !winner.isPlayer && nominees?.some(({ isPlayer }) => isPlayer);
    return isLost ? [{ category: name, winner: winner.artist }] : [];
  });
