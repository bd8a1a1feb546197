import { npcHandle } from '../artists/handle';
import { remembered } from '../artists/remembered';

/** The handle of an account, from its handle or its name as anybody may have written them. */
export function canonicalChirpHandle(value: unknown): string {
  const handle = npcHandle(String(value ?? '').replace(/^@/, ''));
  // One outlet goes by both names.
  return /^pop(zone|base)$/i.test(handle) ? 'PopBase' : handle;
}

const keyOf = remembered((value) => canonicalChirpHandle(value).toLowerCase());

/** Two spellings with the same key are the same account. */
export const accountKey = (value: unknown): string => keyOf(String(value ?? ''));
