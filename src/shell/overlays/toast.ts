import { live } from '../../core/live';
import type { ToastKind } from '../../core/page';

export interface Toast {
  title: string;
  message: string;
  kind: string;
  /** Opens what it speaks of. */
  go?: () => unknown;
}

/** The notice on the screen. A newer one replaces it. */
export const toast = live<Toast | null>(null);

const KINDS: readonly string[] = ['success', 'error', 'warning', 'info', 'locked'] satisfies ToastKind[];

/** A warning that was shown in this very moment, so that nobody has read it yet. */
let warning: Toast | null = null;

/** Shows a notice. Plain information doesn't replace a warning from the same moment. */
export function putUp(card: Toast): void {
  if (card.kind === 'info' && warning && toast.value === warning) return;
  toast.set(card);
  if (card.kind !== 'error' && card.kind !== 'warning') return;
  warning = card;
  setTimeout(() => {
    if (warning === card) warning = null;
  });
}

/** Removes this notice, but not a newer one that has replaced it. */
export function removeToast(card: Toast): void {
  if (toast.value === card) toast.set(null);
}

/**
 * Sorts the arguments of `showToast`: `(message)`, `(message, kind)`, `(title, message)` or `(title, message, kind)`.
 */
export function readNotice(first: string, second?: string, third?: string): Toast {
  if (third) return titled(first, second, third);
  if (!second) return titled('', first, 'info');
  if (KINDS.includes(second)) return titled('', first, second);
  return titled(first, second, kindOf(first));
}

function titled(title: string, message = '', kind: string): Toast {
  const saysNothing = !title || title === 'Notification';
  return saysNothing && message ? { title: message, message: '', kind } : { title, message, kind };
}

const GOOD_NEWS = /success|added|signed|won|viral/i;
const BAD_NEWS = /error|broke|tired|declined|missing/i;

function kindOf(title: string): ToastKind {
  if (GOOD_NEWS.test(title)) return 'success';
  return BAD_NEWS.test(title) ? 'error' : 'info';
}
