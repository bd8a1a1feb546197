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

/**
 * Whether a value still equals the copy that `copied` made of it. Much cheaper than writing both as text. If in doubt,
 * as with figures that are no number, the answer is no. The fields in `but` of a record don't count, and are not in its
 * copy.
 */
export function equalsCopy(value: unknown, copy: unknown, but?: ReadonlySet<string>): boolean {
  if (typeof value !== 'object' || typeof copy !== 'object' || value === null || copy === null)
    return value === copy;
  if (Array.isArray(value)) {
    if (!Array.isArray(copy) || value.length !== copy.length) return false;
    for (let at = 0; at < value.length; at++) {
      if (value[at] !== copy[at] && !equalsCopy(value[at], copy[at])) return false;
    }
    return true;
  }
  if (value instanceof Date || Array.isArray(copy)) return false;
  const [now, before] = [value as Record<string, unknown>, copy as Record<string, unknown>];
  for (const field in now) {
    if (now[field] !== before[field] && !but?.has(field) && !equalsCopy(now[field], before[field]))
      return false;
  }
  for (const field in before) if (!(field in now)) return false;
  return true;
}
