import { addNewest } from '../../core/add-newest';
import { MONTHS } from '../../core/calendar';
import { uniform } from '../../core/chance';
import { now } from '../../core/clock';
import { live } from '../../core/live';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { putUp, readNotice, type Toast } from '../overlays/toast';
import { tapOpens } from './alerts';

/** True while there is a notice that the player hasn't looked at. Shows the badge `alerts-badge`. */
export const unseenAlerts = live(false);

/**
 * Shows a notice to the player and keeps it in the history. Players who have switched notices off only find it there.
 */
export const showToast = (...said: Parameters<typeof readNotice>): void => showNotice(readNotice(...said));

type Ways = Pick<Alert, 'answeredIn' | 'leadsTo' | 'wrapYear'>;

/** The same for a notice that says where it leads. */
export function showNotice(notice: Toast, ways?: Ways): void {
  const alert = recordAlert(notice, ways);
  if (!state.settings.notificationsOff) putUp({ ...notice, go: tapOpens(alert) });
}

/**
 * Adds a notice to the history without showing it. It replaces the one that said the same. If it can be answered in one
 * place, it replaces the older ones about that place, and only the first of them lights the badge.
 */
export function recordAlert(
  { title, message: msg, kind: type }: Toast,
  { answeredIn, leadsTo, wrapYear }: Ways = {},
): Alert {
  const alert = {
    id: now() + uniform(0, 1),
    title,
    msg,
    type,
    time: dayLabel(state.date),
    answeredIn,
    leadsTo,
    wrapYear,
  };
  const isWaiting = answeredIn !== undefined && state.alerts.some((each) => each.answeredIn === answeredIn);
  if (isWaiting) answered(answeredIn);
  else unseenAlerts.set(true);
  state.alerts = state.alerts.filter((each) => each.title !== title || each.msg !== msg);
  addNewest('alerts', alert);
  return alert;
}

/** Removes the notices about this place, because the player has dealt with them. */
export function answered(place: NonNullable<Alert['answeredIn']>): void {
  state.alerts = state.alerts.filter(({ answeredIn }) => answeredIn !== place);
}

const dayLabel = (date: Date): string => `${MONTHS[date.getMonth()]} ${date.getDate()}`;
