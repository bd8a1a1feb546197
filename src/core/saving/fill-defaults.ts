import { isRecord, type JsonRecord } from '../../platform/store/json';

/**
 * Fills the gaps of a loaded record, at every depth. What was loaded wins, be it 0, false, empty or null; only a
 * list or a record gives way when something else stands in its place. The defaults are handed over, not copied:
 * pass fresh ones.
 */
export function fillDefaults(defaults: JsonRecord, loaded: unknown): JsonRecord {
  if (!isRecord(loaded)) return defaults;
  for (const [field, fallback] of Object.entries(defaults)) {
    const value = Object.hasOwn(loaded, field) ? loaded[field] : undefined;
    if (value === undefined) loaded[field] = fallback;
    else if (Array.isArray(fallback)) loaded[field] = Array.isArray(value) ? value : fallback;
    else if (isRecord(fallback)) loaded[field] = fillDefaults(fallback, value);
  }
  return loaded;
}
