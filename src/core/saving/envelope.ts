import { isRecord, type JsonRecord } from '../../platform/store/json';
import { NO_CAREER } from '../record/identity';

/** Raise it when stored fields move or change their shape, and add the step to `migrations` in `rehydrate.ts`. */
export const CURRENT_VERSION = 2;

/** How a career lies in the store. */
export interface SaveEnvelope {
  saveVersion: number;
  savedAt: number;
  /** The career without its pictures. */
  state: object;
}

export interface UnwrappedCareer {
  version: number;
  state: JsonRecord;
  /** Absent for careers from before there were envelopes. */
  savedAt?: number;
}

/** Finds the career in a stored value, be it an envelope or a bare record of the oldest saves. */
export function unwrap(raw: unknown): UnwrappedCareer | null {
  if (!isRecord(raw)) return null;
  if (typeof raw.saveVersion === 'number' && isRecord(raw.state)) {
    return {
      version: raw.saveVersion,
      state: raw.state,
      savedAt: typeof raw.savedAt === 'number' ? raw.savedAt : 0,
    };
  }
  const isBareCareer = Object.hasOwn(raw, 'name') || Object.hasOwn(raw, 'week') || Array.isArray(raw.songs);
  return isBareCareer ? { version: 1, state: raw } : null;
}

/** Whether somebody created this career, as opposed to the record that every page starts with. */
export function looksLikeRealSave(career: unknown): boolean {
  return (
    isRecord(career) &&
    typeof career.name === 'string' &&
    career.name !== '' &&
    career.name !== NO_CAREER &&
    Object.hasOwn(career, 'week')
  );
}

/** The career of a player in a stored value, or null. */
export function careerIn(raw: unknown): UnwrappedCareer | null {
  const found = unwrap(raw);
  return found && looksLikeRealSave(found.state) ? found : null;
}

/** JSON text, or null for what cannot be written. Of a value that contains itself, only the inner one is lost. */
export function safeStringify(value: unknown): string | null {
  for (const replacer of [undefined, withoutCycles()]) {
    try {
      return JSON.stringify(value, replacer) ?? null;
    } catch {
      // The next attempt leaves cycles out.
    }
  }
  return null;
}

/**
 * The stored form of a career as text, or null when it cannot be written. Each field is written by itself: browsers
 * write plain data twice as fast, but not what follows, in one call, a text that was put together in play.
 */
export function writeEnvelope({ state, ...head }: SaveEnvelope): string | null {
  const parts = [`${JSON.stringify(head).slice(0, -1)},"state":{`];
  for (const [name, value] of Object.entries(state)) {
    const field = safeStringify({ [name]: value });
    if (field === null) return null;
    if (field !== '{}') parts.push(field.slice(1, -1), ',');
  }
  if (parts.length > 1) parts.pop();
  parts.push('}}');
  return parts.join('');
}

function withoutCycles() {
  const holders: unknown[] = [];
  return function (this: unknown, _field: string, value: unknown): unknown {
    if (typeof value !== 'object' || value === null) return value;
    while (holders.length > 0 && holders.at(-1) !== this) holders.pop();
    if (holders.includes(value)) return undefined;
    holders.push(value);
    return value;
  };
}
