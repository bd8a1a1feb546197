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

/** The fields of a record, each as `fieldText` has written it, as one record. Null when one of them can't be written. */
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

/** So many records are written in one call. */
const PORTION = 64;

/**
 * One field as JSON, nothing for what JSON leaves out. Null for what can't be written, and as soon as a piece is refused.
 * It consists of short pieces: browsers write plain data several times as fast, but not what follows, in one call, a text
 * that was made in play.
 */
export function fieldText(
  name: string,
  value: unknown,
  isRefused: (piece: string) => boolean = () => false,
): string[] | null {
  const pieces: string[] = [];
  for (const piece of piecesOf(name, value)) {
    if (piece === undefined) return null;
    const plain = inPlainLetters(piece);
    if (isRefused(plain)) return null;
    pieces.push(plain);
  }
  return pieces;
}

function* piecesOf(name: string, value: unknown): Generator<string | undefined> {
  if (!Array.isArray(value) || value.length <= PORTION) {
    const field = safeStringify({ [name]: value });
    if (field !== '{}') yield field?.slice(1, -1);
    return;
  }
  yield `${JSON.stringify(name)}:`;
  for (let start = 0; start < value.length; start += PORTION) {
    yield start === 0 ? '[' : ',';
    yield safeStringify(value.slice(start, start + PORTION))?.slice(1, -1);
  }
  yield ']';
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
