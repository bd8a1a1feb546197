import { formatCompact } from '../../core/format';
import type { SlotMeta } from '../../core/saving/slot-registry';

/** "Week 2 of September, 2027", or the week of the career where the game date is not known. */
export function gameDate({ date, week }: SlotMeta): string {
  const day = new Date(date ?? Number.NaN);
  if (Number.isNaN(day.getTime())) return `Week ${week || 1}`;
  const month = day.toLocaleString('en', { month: 'long' });
  return `Week ${Math.ceil(day.getDate() / 7)} of ${month}, ${day.getFullYear()}`;
}

/** The day of the last save, as the phone writes dates. */
export function lastPlayed({ updated }: SlotMeta): string | null {
  const day = new Date(updated || Number.NaN);
  if (Number.isNaN(day.getTime())) return null;
  return day.toLocaleDateString(undefined, { month: 'short', day: 'numeric', year: 'numeric' });
}

export const cashOf = ({ cash, netWorth }: SlotMeta): string => `$${formatCompact(cash ?? netWorth)}`;

/** What the artist's record is made of: everybody knows what gold means. */
export function pressing(fans: number): 'vinyl' | 'gold' | 'platinum' | 'diamond' {
  if (fans >= 10_000_000) return 'diamond';
  if (fans >= 1_000_000) return 'platinum';
  return fans >= 500_000 ? 'gold' : 'vinyl';
}

const SQUARE = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;

/** About how wide a name runs, in ems of the launcher's font. */
export function nameWidth(name: string): number {
  return [...name].reduce((ems, letter) => ems + (SQUARE.test(letter) ? 1 : 0.56), 0);
}
