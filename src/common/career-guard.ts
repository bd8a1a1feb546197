import { showToast } from '../core/page';
import { state } from '../core/state';
import { type Activity, CAREER_BREAKS } from './career-breaks.data';

/**
 * Whether the artist may do something of this kind, or is on a break from it. Every such operation asks in its first
 * line. The player is told why not, unless the answer only decides what a screen shows.
 */
export function cvtCareerActionAllowed(activity: Activity, quiet = false): boolean {
  const pause = state.careerEvolution?.break;
  if (!pause?.active) return true;
  const { name, pauses } = CAREER_BREAKS[pause.type] ?? CAREER_BREAKS.short;
  if (!pauses.includes(activity)) return true;
  if (!quiet) {
    showToast(`Paused during ${name}`, `This action unlocks in ${pause.remainingWeeks} weeks.`, 'warning');
  }
  return false;
}
