/** Asks somebody whose fault must not spread: it is logged, and there is no answer. */
export function orNothing<Answer>(what: string, ask: () => Answer): Answer | undefined {
  try {
    return ask();
  } catch (error) {
    console.error(`${what} failed`, error);
    return undefined;
  }
}
