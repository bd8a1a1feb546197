/** Names that would reach behind a record instead of into it. No backup carries them. */
export const isUnsafeName = (name: string): boolean =>
  name === '__proto__' || name === 'prototype' || name === 'constructor';

/**
 * The same value for every order in which its fields were written: sharing tools reorder them. Undefined for what JSON
 * leaves out, and for a record that is met again inside itself.
 */
export function canonicalForm(value: unknown, holders = new Set<object>()): unknown {
  if (typeof value === 'number') return Number.isFinite(value) ? value : null;
  if (typeof value === 'string' || typeof value === 'boolean' || value === null) return value;
  if (typeof value !== 'object' || holders.has(value)) return undefined;
  if (value instanceof Date) return Number.isNaN(value.getTime()) ? null : value.toISOString();

  holders.add(value);
  const form = Array.isArray(value)
    ? Array.from(value, (entry) => canonicalForm(entry, holders) ?? null)
    : sortedRecord(value as Record<string, unknown>, holders);
  holders.delete(value);
  return form;
}

function sortedRecord(record: Record<string, unknown>, holders: Set<object>): Record<string, unknown> {
  const sorted: Record<string, unknown> = {};
  for (const name of Object.keys(record).sort()) {
    if (isUnsafeName(name)) continue;
    const form = canonicalForm(record[name], holders);
    if (form !== undefined) sorted[name] = form;
  }
  return sorted;
}
