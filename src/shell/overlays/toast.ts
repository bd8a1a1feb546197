import { live } from '../../core/live';
import type { ToastKind } from '../../core/page';

export interface Toast {
  title: string;
  message: string;
  kind: string;
}

/** The notice on the screen. A newer one replaces it. */
export const toast = live<Toast | null>(null);

const KINDS: readonly string[] = ['success', 'error', 'warning', 'info', 'locked'] satisfies ToastKind[];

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
