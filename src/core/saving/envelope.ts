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
 * The stored form of a career as text, or null when it cannot be written. It is put together from short pieces:
 * browsers write plain data several times as fast, but not what follows, in one call, a text that was made in play.
 */
export function writeEnvelope({ state, ...head }: SaveEnvelope): string | null {
  const pieces = [`${JSON.stringify(head).slice(0, -1)},"state":{`];
  for (const [name, value] of Object.entries(state)) {
    for (const piece of piecesOf(name, value)) {
      if (piece === undefined) return null;
      pieces.push(inPlainLetters(piece));
    }
  }
  if (pieces.length > 1) pieces.pop();
  pieces.push('}}');
  return pieces.join('');
}

/** So many records are written in one call. */
const PORTION = 64;

/** One field with a comma behind it, or nothing for what JSON leaves out. Undefined stands for what cannot be written. */
function* piecesOf(name: string, value: unknown): Generator<string | undefined> {
  if (!Array.isArray(value) || value.length <= PORTION) {
    const field = safeStringify({ [name]: value });
    if (field !== '{}') yield* [field?.slice(1, -1), ','];
    return;
  }
  yield `${JSON.stringify(name)}:`;
  for (let start = 0; start < value.length; start += PORTION) {
    yield start === 0 ? '[' : ',';
    yield safeStringify(value.slice(start, start + PORTION))?.slice(1, -1);
  }
  yield* [']', ','];
}

const [encoder, decoder] = [new TextEncoder(), new TextDecoder()];

/**
 * With emoji and the like written as escapes. A single one of them would make the browser keep and copy the whole career
 * with two bytes for each letter.
 */
function inPlainLetters(json: string): string {
  if (!/[\u0100-\uffff]/.test(json)) return json;
  const plain = json.replace(
    /[\u0080-\uffff]/g,
    (unit) => `\\u${unit.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  // What was made from a wide text stays wide. What is read from bytes does not.
  return decoder.decode(encoder.encode(plain));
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
