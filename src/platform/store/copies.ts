import { careerSummary } from './career-summary';
import { fromJson, isRecord, type Json, type JsonRecord, toJson, wholeText } from './json';
import type { SlotSummaries } from './persistence';

/**
 * Where a value is stored. Each key has two places. A new value is written to the place that the last good one doesn't
 * use, so the older copy stays without being written again. A damaged value is simply overwritten.
 */
export interface Entry {
  place: 0 | 1;
  isGood: boolean;
  /** Only for careers: what the launcher shows. */
  summary: JsonRecord | null;
}

export const CAREER_KEY = 'gameState_slot_';

export function entryAfter(previous: Entry | undefined, key: string, json: Json): Entry {
  const summary = key.startsWith(CAREER_KEY) ? careerSummary(json) : null;
  const isGood = summary !== null || (/^(gameImages|avatar)_slot_/.test(key) && hasContent(wholeText(json)));
  if (!previous) return { place: 0, isGood, summary };
  if (!previous.isGood) return { ...previous, isGood, summary };
  return { place: otherPlace(previous), isGood, summary };
}

export function otherPlace(entry: Entry): 0 | 1 {
  return entry.place === 0 ? 1 : 0;
}

/** Whether the JSON is more than an empty record or text. */
function hasContent(json: string): boolean {
  return /^(\{"|"[^"])/.test(json);
}

/** The stored record with the patch applied, as JSON. Null if the stored text can't be patched. */
export function patched(stored: string | undefined, patchJson: string): string | null {
  const record = stored === undefined ? {} : (fromJson(stored) ?? (stored === 'null' ? {} : null));
  if (!isRecord(record)) return null;
  const patch = fromJson(patchJson) as JsonRecord;
  const fields = Object.keys(patch);
  // New fields are added at the end, so that the pictures already there don't have to be written as text again.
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
