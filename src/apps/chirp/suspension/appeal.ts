import { chirpContainsBannedWord } from '../../../common/banned-words';
import { typedOr } from '../../../core/blank';
import { chance } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { owe } from '../../../core/this-career';
import { tellForSure } from '../../../shell/overlays/tell-for-sure';
import { liftSuspension } from './suspend';

const COOLDOWN_WEEKS = 2;

/** The first reply to the first, the second and every later appeal. */
const FILED = [
  'Thank you for reaching out. Our Trust & Safety team will review your case and respond within 2 weeks.',
  'This is your second appeal. Our team will review but please be aware that repeated violations reflect poorly on your account history.',
  'This is your final appeal. Any further violations after this point will result in permanent termination with no recourse.',
] as const;

/** The player asks for the account back, once in each suspension. The answer arrives a moment later. */
export function submitChirpAppeal(typed: string): void {
  const text = typedOr(typed);
  if (!text) throw new Refusal('Required', 'Write your appeal first.');
  if (chirpContainsBannedWord(text)) {
    throw new Refusal('Edit Appeal', 'Remove hateful language before submitting your appeal.');
  }
  const wait = state.chirpAppealCooldownWeek - state.week;
  if (wait > 0) {
    throw new Refusal(
      'Cooldown',
      `You must wait ${wait} more week${wait === 1 ? '' : 's'} before appealing again.`,
    );
  }
  if (!state.chirpBanned || state.chirpPermaBanned || state.chirpAppealed) return;

  state.chirpAppealed = true;
  state.chirpAppealCount += 1;
  const appeal = state.chirpAppealCount;
  const odds = appealOdds();
  updateUI();
  showToast('Submitted', FILED[Math.min(appeal, FILED.length) - 1]!, 'info');
  owe(800, () => decide(appeal, odds));
}

/** A good reputation improves the chance; earlier appeals reduce it. */
export function appealOdds(): number {
  const { fans, buzz, chirpAppealCount } = state;
  const reputation = Math.min(100, fans / 100_000 + buzz / 50);
  return Math.max(0.05, Math.min(0.7, 0.3 + reputation / 200) - 0.1 * (chirpAppealCount - 1));
}

function decide(appeal: number, odds: number): void {
  // The suspension may have ended by now, or the account may have been closed for good.
  if (!state.chirpBanned || state.chirpPermaBanned) return;
  const isApproved = chance(odds);
  if (isApproved) {
    liftSuspension();
    state.fans = Math.max(0, state.fans - Math.floor(0.05 * state.fans));
  } else {
    state.chirpAppealCooldownWeek = state.week + COOLDOWN_WEEKS;
  }
  updateUI();
  tellForSure('chirpAppealDecided', { isApproved, appeal });
}
