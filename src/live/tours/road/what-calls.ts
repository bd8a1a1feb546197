/*
 * Works through the state of the tour in a fixed order, and the first case that applies decides
 * the text or false.
 */
import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { isDue, isPending } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { whyNotPlay } from '../night/why-not-play';

/** What the tour needs from the player now, in a few words, or false. */
export function whatCalls(): string | false {
  const { tour, week } = state;
  if (!tour.active) return false;
  // Asked before the career guard, so a fully played tour is announced even while performing is
  // not allowed.
  if (!tour.schedule.some(isPending)) return 'All shows played';
  if (!cvtCareerActionAllowed('performance', true)) return false;
  const due = tour.schedule.find((stop) => isDue(stop, week));
  if (tour.phase === 'selling') return due !== undefined && 'Ready for the road';
  // Silent when auto-run is on or something prevents the show.
  return due !== undefined && !tour.autoRun && whyNotPlay(due.id) === null && `Tonight: ${due.city}`;
}
