import { whyNot } from '../../../core/refusal';
import { MainButton } from '../../../ui/main-button';
import { checkDailyGrant, checkWeeklyGrant, claimDailyGodModeCash, claimWeeklyPremiumCash } from './grants';

export const Grants = () => (
  <div class="grid gap-3 text-ink">
    <p class="text-ink-2">
      More than most artists ever earn. You can take one grant every day, and one every week you play.
    </p>
    <MainButton obstacle={whyNot(checkDailyGrant)} onClick={claimDailyGodModeCash}>
      Today's $100M
    </MainButton>
    <MainButton obstacle={whyNot(checkWeeklyGrant)} onClick={claimWeeklyPremiumCash}>
      This week's $100M
    </MainButton>
  </div>
);
