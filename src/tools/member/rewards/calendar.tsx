import { Icon } from '../../../ui/icon';
import { DAILY_REWARDS, streakDay } from './daily';
import css from './rewards.module.css';
import { useTimeToReward } from './use-time';

/** The seven days of the streak, and the time until the next one. */
export function RewardCalendar() {
  const time = useTimeToReward();
  const next = streakDay();
  const lookOf = (day: number) => (day > next ? 'locked' : day === next && time === 0 ? 'today' : 'done');
  return (
    <div class="text-center">
      <ol class={css.days}>
        {DAILY_REWARDS.map(({ label }, place) => {
          const look = lookOf(place + 1);
          return (
            <li key={label} class={`${css.day} ${css[look]}`}>
              <span>Day {place + 1}</span>
              <Icon name={ICONS[look]} />
              <span>{label.split(' + ')[0]}</span>
            </li>
          );
        })}
      </ol>
      <p>Come back every 24 hours to build your streak!</p>
      {time > 0 && (
        <p id="premium-timer" class="figure mt-3 text-[22px] text-ink" role="timer">
          {clockText(time)}
        </p>
      )}
    </div>
  );
}

const ICONS = { done: 'check', today: 'gift', locked: 'lock' } as const;

/** "07:04:09" */
function clockText(milliseconds: number): string {
  const seconds = Math.ceil(milliseconds / 1_000);
  const parts = [Math.floor(seconds / 3_600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
