import { isRecord, type JsonRecord } from '../../platform/store/json';
import { restlessFields } from '../record/list';
import { listText, recordText, restlessListText } from './unchanged-records';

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

type Refusal = (json: string) => boolean;

/**
 * One field as JSON, in short pieces. Nothing if JSON leaves the field out; null if it can't be written or `isRefused`
 * says so. Short pieces are several times as fast: once browsers meet a text that was built at run time, they are slow
 * for the rest of the call.
 */
export function fieldText(name: string, value: unknown, isRefused?: Refusal): string[] | null {
  const write = (part: object): string | null => {
    const json = safeStringify(part);
    return json === null || isRefused?.(json) ? null : inPlainLetters(json).slice(1, -1);
  };
  const head = `${JSON.stringify(name)}:`;
  if (Array.isArray(value) && value.length > 0) {
    const restless = restlessFields.get(name);
    const pieces = restless ? restlessListText(name, value, restless, write) : listText(name, value, write);
    return pieces && [`${head}[`, ...pieces, ']'];
  }
  if (isRecord(value) && Object.keys(value).length > 0) {
    const pieces = recordText(name, value, write);
    return pieces && [`${head}{`, ...pieces, '}'];
  }
  const field = write({ [name]: value });
  return field === null ? null : field === '' ? [] : [field];
}

/** The same for values without parts, all in one call. There can be hundreds of them. */
export function simpleFieldsText(values: JsonRecord): string[] | null {
  const json = safeStringify(values);
  return json === null ? null : json === '{}' ? [] : [inPlainLetters(json).slice(1, -1)];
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
