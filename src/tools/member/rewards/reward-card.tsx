/*
 * Sums up the rewards that can be collected: the daily one, the monthly bonus and the gift for a
 * new career. The card only decides what to show; the claim functions check for themselves again
 * and change the state.
 */
import { formatMoney } from '../../../core/format';
import { appState } from '../../../core/slots/app-state';
import { state } from '../../../core/state';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { claimMonthlyBonus, claimRealDaily, DAILY_REWARDS, streakDay } from './daily';
import { claimDailyReward, TRIBUTE } from './grants';
import css from './rewards.module.css';
import { useTimeToReward } from './use-time';

export function RewardCard() {
  // The hook redraws the card each second while time is left, so the claim button replaces the
  // disabled one without a reload. The time is never negative, so comparing with 0 is enough.
  const isReady = useTimeToReward() === 0;
  // The day whose reward comes next. On day 3 the dots at places 0 to 2 are lit.
  const day = streakDay();
  // The monthly bonus and the gift each depend on their own flag, so they can appear while the
  // daily reward is still counting down.
  return (
    <div class="card">
      <p class="flex flex-wrap items-baseline justify-between gap-x-3">
        <b class="title">{day} day streak</b>
        <span class={`small ${isReady ? 'text-gold' : ''}`}>
          {isReady ? 'Ready to claim' : 'Come back tomorrow'}
        </span>
      </p>
      <p class={css.dots} aria-hidden="true">
        {DAILY_REWARDS.map(({ label }, place) => (
          <i key={label} class={place < day ? css.lit : ''} />
        ))}
      </p>
      {isReady ? (
        <MainButton onClick={claimRealDaily}>Claim today’s reward</MainButton>
      ) : (
        <PlainButton disabled onClick={() => {}}>
          Daily reward claimed
        </PlainButton>
      )}
      {appState.monthlyGiftAvailable && (
        <div class="mt-2">
          <MainButton onClick={claimMonthlyBonus}>Claim monthly bonus</MainButton>
        </div>
      )}
      {state.isTributeWaiting && (
        <div class="mt-2 -mb-2">
          <SheetRow
            icon="sun"
            value="Daily Tribute"
            line={`+${formatMoney(TRIBUTE.cash)} + ${TRIBUTE.energy} energy for your new career`}
            trailing={
              <button type="button" class="finger font-bold text-violet-light" onClick={claimDailyReward}>
                COLLECT
              </button>
            }
          />
        </div>
      )}
    </div>
  );
}
