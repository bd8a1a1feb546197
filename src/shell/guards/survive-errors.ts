import { answerThrown, Refusal } from '../../core/refusal';
import { leadTo } from '../../ui/focus';

/** Errors that nobody caught are logged and the game goes on. Refusals are shown to the player. */
export function surviveErrors(page: Window): void {
  const answer = (thrown: unknown): boolean => {
    const missing = thrown instanceof Refusal && page.document.getElementById(thrown.missing ?? '');
    // At once, because a phone opens its keyboard below where the field is now.
    if (missing) leadTo(missing, 'instant');
    return answerThrown(thrown);
  };
  page.addEventListener('error', (event) => {
    event.preventDefault();
    if (!answer(event.error)) console.error(describeError(event));
  });
  page.addEventListener('unhandledrejection', (event) => {
    const { reason } = event;
    if (answer(reason)) event.preventDefault();
    else console.error('Unhandled promise rejection:', reason?.stack ?? reason);
  });
}

export function describeError({ message, filename, lineno, colno, error }: ErrorEvent): string {
  const place = [filename, lineno, colno].map((part) => part || '?').join(':');
  const stack = error?.stack ? `\nstack: ${error.stack}` : '';
  return `Game Error Caught: ${message}\nat: ${place}${stack}`;
}
