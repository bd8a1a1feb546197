import { TimedOut } from './faults';

/** Fetches from the web. Gives up after `patience` milliseconds, even in the middle of an answer. */
export async function getWithin<Answer>(
  patience: number,
  address: string,
  headers: Record<string, string>,
  read: (response: Response) => Promise<Answer>,
): Promise<Answer> {
  const control = new AbortController();
  const timer = setTimeout(() => control.abort(), patience);
  try {
    return await read(await fetch(address, { headers, signal: control.signal }));
  } catch (fault) {
    throw control.signal.aborted ? new TimedOut() : fault;
  } finally {
    clearTimeout(timer);
  }
}
