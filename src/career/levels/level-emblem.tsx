/*
 * Turns a level number into a colour and an emblem by one table lookup, which the badge and the
 * exported colour share.
 */
import css from './level-emblem.module.css';

/** The colour and emblem from each level on. */
const TIERS: readonly [from: number, colour: string, emblem: string][] = [
  [1, '#6b7280', '🎤'],
  [3, '#10b981', '📈'],
  [5, '#3b82f6', '📈'],
  [6, '#3b82f6', '🔥'],
  [7, '#8b5cf6', '🔥'],
  [9, '#ec4899', '⭐'],
  [10, '#f59e0b', '⭐'],
  [12, '#ef4444', '🏆'],
  [14, '#bf953f', '🏆'],
  [15, '#bf953f', '👑'],
];

/**
 * The last row that starts at or below the level wins, so the rows must stay in rising order:
 * level 8 takes the row from 7.
 */
const tierOf = (level: number) => TIERS.findLast(([from]) => level >= from)!;

export const levelColour = (level: number): string => tierOf(level)[1];

/** The round badge of a level. */
export function LevelEmblem({ level }: { level: number }) {
  const [, colour, emblem] = tierOf(level);
  return (
    <div class={css.emblem} style={{ '--tier': colour }} aria-hidden="true">
      {emblem}
    </div>
  );
}
