import { settledLists } from '../record/list';
import { changedAnew } from './unchanged-records';

/** JSON text, or null if that fails. If the value contains itself, only the inner copy is left out. */
export function safeStringify(value: unknown): string | null {
  for (const replacer of [undefined, withoutCycles()]) {
    try {
      return JSON.stringify(value, replacer) ?? null;
    } catch {
      // Probably a value that contains itself. Try again without those.
    }
  }
  return null;
}

/** Joins fields written by `fieldText` into one JSON record. Null if one of them failed. */
export function joinFields(fields: readonly (string[] | null)[]): string[] | null {
  const pieces = ['{'];
  for (const field of fields) {
    if (!field) return null;
    if (field.length > 0 && pieces.length > 1) pieces.push(',');
    pieces.push(...field);
  }
  pieces.push('}');
  return pieces;
}

/**
 * One field as JSON, in short pieces. Nothing if JSON leaves the field out; null if it can't be written or `isRefused`
 * says so. Short pieces are several times as fast: once browsers meet a text that was built at run time, they are slow
 * for the rest of the call.
 */
export function fieldText(
  name: string,
  value: unknown,
  isRefused: (json: string) => boolean = () => false,
): string[] | null {
  const write = (part: unknown): string | null => {
    const json = safeStringify(part);
    return json === null || isRefused(json) ? null : inPlainLetters(json).slice(1, -1);
  };
  if (!Array.isArray(value) || value.length === 0) {
    const field = write({ [name]: value });
    return field === null ? null : field === '' ? [] : [field];
  }
  const restless = settledLists.get(name);
  const texts = restless
    ? changedAnew(name, value, restless, (record) => write([record]))
    : inPortions(value, write);
  const pieces = [`${JSON.stringify(name)}:[`];
  for (const text of texts) {
    if (text === null) return null;
    if (pieces.length > 1) pieces.push(',');
    pieces.push(...text);
  }
  return [...pieces, ']'];
}

/** The number of records that are written in one call. */
const PORTION = 64;

function* inPortions(
  list: readonly unknown[],
  write: (records: unknown[]) => string | null,
): Generator<[string] | null> {
  for (let start = 0; start < list.length; start += PORTION) {
    const text = write(list.slice(start, start + PORTION));
    yield text === null ? null : [text];
  }
}

const encoder = new TextEncoder();
const decoder = new TextDecoder();
let buffer = new Uint8Array();

/**
 * Writes emoji and other wide characters as escapes. One of them is enough for the browser to use two bytes for every
 * letter of the career. So is a text that was cut out of one with emoji. Only what is read from bytes is sure to be
 * narrow.
 */
function inPlainLetters(json: string): string {
  const plain = json.replace(/[\u0100-\uffff]/g, escaped);
  // Always into the same bytes, because fetching new memory takes longer than the work itself.
  if (buffer.length < 2 * plain.length) buffer = new Uint8Array(2 * plain.length);
  return decoder.decode(buffer.subarray(0, encoder.encodeInto(plain, buffer).written));
}

const escaped = (letter: string): string => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`;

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
