import { isPlayerPost } from '../../../common/posts';
import { open, showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { keepPosters } from '../../../music/promotion/announcement/posts';
import { switchXView } from '../way';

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

/** The length of the current suspension in weeks. */
export const suspensionLength = (): number => state.chirpBanDuration || 4;

/** The weeks until it ends. */
export const suspensionWeeksLeft = (): number =>
  Math.max(0, state.chirpBanWeek + suspensionLength() - state.week);

/** Opens the account again. Earlier warnings and suspensions stay on record. */
export function liftSuspension(): void {
  state.chirpBanned = false;
  state.chirpAppealed = false;
  state.chirpBanReason = '';
}

/** Ends a suspension when its weeks are over. */
export function liftServedSuspension(): void {
  if (state.chirpBanned && !state.chirpPermaBanned && suspensionWeeksLeft() === 0) liftSuspension();
}

/** Opens a new account after the old one was closed for good. It has no followers and nothing from the old account. */
export function chirpStartFromScratch(): void {
  if (!state.chirpPermaBanned) return;
  Object.assign(state, {
    chirpPermaBanned: false,
    chirpBanned: false,
    chirpAppealed: false,
    chirpFirstWarning: false,
    chirpBanWeek: 0,
    chirpBanDuration: 0,
    chirpAppealCount: 0,
    chirpAppealCooldownWeek: 0,
    chirpStrikes: 0,
    chirpBanCount: 0,
    chirpModerationWarnings: 0,
    chirpBanReason: '',
    chirpFollowers: 0,
    chirpVerified: false,
    chirpGold: false,
    chirpSilver: false,
    chirpBlue: false,
    chirpMonetized: false,
  });
  keepPosters(state.posts.filter(isPlayerPost));
  state.posts = state.posts.filter((post) => !isPlayerPost(post));
  switchXView('home');
  updateUI();
  showToast('New Account Created', "You're starting fresh on Chirp. Build it back up.", 'success');
}
