import { open, updateUI } from '../../core/page';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { confirmSheet } from '../overlays/question';
import { openApp } from '../phone/open-app';

export function clearAlerts(): void {
  const clear = () => {
    state.alerts = [];
    updateUI();
  };
  confirmSheet('Clear all notifications? This cannot be undone.', clear, {
    title: 'Clear All?',
    yesLabel: 'Clear All',
  });
}

interface WayOn {
  icon: string;
  label: string;
  open: () => unknown;
}

const TO_INTERVIEWS: WayOn = {
  icon: 'microphone',
  label: 'See Requests',
  open: () => open('openInterviewHub'),
};
const TO_MAIL: WayOn = { icon: 'envelope', label: 'Open Inbox', open: () => openApp('Mail') };

const TO_AWARDS: WayOn = { icon: 'trophy', label: 'Open Awards', open: () => openApp('Awards') };

const TO_MORE: Record<NonNullable<Alert['leadsTo']>, WayOn> = {
  plaques: { icon: 'award', label: 'See Plaques', open: () => open('openCertification') },
  milestones: { icon: 'medal', label: 'See Milestones', open: () => open('openAchievements') },
};

/**
 * The place where the player can do something about a notice, if there is one. Notices about mail, offers and awards
 * are recognised by their words.
 */
export function wayOnFrom({ title, msg, answeredIn, leadsTo, wrapYear }: Alert): WayOn | undefined {
  if (wrapYear) return { icon: 'play', label: 'Open Wrap', open: () => open('openWrap', { year: wrapYear }) };
  if (leadsTo) return TO_MORE[leadsTo];
  if (answeredIn === 'interviews') return TO_INTERVIEWS;
  if (title.startsWith('🏆')) return TO_AWARDS;
  return /mail|invite|collab|feature/i.test(`${title} ${msg}`) ? TO_MAIL : undefined;
}

const REFUSALS: readonly string[] = ['error', 'warning', 'locked'];

/**
 * Opens what a notice speaks of when it is tapped. Many tap it only to be rid of it, so it must really speak of mail, and
 * a refusal leads nowhere.
 */
export function tapOpens(alert: Alert): WayOn['open'] | undefined {
  const wayOn = wayOnFrom(alert);
  const { type, title, msg } = alert;
  const isSure = wayOn !== TO_MAIL || /mail/i.test(`${title} ${msg}`);
  return isSure && !REFUSALS.includes(type) ? wayOn?.open : undefined;
}
