import { pick, seeded } from '../core/chance';
import { keepInCareer } from '../core/keep-in-career';
import { remembered } from '../core/remembered';
import { state } from '../core/state';

/** The lines that the player could read in one place: under a post, in a week's feed, in an interview. */
interface ReadLines {
  place: string;
  week: number;
  /** Each by its number: only whether it was read is asked. */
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

/** So long nobody says again what the player has read. */
const WEEKS = 20;

const numberOf = remembered((line) => Math.floor(seeded(line)() * 1e9));

export interface Conversation {
  /** Those of the lines that the player has not read lately. */
  newOf(lines: readonly string[]): string[];
  /** The one that was read longest ago. */
  oldestOf(lines: readonly string[]): string | undefined;
  /** Somebody says it here. */
  say(line: string): void;
}

/**
 * What is said in one place. Its own lines of before don't count as read: a thread that has to be written again comes out
 * as it was.
 */
export function conversationIn(place: string): Conversation {
  const recent = state.linesRead.filter(({ week }) => state.week - week <= WEEKS);
  const elsewhere = recent.filter((each) => each.place !== place);
  const here = recent.find((each) => each.place === place) ?? { place, week: state.week, lines: [] };
  state.linesRead = [here, ...elsewhere];

  const readIn = new Map<number, number>();
  for (const { week, lines } of elsewhere) {
    for (const line of lines) readIn.set(line, Math.max(week, readIn.get(line) ?? 0));
  }
  return {
    newOf: (lines) => lines.filter((line) => !readIn.has(numberOf(line))),
    oldestOf(lines) {
      const age = (line: string) => readIn.get(numberOf(line)) ?? 0;
      return lines.reduce<string | undefined>(
        (oldest, line) => (oldest === undefined || age(line) < age(oldest) ? line : oldest),
        undefined,
      );
    },
    say(line) {
      const number = numberOf(line);
      readIn.set(number, state.week);
      if (!here.lines.includes(number)) here.lines.push(number);
    },
  };
}

/** Says one of the lines in a place of its own: any that is new to the player, else the one read longest ago. */
export function freshLine(place: string, lines: readonly [string, ...string[]]): string {
  const conversation = conversationIn(place);
  const line = pick(conversation.newOf(lines)) ?? conversation.oldestOf(lines)!;
  conversation.say(line);
  return line;
}
