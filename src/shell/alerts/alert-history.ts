import { MONTHS } from '../../core/calendar';
import { uniform } from '../../core/chance';
import { now } from '../../core/clock';
import { live } from '../../core/live';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { readNotice, type Toast, toast } from '../overlays/toast';

const KEPT = 40;

/** Something was said that the player has not looked up yet: the badge `alerts-badge`. */
export const unseenAlerts = live(false);

/** Tells the player, and keeps what was said. Those who want their peace find it in the history. */
export function showToast(...said: Parameters<typeof readNotice>): void {
  const notice = readNotice(...said);
  recordAlert(notice);
  if (!state.settings.notificationsOff) toast.set(notice);
}

/** Keeps a notice for the player to find. By itself it interrupts nobody. */
export function recordAlert(
  { title, message: msg, kind: type }: Toast,
  answeredIn?: Alert['answeredIn'],
): void {
  const alert = { id: now() + uniform(0, 1), title, msg, type, time: dayLabel(state.date), answeredIn };
  state.alerts = [alert, ...state.alerts].slice(0, KEPT);
  unseenAlerts.set(true);
}

const dayLabel = (date: Date): string => `${MONTHS[date.getMonth()]} ${date.getDate()}`;
