import { isReleased, wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { isHeldNews, whatHolds } from '../../music/release/held';
import { untilRelease } from '../../music/release/release-date';
import { plannedWork, waitingSongs, workAtLabel } from '../../music/release/waiting';
import { missingSessionMoney } from '../../music/studio/session-money';

/** Explains why last week had no streams. The dashboard suggests what to do. */
export function whatWasMissing(): string {
  // A week on set is not quiet, and neither is a premiere.
  const isPremiere = state.movies.some(({ releasedWeek }) => releasedWeek === state.week);
  if (state.activeProduction || isPremiere || state.songs.some(isReleased)) return '';
  const planned = plannedWork();
  if (planned) return sentence`“${planned.title}” comes out ${untilRelease(planned)}.`;
  const [ready] = waitingSongs();
  if (ready) return sentence`“${ready.title}” is finished, but no one can hear it until you release it.`;
  const held = workAtLabel();
  // The weekly review reports it already.
  if (held)
    return isHeldNews(held) ? '' : sentence`You can't release “${held.title}” yet: ${whatHolds(held)}.`;
  const which = state.songs.some(wasReleased)
    ? "You don't have any music out right now"
    : "You haven't recorded a song yet";
  const missing = missingSessionMoney();
  return `${which}. ${missing?.line ?? 'You can afford to record one.'}`;
}
