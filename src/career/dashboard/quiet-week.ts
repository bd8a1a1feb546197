import { isReleased, wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { whatHolds } from '../../music/release/held';
import { untilRelease } from '../../music/release/release-date';
import { plannedWork, waitingSongs, workAtLabel } from '../../music/release/waiting';
import { missingSessionMoney } from '../../music/studio/session-money';

/** Explains why last week had no streams. The dashboard suggests what to do. */
export function whatWasMissing(): string {
  if (state.songs.some(isReleased)) return '';
  const planned = plannedWork();
  if (planned) return `“${planned.title}” comes out ${untilRelease(planned)}.`;
  const [ready] = waitingSongs();
  if (ready) return `“${ready.title}” is finished, but nobody can hear it in your vault.`;
  const held = workAtLabel();
  // The weekly review reports it already.
  if (held) return held.heldWeek === state.week ? '' : `“${held.title}” can't come out: ${whatHolds(held)}.`;
  const which = state.songs.some(wasReleased)
    ? 'Your music is gone, and there is no new song'
    : 'There is no song of yours yet';
  const missing = missingSessionMoney();
  return `${which}. ${missing?.line ?? 'You have the money to record one.'}`;
}
