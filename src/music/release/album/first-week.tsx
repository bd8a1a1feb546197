/*
 * Shows what an album would stream in its first week if it came out today, and adds advice where
 * waiting or another date matters. The forecasts come from the outlook functions and are worked
 * out again at each drawing from the project and the shared state. Nothing is changed here.
 */
import { formatCompact } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { CeilingLine } from '../../../sim/model/ceiling-line';
import { getLevelCeilings } from '../../../sim/model/level-ceilings';
import { counted } from '../../catalog/counted';
import { projectAllTracks } from '../../catalog/tracks';
import { weeksBusy } from './attention';
import { CrowdedOut } from './crowded-out-lines';
import { bestTrackOutlook, firstWeekOutlook, weeksCrowded } from './outlook';
import { weeksAhead } from './pre-saves';
import { releaseTracks } from './release-tracks';

/** A forecast for the first week, and whether it is good for this artist. */
export function FirstWeek({ project }: { project: Project }) {
  // Albums without a recorded debut count as 0, and the leading 0 covers a career without albums.
  // The comparison is then left out.
  const best = Math.max(0, ...state.projects.map(({ officialDebutStreams = 0 }) => officialDebutStreams));
  const busy = weeksBusy(releaseTracks(projectAllTracks(project)));
  const streams = firstWeekOutlook(project);
  // Gets the forecast for today as well, so it has to come after it.
  const crowded = weeksCrowded(project, streams);
  // A star's songs may reach the limit of their level today already.
  const isWorthWaiting = busy >= crowded && firstWeekOutlook(project, { weeks: busy }) > streams;
  // A release can raise the level, and with it the limit.
  const breaksLimit = bestTrackOutlook(project) > getLevelCeilings().streamPerSong;
  // At most one of the two hints to wait appears, the one with the longer wait. With busy at 3 and
  // crowded at 2, the album hint shows if the forecast for three weeks ahead beats today's. With
  // busy at 2 and crowded at 4, the singles hint shows. The lines about crowded out albums use the
  // project's own date instead of today.
  return (
    <section class="mt-5 text-center">
      <h3 class="label">Likely first week</h3>
      <p class="figure mt-2 text-[44px]">{formatCompact(streams)}</p>
      <p class="small mt-1.5">
        streams if you release it today
        {best > 0 && ` · your best album opened with ${formatCompact(best)}`}
      </p>
      {isWorthWaiting && (
        <p class="small mt-1.5">
          {sentence`People are still busy with your last album. In ${counted(busy, 'week')}, this one would open bigger.`}
        </p>
      )}
      {crowded > busy && (
        <p class="small mt-1.5">
          {sentence`People are still busy with your latest singles. In ${counted(crowded, 'week')}, this one would open bigger.`}
        </p>
      )}
      <CrowdedOut project={project} weeks={weeksAhead(project)} />
      {!breaksLimit && (
        <div class="mt-3">
          <CeilingLine />
        </div>
      )}
    </section>
  );
}
