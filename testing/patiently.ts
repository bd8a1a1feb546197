/** The clock of the machine: tests that play years set another one for the game. */
const { setTimeout, clearTimeout } = globalThis;
const HANGS_MS = 300_000;

/** Tests that play years may take as long as the machine needs, but each of their steps has to come to an end. */
export async function patiently<Answer>(step: Promise<Answer>): Promise<Answer> {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const hangs = new Promise<never>((_, reject) => {
    limit = setTimeout(reject, HANGS_MS, new Error('This week never ends.'));
  });
  return Promise.race([step, hangs]).finally(() => clearTimeout(limit));
}
