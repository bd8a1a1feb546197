import { useEffect, useReducer } from 'preact/hooks';
import { isEnergyUnlimited } from '../../../core/energy';
import { formatMoney } from '../../../core/format';
import { appState } from '../../../core/slots/app-state';
import { state } from '../../../core/state';
import { later } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import {
  claimMonthlyBonus,
  claimRealDaily,
  DAILY_REWARDS,
  dollarsOf,
  labelOf,
  MONTHLY_BONUS,
  streakDay,
  timeToReward,
} from './daily';
import { claimDailyReward, TRIBUTE } from './grants';
import css from './rewards.module.css';

export function RewardCard() {
  const time = useTimeToReward();
  const day = streakDay();
  const isReady = time === 0;
  const energy = (points: number) => (isEnergyUnlimited() ? '' : ` + ${points} energy`);
  return (
    <div class="card">
      <p class="flex flex-wrap items-baseline justify-between gap-x-3">
        <b class="title">{day} day streak</b>
        <span class={`small ${isReady ? 'text-gold' : ''}`}>
          {isReady ? 'Ready to claim' : 'Come back tomorrow'}
        </span>
      </p>
      <ol class={css.days}>
        {DAILY_REWARDS.map((reward, index) => (
          <Day
            key={reward.label}
            number={index + 1}
            dollars={dollarsOf(reward)}
            day={day}
            isReady={isReady}
          />
        ))}
      </ol>
      <p class="mb-3 text-center">
        <b>
          Day {day}: {labelOf(DAILY_REWARDS[day - 1]!)}
        </b>
      </p>
      {isReady ? (
        <MainButton onClick={claimRealDaily}>Claim today’s reward</MainButton>
      ) : (
        <>
          <PlainButton disabled onClick={() => {}}>
            Daily reward claimed
          </PlainButton>
          <p class="small mt-2 text-center" role="timer">
            Next in {clockText(time)}
          </p>
        </>
      )}
      {appState.monthlyGiftAvailable && (
        <div class="mt-2">
          <MainButton onClick={claimMonthlyBonus}>
            {sentence`Claim monthly bonus · ${`$5M${energy(MONTHLY_BONUS.energy)}`}`}
          </MainButton>
        </div>
      )}
      {state.isTributeWaiting && (
        <div class="mt-2 -mb-2">
          <SheetRow
            icon="sun"
            value="Daily Tribute"
            line={`+${formatMoney(TRIBUTE.cash)}${energy(TRIBUTE.energy)} for your new career`}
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

/** Counts down each second, so that the button appears when its time has come. */
function useTimeToReward(): number {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const time = timeToReward();
  useEffect(() => (time > 0 ? later(1_000, () => redraw(undefined)) : undefined));
  return time;
}

/** "7:04:09". */
function clockText(milliseconds: number): string {
  const seconds = Math.ceil(milliseconds / 1_000);
  const two = (part: number) => String(part).padStart(2, '0');
  return `${Math.floor(seconds / 3_600)}:${two(Math.floor(seconds / 60) % 60)}:${two(seconds % 60)}`;
}

interface DayProps {
  number: number;
  dollars: string;
  /** The day of the streak that comes next. */
  day: number;
  isReady: boolean;
}

/** What a day brings, and whether the player has had it. */
function Day({ number, dollars, day, isReady }: DayProps) {
  const look = number < day ? 'done' : number > day ? 'locked' : isReady ? 'today' : 'next';
  const icon = { done: 'check', today: 'gift', next: 'clock', locked: 'lock' }[look];
  return (
    <li class={`${css.day} ${css[look]}`}>
      <span class="sr-only">Day {number}: </span>
      <Icon name={icon} />
      <span>{dollars}</span>
    </li>
  );
}
