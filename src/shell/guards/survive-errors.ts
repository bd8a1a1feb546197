/** An error that nobody caught ends what it happened in, and nothing else. */
export function surviveErrors(page: Window): void {
  page.addEventListener('error', (event) => {
    console.error(describeError(event));
    event.preventDefault();
  });
  page.addEventListener('unhandledrejection', ({ reason }) => {
    console.error('Unhandled promise rejection:', reason?.stack ?? reason);
  });
}

export function describeError({ message, filename, lineno, colno, error }: ErrorEvent): string {
  const place = [filename, lineno, colno].map((part) => part || '?').join(':');
  const stack = error?.stack ? `\nstack: ${error.stack}` : '';
  return `Game Error Caught: ${message}\nat: ${place}${stack}`;
}
