import { showToast } from '../core/page';
import { Refusal } from '../core/refusal';
import { state } from '../core/state';
import { type Activity, CAREER_BREAKS } from './career-breaks.data';

/** Whatever is said of the artist, the buzz stays as it was when they left, until they are back. */
export const isBuzzFrozen = (): boolean => state.careerEvolution?.break?.active === true;

/**
 * Whether the artist may do something of this kind, or is on a break from it. Every such operation asks in its first
 * line. The player is told why not, unless the answer only decides what a screen shows.
 */
export function cvtCareerActionAllowed(activity: Activity, quiet = false): boolean {
  const pause = pauseOf(activity);
  if (pause && !quiet) showToast(...pause, 'warning');
  return pause === null;
}

/** The same for a rule that refuses. What has a price says there what it is, and `pay` refuses it. */
export function refuseOnBreak(activity: Activity): void {
  const pause = pauseOf(activity);
  if (pause) throw new Refusal(...pause);
}

/** Why the artist does nothing of this kind, for as long as that is so. */
export function pauseOf(activity: Activity): [title: string, message: string] | null {
  const pause = state.careerEvolution?.break;
  if (!pause?.active) return null;
  const { name, pauses } = CAREER_BREAKS[pause.type] ?? CAREER_BREAKS.short;
  if (!pauses.includes(activity)) return null;
  return [`Paused during ${name}`, `This action unlocks in ${pause.remainingWeeks} weeks.`];
}
