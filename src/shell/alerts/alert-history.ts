import { addNewest } from '../../core/add-newest';
import { dayText } from '../../core/calendar';
import { uniform } from '../../core/chance';
import { now } from '../../core/clock';
import { live } from '../../core/live';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { readNotice, type Toast, toast } from '../overlays/toast';

/** True while there is a notice that the player hasn't looked at. Shows the badge `alerts-badge`. */
export const unseenAlerts = live(false);

/**
 * Shows a notice to the player and keeps it in the history. Players who have switched notices off only find it there.
 */
export const showToast = (...said: Parameters<typeof readNotice>): void => showNotice(readNotice(...said));

type Ways = Pick<Alert, 'leadsTo' | 'wrapYear'>;

/** The same for a notice that says where it leads. */
export function showNotice(notice: Toast, ways?: Ways): void {
  recordAlert(notice, ways);
  if (!state.settings.notificationsOff) toast.set(notice);
}

/** Adds a notice to the history without showing it. */
export function recordAlert({ title, message: msg, kind: type }: Toast, ways?: Ways): void {
  addNewest('alerts', { id: now() + uniform(0, 1), title, msg, type, time: dayText(state.date), ...ways });
  unseenAlerts.set(true);
}
