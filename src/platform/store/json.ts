export type JsonRecord = Record<string, unknown>;

/**
 * A value as text. A long one can come in pieces, which follow each other without a gap. Those that change with every
 * save begin with a new line; no others have one.
 */
export type Json = string | readonly string[];

/** A text with its compressed bytes, which browsers store in its place. */
export interface Packed {
  json: string;
  bytes: ArrayBuffer;
  length: number;
}

/** On one line, because native shells may hand it on within a line of script. */
export function wholeText(json: Json | Packed): string {
  if (typeof json === 'string') return json;
  return 'bytes' in json ? json.json : json.join('').replaceAll('\n', '');
}

export function isRecord(value: unknown): value is JsonRecord {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** Null for values that JSON can't hold, such as cycles and functions. */
export function toJson(value: unknown): string | null {
  try {
    return JSON.stringify(value) ?? null;
  } catch {
    return null;
  }
}

/** Undefined for invalid JSON, to tell it apart from a stored null. */
export function fromJson(json: unknown): unknown {
  if (typeof json !== 'string') return undefined;
  try {
    return JSON.parse(json);
  } catch {
    return undefined;
  }
}
