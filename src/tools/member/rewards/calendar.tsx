/*
 * Shows the reward streak as a row of days with a running clock. useTimeToReward redraws it each
 * second, and once the time reaches 0 while the calendar is open, the modal gives way to the
 * membership hub.
 */
import { useEffect, useRef } from 'preact/hooks';
import { open } from '../../../core/page';
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { DAILY_REWARDS, streakDay } from './daily';
import css from './rewards.module.css';
import { useTimeToReward } from './use-time';

/** The seven days of the streak, and the time until the next one. When it has come, the button to claim it is shown. */
export function RewardCalendar() {
  const time = useTimeToReward();
  const isDue = time === 0;
  // Keeps the value of the first render. A calendar opened with the reward already due therefore
  // stays open, and only a reward that comes due during viewing leads to the hub.
  const wasDue = useRef(isDue);
  useEffect(() => {
    if (!isDue || wasDue.current) return;
    closeModal();
    open('openMembershipHub', { tab: 'premium' });
  }, [isDue]);
  const next = streakDay();
  const lookOf = (day: number) => (day > next ? 'locked' : day === next && isDue ? 'today' : 'done');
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
      {!isDue && (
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
  // Rounded up, so the clock doesn't read zero while part of a second is left.
  const seconds = Math.ceil(milliseconds / 1_000);
  // 25,449 seconds become 7, 4 and 9. Hours aren't wrapped at 24, so a longer wait shows as
  // "25:00:00".
  const parts = [Math.floor(seconds / 3_600), Math.floor(seconds / 60) % 60, seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}
