let source: () => number = Math.random;

/** Replaces the source of chance: tests and generated worlds that must come out the same every time. */
export function setChance(next: () => number): void {
  source = next;
}

/** A sequence of numbers from 0 up to 1 that depends on nothing but its seed. */
export function seededChance(seed: number): () => number {
  let position = seed >>> 0;
  return () => {
    position = (position + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(position ^ (position >>> 15), position | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/**
 * What `work` answers if every roll of the dice gives the same luck, from 0 to 1. Forecasts call the real rule this
 * way. `work` must not change the career.
 */
export const atLuck = <Result>(luck: number, work: () => Result): Result => withChance(() => luck, work);

/** Like `atLuck`, but with a source of luck instead of one fixed value. */
export function withChance<Result>(next: () => number, work: () => Result): Result {
  const before = source;
  source = next;
  try {
    return work();
  } finally {
    source = before;
  }
}

/** Random numbers that depend only on `text`: the same question always gets the same answer. */
export function seeded(text: string): () => number {
  let hash = 0x811c9dc5;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 0x01000193);
  }
  return seededChance(hash);
}

export function uniform(from: number, to: number): number {
  return from + source() * (to - from);
}

/** A whole number from `from` to `to`, both included. */
export function whole(from: number, to: number): number {
  return from + Math.floor(source() * (to - from + 1));
}

export function chance(probability: number): boolean {
  return source() < probability;
}

export function pick<T>(list: readonly [T, ...T[]]): T;
export function pick<T>(list: readonly T[]): T | undefined;
export function pick<T>(list: readonly T[]): T | undefined {
  return list[Math.floor(source() * list.length)];
}

/** The same entries in any order, each order as likely as the others. */
export function shuffled<T>(list: readonly T[]): T[] {
  const mixed = [...list];
  for (let last = mixed.length - 1; last > 0; last--) {
    const other = whole(0, last);
    [mixed[last], mixed[other]] = [mixed[other]!, mixed[last]!];
  }
  return mixed;
}
