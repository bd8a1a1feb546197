import { MONTHS } from '../../core/calendar';
import { uniform } from '../../core/chance';
import { now } from '../../core/clock';
import { live } from '../../core/live';
import { state } from '../../core/state';

const KEPT = 40;

/** Something was said that the player has not looked up yet: the badge `alerts-badge`. */
export const unseenAlerts = live(false);

export function recordAlert(title: string, msg: string, type: string): void {
  const alert = { id: now() + uniform(0, 1), title, msg, type, time: dayLabel(state.date) };
  state.alerts = [alert, ...state.alerts].slice(0, KEPT);
  unseenAlerts.set(true);
}

const dayLabel = (date: Date): string => `${MONTHS[date.getMonth()]} ${date.getDate()}`;
