/** Asks somebody whose failure must not stop the caller: an error is logged, and the answer is undefined. */
export function orNothing<Answer>(what: string, ask: () => Answer): Answer | undefined {
  try {
    return ask();
  } catch (error) {
    console.error(`${what} failed`, error);
    return undefined;
  }
}
