import type { BillRow } from '../bill';
import type { PosterLook } from './looks.data';

/** Sizes are in percent of the poster's width. This much of it is used for names. */
const PRINTED = 86;

const HEADLINER = { least: 7.4, most: 17 };
const MAIN_STAGE = { least: 5.2, most: 7.4 };
const SMALL_PRINT = { least: 4.6, most: 4.6 };

/**
 * The size of a headliner's name. Long names are broken into lines, so that they don't get smaller than the names
 * below.
 */
export function headlinerSize(name: string, look: PosterLook): number {
  const { least, most } = HEADLINER;
  const words = name.split(/\s+/);
  let size = 0;
  for (let lines = 1; lines <= words.length && size < least; lines++) {
    // A name with several lines doesn't have to be as large as a short one.
    size = Math.min(lines > 1 ? MOST_BROKEN : most, sizeFor(longestOf(words, lines), look));
  }
  return Math.max(SMALL_PRINT.least, size);
}
const MOST_BROKEN = 8.8;

/** The length of the longest line if a name is divided into this many. */
function longestOf(words: readonly string[], lines: number): number {
  let letters = Math.max(SHORTEST, ...words.map(({ length }) => length));
  while (linesOf(words, letters, 1).length > lines) letters += 1;
  return letters;
}
const SHORTEST = 5;

/** Leaves room for wide letters, and for the highlight behind the player's name. */
const sizeFor = (letters: number, { letter }: PosterLook): number =>
  PRINTED / ((letters + 0.3) * letter * 1.1);

/** Divides names of the same size into lines. The separator only appears within a line. */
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

/** Puts as many names on each line as fit. */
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
