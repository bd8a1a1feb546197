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

/** The number of records that are written in one call. */
const PORTION = 64;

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
  if (!Array.isArray(value) || value.length <= PORTION) {
    const field = write({ [name]: value });
    return field === null ? null : field === '' ? [] : [field];
  }
  const pieces = [`${JSON.stringify(name)}:`];
  for (let start = 0; start < value.length; start += PORTION) {
    const portion = write(value.slice(start, start + PORTION));
    if (portion === null) return null;
    pieces.push(start === 0 ? '[' : ',', portion);
  }
  return [...pieces, ']'];
}

const decoder = new TextDecoder();
let buffer = new Uint8Array();

/**
 * Writes emoji and other wide characters as escapes. One of them is enough for the browser to use two bytes for every
 * letter of the career.
 */
function inPlainLetters(json: string): string {
  if (!/[\u0100-\uffff]/.test(json)) return json;
  // Always into the same bytes, because fetching new memory takes longer than the work itself.
  const most = json.length * '\\uffff'.length;
  if (buffer.length < most) buffer = new Uint8Array(most);
  const bytes = buffer;
  let end = 0;
  for (let at = 0; at < json.length; at++) {
    const unit = json.charCodeAt(at);
    if (unit < 0x80) bytes[end++] = unit;
    else for (const letter of escaped(unit)) bytes[end++] = letter.charCodeAt(0);
  }
  // Browsers keep a text at two bytes per letter if it was made from such a text, but not if it was made from bytes.
  return decoder.decode(bytes.subarray(0, end));
}

const escaped = (unit: number): string => `\\u${unit.toString(16).padStart(4, '0')}`;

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
