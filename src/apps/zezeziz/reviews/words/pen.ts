import { numberOfLine } from '../../../../common/read-lately';
import { WEEKS_A_YEAR } from '../../../../core/calendar';
import { seeded } from '../../../../core/chance';
import type { Review } from '../../../../core/record/press';

/** The weeks in which each line was used, as far as reviews are kept. */
export type UsedLines = Map<number, number[]>;

export function linesUsedIn(reviews: readonly Review[]): UsedLines {
  const used: UsedLines = new Map();
  for (const { lines = [], reviewedWeek = 0 } of reviews) {
    for (const line of lines) used.set(line, [...(used.get(line) ?? []), reviewedWeek]);
  }
  return used;
}

export interface Pen {
  /** A line that no other review of this year has. If there is none, the one whose last use is furthest away. */
  say(lines: readonly string[]): string;
  /** Whether one of these lines is still new this year. */
  hasNew(lines: readonly string[]): boolean;
  /** A number from 0 up to 1. */
  luck(): number;
  /** The numbers of all lines said so far. */
  said: number[];
}

/** Writes one review. The same review always finds the same words, if the same lines are free. */
export function penFor({ id, reviewedWeek: week = 0 }: Review, used: UsedLines): Pen {
  const luck = seeded(`words ${id}`);
  const said: number[] = [];
  const distance = (line: string) =>
    Math.min(...(used.get(numberOfLine(line)) ?? []).map((other) => Math.abs(week - other)));
  const isNew = (line: string) => distance(line) >= WEEKS_A_YEAR;
  return {
    luck,
    said,
    hasNew: (lines) => lines.some(isNew),
    say(lines) {
      const free = lines.filter(isNew);
      const line =
        free[Math.floor(luck() * free.length)] ??
        lines.reduce((best, each) => (distance(each) > distance(best) ? each : best));
      const number = numberOfLine(line);
      said.push(number);
      used.set(number, [...(used.get(number) ?? []), week]);
      return line;
    },
  };
}
