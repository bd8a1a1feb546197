import { state } from '../core/state';

/** The studio's shop labels for what the artist does alone. */
const MYSELF = /^(self([-\s]?produced)?|write it myself|written by me|do it yourself|myself|diy)\b/i;

/** One credit as it is shown: songs keep the shop labels, so that an artist who is renamed is renamed in them, too. */
export function creditName(name: string | null | undefined): string {
  const stored = name?.trim() ?? '';
  return MYSELF.test(stored) ? state.name || stored : stored;
}

/** Everybody once. */
export function creditNames(names: readonly string[] | string | null | undefined): string[] {
  const list = typeof names === 'string' ? [names] : (names ?? []);
  return [...new Set(list.map(creditName).filter(Boolean))];
}
