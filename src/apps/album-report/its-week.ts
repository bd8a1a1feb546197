import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { JUDGED_AFTER, reportOn } from './report';

/**
 * Tells the player when the report on an album is complete. Before that, its songs can't be hits. What was complete
 * while they were in prison is told in their first week outside.
 */
export function tellOfReports(log: WeeklyEventLog): void {
  const lastTold = state.weeklyReportHistory.at(-1)?.week ?? state.week - 1;
  for (const album of state.projects) {
    const complete = releaseWeekOf(album) + JUDGED_AFTER;
    if (!isReleased(album) || complete <= lastTold || complete > state.week) continue;
    const { title, score } = reportOn(album);
    log.push({
      kind: 'info',
      about: 'review',
      isNews: true,
      parts: sentence`The report on ${{ bold: title }} is in: ${score}`,
      leadsTo: () => open('openAlbumReportCard', { id: album.id }),
    });
  }
}
