import { open } from '../../../core/page';
import { state } from '../../../core/state';

const WARNINGS = 2;
/** The length of each suspension in weeks. After the last one, the account is closed for good. */
const SUSPENSIONS = [3, 6] as const;

/** Punishes a post with a slur: two warnings, then suspensions that get longer each time. */
export function punishSlur(): void {
  const warnings = Math.max(state.chirpModerationWarnings, state.chirpFirstWarning ? 1 : 0);
  if (warnings < WARNINGS) warn(warnings + 1);
  else suspend();
}

function warn(warning: number): void {
  state.chirpFirstWarning = true;
  state.chirpModerationWarnings = warning;
  open('chirpPolicyWarning', { warning });
}

function suspend(): void {
  state.chirpBanCount += 1;
  const count = state.chirpBanCount;
  Object.assign(state, {
    chirpBanned: true,
    chirpStrikes: Math.min(3, count),
    chirpBanDuration: count > 1 ? SUSPENSIONS[1] : SUSPENSIONS[0],
    chirpBanReason: 'Repeated use of hateful slurs after two warnings.',
    chirpBanWeek: state.week,
    chirpAppealed: false,
    chirpMonetized: false,
  });
  if (count <= SUSPENSIONS.length) return;
  Object.assign(state, {
    chirpPermaBanned: true,
    chirpAppealCooldownWeek: 0,
    chirpFollowers: 0,
    chirpVerified: false,
    chirpBlue: false,
  });
}
