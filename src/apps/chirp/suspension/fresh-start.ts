import { isPlayerPost } from '../../../common/posts';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { removePosts } from '../remove-posts';
import { switchXView } from '../x-state';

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
  removePosts(isPlayerPost);
  switchXView('home');
  updateUI();
  showToast('New Account Created', "You're starting fresh on Chirp. Build it back up.", 'success');
}
