import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { JUDGED_AFTER, reportOn } from './report';

/** Tells the player when the report on an album is complete. Before that, its songs can't be hits. */
export function tellOfReports(log: WeeklyEventLog): void {
  for (const album of state.projects) {
    if (!isReleased(album) || state.week - releaseWeekOf(album) !== JUDGED_AFTER) continue;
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
