/**
 * A deep copy. Texts, pictures among them, are shared rather than copied: much cheaper than JSON or `structuredClone`.
 * So is what fields with a name in `printed` hold: it is replaced, but never changed.
 */
export function copied<T>(value: T, printed?: ReadonlySet<string>): T;
export function copied(value: unknown, printed?: ReadonlySet<string>): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) {
    const copy = value.slice();
    for (let at = 0; at < copy.length; at++) {
      if (typeof copy[at] === 'object') copy[at] = copied(copy[at], printed);
    }
    return copy;
  }
  if (value instanceof Date) return new Date(value);
  const copy: Record<string, unknown> = { ...value };
  for (const field in copy) {
    const held = copy[field];
    if (typeof held !== 'object' || held === null) continue;
    if (!printed?.has(field)) copy[field] = copied(held, printed);
  }
  return copy;
}
