import { pick, seeded } from '../core/chance';
import { keepInCareer } from '../core/keep-in-career';
import { remembered } from '../core/remembered';
import { state } from '../core/state';

/**
 * The lines that the player could read in one place, such as the comments of a post, the feed of a week or an
 * interview.
 */
interface ReadLines {
  place: string;
  week: number;
  /** A number made from the text of each line, which is enough to recognise it. */
  lines: number[];
}

interface ReadFields {
  linesRead: ReadLines[];
}

declare module '../core/record/career' {
  interface Career extends ReadFields {}
}

keepInCareer<ReadFields>({
  linesRead: { least: { place: '', week: 0, lines: [] }, lists: { lines: 'ids' }, most: 600 },
});

/** For this many weeks, nobody repeats a line that the player has read. */
const WEEKS = 20;

/** A number made from the text of a line, which is enough to recognise it. */
export const numberOfLine = remembered((line) => Math.floor(seeded(line)() * 1e9));

export interface Conversation {
  /** The lines that the player has not read lately. */
  newOf(lines: readonly string[]): string[];
  /** The line that the player read longest ago. */
  oldestOf(lines: readonly string[]): string | undefined;
  /** Records that this line is said here. */
  say(line: string): void;
}

/**
 * Keeps track of what is said in one place, so that people don't repeat themselves elsewhere. Lines said in this place
 * before still count as new, so a thread that is generated again comes out the same.
 */
export function conversationIn(place: string): Conversation {
  const recent = state.linesRead.filter(({ week }) => state.week - week <= WEEKS);
  const elsewhere = recent.filter((each) => each.place !== place);
  const here = recent.find((each) => each.place === place) ?? { place, week: state.week, lines: [] };
  state.linesRead = [here, ...elsewhere];

  const readIn = new Map<number, number>();
  // Within a week, the places talked about last come first.
  for (const [place, { week, lines }] of elsewhere.entries()) {
    const time = week - place / elsewhere.length;
    for (const line of lines) readIn.set(line, Math.max(time, readIn.get(line) ?? 0));
  }
  let said = 0;
  return {
    newOf: (lines) => lines.filter((line) => !readIn.has(numberOfLine(line))),
    oldestOf(lines) {
      const age = (line: string) => readIn.get(numberOfLine(line)) ?? 0;
      return lines.reduce<string | undefined>(
        (oldest, line) => (oldest === undefined || age(line) < age(oldest) ? line : oldest),
        undefined,
      );
    },
    say(line) {
      const number = numberOfLine(line);
      readIn.set(number, state.week + ++said);
      if (!here.lines.includes(number)) here.lines.push(number);
    },
  };
}

/** Picks a line that the player hasn't read lately, or the one they read longest ago. `place` must be a new one. */
export function freshLine(place: string, lines: readonly [string, ...string[]]): string {
  const conversation = conversationIn(place);
  const line = pick(conversation.newOf(lines)) ?? conversation.oldestOf(lines)!;
  conversation.say(line);
  return line;
}
