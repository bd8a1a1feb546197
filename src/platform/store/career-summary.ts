import type { Json, JsonRecord } from './json';

const SHOWN = new Set(['name', 'sex', 'genre', 'avatar', 'week', 'date', 'cash', 'fans', 'netWorth']);

/** What the launcher shows of a stored career. Null if the text contains no career created by a player. */
export function careerSummary(json: Json): JsonRecord | null {
  try {
    const row = typeof json === 'string' ? readRow(json) : readBeginning(json);
    const isCareer = typeof row.name === 'string' && row.name && row.name !== 'Player' && 'week' in row;
    return isCareer && json.at(-1)?.endsWith('}') ? row : null;
  } catch {
    return null;
  }
}

/** Joins no more pieces than it needs: most careers begin with what the launcher shows. */
function readBeginning(pieces: readonly string[]): JsonRecord {
  for (let end = 8; end < pieces.length; end *= 2) {
    const row = readRow(pieces.slice(0, end).join(''));
    if (Object.keys(row).length > SHOWN.size) return row;
  }
  return readRow(pieces.join(''));
}

function readRow(json: string): JsonRecord {
  const { career, savedAt } = openEnvelope(json);
  const row: JsonRecord = {};
  let missing = SHOWN.size;
  for (const [name, at] of fieldsOf(json, career)) {
    if (!SHOWN.has(name)) continue;
    row[name] = valueAt(json, at);
    if (--missing === 0) break;
  }
  return { ...row, updated: savedAt };
}

/** The envelope's fields come before the career. The oldest careers have no envelope. */
function openEnvelope(json: string): { career: number; savedAt: number } {
  let savedAt = 0;
  for (const [name, at] of fieldsOf(json)) {
    if (name === 'state') return { career: at, savedAt };
    if (name === 'savedAt') savedAt = Number(valueAt(json, at)) || 0;
    else if (name !== 'saveVersion') break;
  }
  return { career: 0, savedAt };
}

const QUOTE = 34;
const COMMA = 44;
const BACKSLASH = 92;

/**
 * Goes through the fields of a record in JSON text, with the position of each value. If you stop early, you can read a
 * few fields of a huge career without parsing the rest.
 */
function* fieldsOf(json: string, start = 0): Generator<[name: string, at: number]> {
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

function valueAt(json: string, at: number): unknown {
  return JSON.parse(json.slice(at, endOfValue(json, at)));
}

/** The position after a value: at the comma or closing bracket that follows it. */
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
