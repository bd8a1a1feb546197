import { showToast } from '../core/page';
import { Refusal } from '../core/refusal';
import { state } from '../core/state';
import { sentence } from '../i18n/sentence';
import { type Activity, CAREER_BREAKS } from './career-breaks.data';

type Pause = readonly [title: string, message: string, kind: 'warning', onButton: string];

/** During a break the buzz stays as it was at the start, whatever happens. */
export const isBuzzFrozen = (): boolean => state.careerEvolution?.break?.active === true;

/**
 * Whether the artist may do something of this kind, or is on a break from it. For whatever no tap has begun, such as a
 * part of the week, and for screens and managers that only want to know: with `quiet`, the player isn't told the reason.
 */
export function cvtCareerActionAllowed(activity: Activity, quiet = false): boolean {
  const pause = pauseOf(activity);
  if (pause && !quiet) showToast(pause[0], pause[1], 'warning');
  return pause === null;
}

/** Refuses what the player has tapped. Not needed for anything with a `Price`: set its `activity`, and `pay` refuses. */
export function refuseOnBreak(activity: Activity): void {
  const pause = pauseOf(activity);
  if (pause) throw new Refusal(...pause);
}

/** The reason why the artist does nothing of this kind now, or null. */
export function pauseOf(activity: Activity): Pause | null {
  const pause = state.careerEvolution?.break;
  if (!pause?.active) return null;
  const { name, pauses } = CAREER_BREAKS[pause.type] ?? CAREER_BREAKS.short;
  if (!pauses.includes(activity)) return null;
  const { remainingWeeks: left } = pause;
  const title = sentence`Paused during ${name}`;
  return [title, `This action unlocks in ${left} weeks.`, 'warning', title];
}
