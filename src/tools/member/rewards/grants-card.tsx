/*
 * Offers the two cash grants. Each button runs its check through whyNot on render to learn its
 * obstacle, and the claim behind it runs the same check again before it pays.
 */
import { whyNot } from '../../../core/refusal';
import { PlainButton } from '../../../ui/plain-button';
import { checkDailyGrant, checkWeeklyGrant, claimDailyGodModeCash, claimWeeklyPremiumCash } from './grants';

export const Grants = () => (
  <div class="grid gap-3 text-ink">
    <p class="text-ink-2">
      More than most artists ever earn. You can take one grant every day, and one every week you play.
    </p>
    <PlainButton obstacle={whyNot(checkDailyGrant)} onClick={claimDailyGodModeCash}>
      Today's $100M
    </PlainButton>
    <PlainButton obstacle={whyNot(checkWeeklyGrant)} onClick={claimWeeklyPremiumCash}>
      This week's $100M
    </PlainButton>
  </div>
);
