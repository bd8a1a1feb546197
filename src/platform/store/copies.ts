import { careerSummary } from './career-summary';
import { fromJson, isRecord, type JsonRecord, toJson } from './json';
import type { SlotSummaries } from './persistence';

/**
 * Where a value lies. Each key has two places: a good value stays in its own while its successor is written to the
 * other, so the previous good copy costs no second write. What is no good is overwritten where it lies.
 */
export interface Entry {
  place: 0 | 1;
  isGood: boolean;
  /** The other place holds the last good value before this one. */
  hasOlder: boolean;
  /** Only for a career. */
  summary: JsonRecord | null;
}

export const CAREER_KEY = 'gameState_slot_';

export function entryAfter(previous: Entry | undefined, key: string, json: string): Entry {
  const summary = key.startsWith(CAREER_KEY) ? careerSummary(json) : null;
  const isGood = summary !== null || (/^(gameImages|avatar)_slot_/.test(key) && hasContent(json));
  if (!previous) return { place: 0, isGood, hasOlder: false, summary };
  if (!previous.isGood) return { ...previous, isGood, summary };
  return { place: otherPlace(previous), isGood, hasOlder: true, summary };
}

export function otherPlace(entry: Entry): 0 | 1 {
  return entry.place === 0 ? 1 : 0;
}

/** A record with a field, or a text with a character. */
function hasContent(json: string): boolean {
  return /^(\{"|"[^"])/.test(json);
}

/** The JSON of the stored record with the patch in it, or null when what is stored is no record to be patched. */
export function patched(stored: string | undefined, patchJson: string): string | null {
  const record = stored === undefined ? {} : (fromJson(stored) ?? (stored === 'null' ? {} : null));
  if (!isRecord(record)) return null;
  const patch = fromJson(patchJson) as JsonRecord;
  const fields = Object.keys(patch);
  // New fields go behind the others, so that the pictures already there are not written as text again.
  if (fields.length > 0 && /^\{"/.test(stored ?? '') && stored!.endsWith('}')) {
    if (!fields.some((field) => Object.hasOwn(record, field)))
      return `${stored!.slice(0, -1)},${patchJson.slice(1)}`;
  }
  return toJson({ ...record, ...patch });
}

export function summariesOf(entries: Iterable<[key: string, entry: Entry]>): SlotSummaries {
  const rows: SlotSummaries = {};
  for (const [key, { summary }] of entries) {
    const slot = Number(key.slice(CAREER_KEY.length));
    if (key.startsWith(CAREER_KEY) && summary && slot > 0) rows[slot] = { slot, ...summary };
  }
  return rows;
}
