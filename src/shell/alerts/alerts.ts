/*
 * Empties the list of notices once the player agrees, and works out which buttons a notice gets
 * from its fields and its wording.
 */
import { open, updateUI } from '../../core/page';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { confirmSheet } from '../overlays/question';
import { openApp } from '../phone/open-app';

/**
 * Nothing is removed here: `clear` goes to the sheet as its callback.
 */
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

const TO_MAIL: WayOn = { icon: 'envelope', label: 'Open Inbox', open: () => openApp('Mail') };

const TO_AWARDS: WayOn = { icon: 'trophy', label: 'Open Awards', open: () => openApp('Awards') };

const TO_PLAQUES: WayOn = { icon: 'award', label: 'See Plaques', open: () => open('openCertification') };

/**
 * Also matches inside longer words, in any case: "Collaboration" and "Featured" both count.
 */
const SPEAKS_OF_MAIL = /mail|invite|collab|feature/i;

/** The places where the player can do something about a notice. Some notices only say it in their words. */
export function waysOnFrom({ title, msg, leadsTo, wrapYear }: Alert): WayOn[] {
  // Mail comes first and can stand beside one other way. Of those, the wrap wins over plaques, and
  // plaques over the trophy: "🏆 New invite" with neither field set gives Inbox, then Awards.
  const ways: WayOn[] = [];
  if (SPEAKS_OF_MAIL.test(`${title} ${msg}`)) ways.push(TO_MAIL);
  if (wrapYear)
    ways.push({ icon: 'play', label: 'Open Wrap', open: () => open('openWrap', { id: wrapYear }) });
  else if (leadsTo === 'plaques') ways.push(TO_PLAQUES);
  else if (title.startsWith('🏆')) ways.push(TO_AWARDS);
  return ways;
}
