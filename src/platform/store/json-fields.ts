const QUOTE = 34;
const COMMA = 44;
const BACKSLASH = 92;

/**
 * The fields of a record in JSON text, each with the place where its value starts. Whoever stops early reads a few
 * fields of a career of many megabytes without building, or even passing, the rest.
 */
export function* fieldsOf(json: string, start = 0): Generator<[name: string, at: number]> {
  let at = skipSpace(json, start);
  if (json[at] !== '{') return;
  at = skipSpace(json, at + 1);
  while (json[at] === '"') {
    const end = endOfText(json, at);
    const name = JSON.parse(json.slice(at, end));
    const colon = skipSpace(json, end);
    const value = skipSpace(json, colon + 1);
    yield [name, value];
    at = endOfValue(json, value);
    if (json[at] !== ',') return;
    at = skipSpace(json, at + 1);
  }
}

export function valueAt(json: string, at: number): unknown {
  return JSON.parse(json.slice(at, endOfValue(json, at)));
}

/** A value ends at the comma or the bracket that belongs to whatever it stands in. */
function endOfValue(json: string, start: number): number {
  let depth = 0;
  for (let at = start; at < json.length; at++) {
    const unit = json.charCodeAt(at);
    if (unit === QUOTE) at = endOfText(json, at) - 1;
    else if (isOpening(unit)) depth++;
    else if (depth === 0 && (unit === COMMA || isClosing(unit))) return at;
    else if (isClosing(unit)) depth--;
  }
  return json.length;
}

// Square and curly brackets.
const isOpening = (unit: number) => unit === 91 || unit === 123;
const isClosing = (unit: number) => unit === 93 || unit === 125;

function endOfText(json: string, start: number): number {
  let quote = start;
  do {
    quote = json.indexOf('"', quote + 1);
    if (quote < 0) return json.length;
  } while (isEscaped(json, quote));
  return quote + 1;
}

function isEscaped(json: string, at: number): boolean {
  let first = at;
  while (json.charCodeAt(first - 1) === BACKSLASH) first--;
  return (at - first) % 2 === 1;
}

function skipSpace(json: string, start: number): number {
  let at = start;
  while (json.charCodeAt(at) <= 32) at++;
  return at;
}
