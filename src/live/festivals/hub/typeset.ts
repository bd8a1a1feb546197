import type { BillRow } from '../bill';
import type { PosterLook } from './looks.data';

/** Sizes are hundredths of the sheet's width, and so much of it can be printed on. */
const PRINTED = 86;

const HEADLINER = { least: 7.4, most: 17 };
const MAIN_STAGE = { least: 5.2, most: 7.4 };
const SMALL_PRINT = { least: 4.6, most: 4.6 };

/** A long name stands on several lines, so that nobody at the top is smaller than those below. */
export function headlinerSize(name: string, look: PosterLook): number {
  const { least, most } = HEADLINER;
  const words = name.split(/\s+/);
  let size = 0;
  for (let lines = 1; lines <= words.length && size < least; lines++) {
    // What was broken to be large need not be as large as one short word.
    size = Math.min(lines > 1 ? MOST_BROKEN : most, sizeFor(longestOf(words, lines), look));
  }
  return Math.max(SMALL_PRINT.least, size);
}
const MOST_BROKEN = 8.8;

/** The letters of its longest line, when a name is broken evenly into so many. */
function longestOf(words: readonly string[], lines: number): number {
  let letters = Math.max(SHORTEST, ...words.map(({ length }) => length));
  while (linesOf(words, letters, 1).length > lines) letters += 1;
  return letters;
}
const SHORTEST = 5;

/** So that even wide letters, and the stroke behind the player's name, have room. */
const sizeFor = (letters: number, { letter }: PosterLook): number =>
  PRINTED / ((letters + 0.3) * letter * 1.1);

/** The names of one size, line by line: what parts two of them only stands between them. */
export function typeset(
  acts: readonly BillRow[],
  look: PosterLook,
  isSmall = false,
): { size: number; lines: BillRow[][] } {
  const { least, most } = isSmall ? SMALL_PRINT : MAIN_STAGE;
  const longest = Math.max(...acts.map(({ name }) => name.length));
  const size = Math.min(most, Math.max(least, sizeFor(longest, look)));
  const lines = linesOf(
    acts.map(({ name }) => name),
    PRINTED / (size * look.letter),
    look.joint.length + 2,
  );
  const left = [...acts];
  return { size, lines: lines.map(({ length }) => left.splice(0, length)) };
}

/** As many on each line as it has room for. */
function linesOf(texts: readonly string[], room: number, joint: number): string[][] {
  const lines: string[][] = [];
  let used = 0;
  for (const text of texts) {
    const line = lines.at(-1);
    if (line && used + joint + text.length <= room) {
      line.push(text);
      used += joint + text.length;
    } else {
      lines.push([text]);
      used = text.length;
    }
  }
  return lines;
}
