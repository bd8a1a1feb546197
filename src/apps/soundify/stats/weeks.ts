import { state } from '../../../core/state';

/** How many listened each month, as each week ended, the oldest first. The weekly reports know some of the time before. */
export function listenersByWeek(): { week: number; listeners: number }[] {
  const { soundifyWeeks: counted, weeklyReportHistory: reports } = state;
  const first = counted[0]?.week ?? Number.POSITIVE_INFINITY;
  return [...reports.filter(({ week }) => week < first), ...counted];
}

/** What Soundify played in each week, the oldest first. */
export function playsByWeek(): number[] {
  const { soundifyWeeks: counted, _recentSoundifyStreams: lastMonth } = state;
  return counted.length < lastMonth.length ? [...lastMonth] : counted.map(({ streams }) => streams);
}
