import { addNewest } from '../../core/add-newest';
import { MONTHS } from '../../core/calendar';
import { uniform } from '../../core/chance';
import { now } from '../../core/clock';
import { live } from '../../core/live';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { putUp, readNotice, type Toast } from '../overlays/toast';

/** Something was said that the player has not looked up yet: the badge `alerts-badge`. */
export const unseenAlerts = live(false);

/** Tells the player, and keeps what was said. Those who want their peace find it in the history. */
export function showToast(...said: Parameters<typeof readNotice>): void {
  const notice = readNotice(...said);
  recordAlert(notice);
  if (!state.settings.notificationsOff) putUp(notice);
}

/**
 * Keeps a notice for the player to find. By itself it interrupts nobody. Of those that are answered in one place only
 * the newest stands, and it is not news while an earlier one waits.
 */
export function recordAlert(
  { title, message: msg, kind: type }: Toast,
  { answeredIn, leadsTo }: Pick<Alert, 'answeredIn' | 'leadsTo'> = {},
): void {
  const alert = {
    id: now() + uniform(0, 1),
    title,
    msg,
    type,
    time: dayLabel(state.date),
    answeredIn,
    leadsTo,
  };
  const isWaiting = answeredIn !== undefined && state.alerts.some((each) => each.answeredIn === answeredIn);
  if (isWaiting) answered(answeredIn);
  else unseenAlerts.set(true);
  addNewest('alerts', alert);
}

/** Nothing waits there any more. */
export function answered(place: NonNullable<Alert['answeredIn']>): void {
  state.alerts = state.alerts.filter(({ answeredIn }) => answeredIn !== place);
}

const dayLabel = (date: Date): string => `${MONTHS[date.getMonth()]} ${date.getDate()}`;
