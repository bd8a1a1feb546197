/**
 * What a copy need not copy, by the name of the field. "whole": the field only ever gets something new. "entries": the
 * list or record itself changes, but nothing that stands in it does.
 */
export type Shared = ReadonlyMap<string, 'whole' | 'entries'>;

/**
 * A deep copy. Texts, pictures among them, are shared rather than copied: much cheaper than JSON or `structuredClone`.
 * So is what `shared` names.
 */
export function copied<T>(value: T, shared?: Shared): T;
export function copied(value: unknown, shared?: Shared): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const copy = value.slice();
    for (let at = 0; at < copy.length; at++) {
      if (typeof copy[at] === 'object') copy[at] = copied(copy[at], shared);
    }
    return copy;
  }
  if (value instanceof Date) return new Date(value);
  return copyParts({ ...value }, shared);
}

/** Makes a deep copy of a flat one, and returns it. */
export function copyParts<Flat extends object>(flat: Flat, shared?: Shared): Flat {
  const copy = flat as Record<string, unknown>;
  for (const field in copy) {
    const held = copy[field];
    if (typeof held !== 'object' || held === null) continue;
    const part = shared?.get(field);
    if (!part) copy[field] = copied(held, shared);
    else if (part === 'entries') copy[field] = Array.isArray(held) ? [...held] : { ...held };
  }
  return flat;
}

/** Whether a record still holds what its copy does. In doubt, as with dates, the answer is no. */
export function isAsCopied(value: unknown, copy: unknown): boolean {
  if (value === copy) return true;
  if (typeof value !== 'object' || typeof copy !== 'object' || !value || !copy || value instanceof Date)
    return false;
  const parts = value as Record<string, unknown>;
  const before = copy as Record<string, unknown>;
  let more = 0;
  for (const field in parts) {
    if (parts[field] !== before[field] && !isAsCopied(parts[field], before[field])) return false;
    if (parts[field] !== undefined) more++;
  }
  for (const field in before) if (before[field] !== undefined) more--;
  return more === 0;
}
