/*
 * Plots a song's recent weekly streams and says how far the current week lies below its peak. A
 * song without recorded weeks gets no panel.
 */
import { formatCompact } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { sentence } from '../../../i18n/sentence';
import { Curve } from '../../../ui/curve';
import { Panel } from './panel';

/** The recent streams of a single, at the end of its deep dive. */
export function StreamCurve({ song }: { song: Song }) {
  const { recentWeeks: weeks, weeklyStreams, peakWeeklyStreams: peak } = song;
  if (weeks.length === 0) return null;
  // For 750 streams against a peak of 1,000 this gives 25. A gap of less than half a percent
  // rounds to 0 and counts as the best week.
  const below = Math.round(100 * (1 - weeklyStreams / Math.max(1, peak)));
  return (
    <Panel
      title={weeks.length === 1 ? 'First week' : sentence`Last ${weeks.length} weeks`}
      aside={<b class="figure text-[17px]">{formatCompact(weeklyStreams)}</b>}
    >
      <Curve values={weeks} label="Weekly streams" lines={3} marksPeak colour="var(--accent)" />
      <p class="small mt-3">
        {below > 0
          ? sentence`${below}% below its best week, which had ${formatCompact(peak)} streams.`
          : 'This is the best week so far.'}
      </p>
    </Panel>
  );
}
