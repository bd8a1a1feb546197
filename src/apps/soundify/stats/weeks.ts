import { state } from '../../../core/state';

/**
 * The monthly listeners at the end of each week, the oldest first. For weeks before these were counted, the weekly
 * reports are used.
 */
export function listenersByWeek(): { week: number; listeners: number }[] {
  const { soundifyWeeks: counted, weeklyReportHistory: reports } = state;
  const first = counted[0]?.week ?? Number.POSITIVE_INFINITY;
  return [...reports.filter(({ week }) => week < first), ...counted];
}
