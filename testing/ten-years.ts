import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { changeDraft } from '../src/boot/new-career/draft';
import { finishCreation } from '../src/boot/new-career/launch';
import { chance, pick, seededChance, setChance } from '../src/core/chance';
import { CHART_DATA } from '../src/core/chart-world';
import { setPage } from '../src/core/page';
import { businessDefaults } from '../src/core/record/business';
import { Refusal } from '../src/core/refusal';
import { state } from '../src/core/state';
import { processNextWeek } from '../src/sim/week/play-week';
import '../src/wiring/charts';
import '../src/wiring/first-week';
import '../src/wiring/lost-songs';
import '../src/wiring/release';
import '../src/wiring/week';
import { IDEAS } from './choices/all';
import { type Choice, take } from './choices/choice';

const YEAR = 48;
const WEEKS = 10 * YEAR;
const IDEAS_A_WEEK = 8;
/** What musicians do most. */
const HABITS = { 'record a song': 0.5, 'drop a single': 0.3, 'compile a short one': 0.05 };

/** What comes to every player once, and what no choice can bring about yet. */
const FATE: Readonly<Record<number, () => void>> = {
  [2 * YEAR]: signToLabel,
  [5 * YEAR]: () => {
    state.label = businessDefaults().label;
    state.ownedLabel = { name: 'Undertow', roster: MATES.map((name) => ({ name, talent: 60 })) };
  },
  [6 * YEAR]: () => {
    state.cash += 500_000_000;
    state.chirpFollowers += 40_000_000;
    state.buzz += 5_000;
  },
};

const MATES = ['Mara Fox', 'Jon Vale', 'Silt', 'Ana Reef'];

function signToLabel(): void {
  const mates = MATES.map((name) => ({ name, buzz: 900, rel: 60, img: '' }));
  state.label = { ...state.label, signed: true, name: 'Harbor', royaltyRate: 50, relationship: 80, mates };
}

/** Answers that take their time have come by then. */
const PATIENCE_MS = 10_000;

/** Ten years with random choices out of everything that the game offers, the same every time. */
export function tenYears(difficulty: 'easy' | 'normal' | 'hard' | 'extreme'): void {
  beforeAll(() => {
    vi.useFakeTimers({ now: new Date(2030, 0, 1) });
    vi.stubGlobal('confirm', () => true);
    vi.spyOn(console, 'info').mockImplementation(() => {});
    setPage({});
    setChance(seededChance(difficulty.length));
  });
  afterAll(() => {
    setChance(Math.random);
    vi.useRealTimers();
    vi.unstubAllGlobals();
  });

  test(`ten years on ${difficulty}`, { timeout: 600_000 }, async () => {
    const errors = vi.spyOn(console, 'error');
    changeDraft({ name: 'Ida Marlow', fanbaseName: 'Tides', difficulty, lifespan: 'natural' });
    finishCreation();
    state.deathDate = undefined;

    const done = new Map<string, number>();
    const sizes: number[] = [];
    for (let week = 1; week <= WEEKS; week++) {
      FATE[week]?.();
      const names = await live(week);
      for (const name of names) done.set(name, (done.get(name) ?? 0) + 1);
      const story = `week ${week}, after: ${names.join(', ')}`;
      expect(processNextWeek(), story).toBe(true);
      expect(errors.mock.calls, story).toEqual([]);
      expect(wrongFigures(state), story).toEqual([]);
      if (week % YEAR === 0 && process.env.SIZES) report(week);
      if (week % YEAR === 0) sizes.push(JSON.stringify(state).length / Math.max(10, state.songs.length));
    }
    console.log(
      sizes,
      [...done]
        .sort((a, b) => b[1] - a[1])
        .map((x) => x.join(' '))
        .join('\n'),
    );
    expect(Object.keys(IDEAS).filter((name) => !done.has(name))).toEqual([]);
    expect(state.week).toBe(WEEKS + 1);
    // A career grows with its catalogue, not with its weeks.
    expect(sizes.at(-1)! / sizes[4]!).toBeLessThan(1.2);
    expect(CHART_DATA.songs.length).toBeGreaterThanOrEqual(100);
  });
}

/** Answers what came of the player's ideas in this week. */
async function live(week: number): Promise<string[]> {
  const names = Object.keys(IDEAS);
  const wanted = [
    ...Object.entries(HABITS).flatMap(([name, often]) => (chance(often) ? [name] : [])),
    ...Array.from({ length: IDEAS_A_WEEK }, () => pick(names)!),
  ];
  const done: string[] = [];
  for (const name of wanted) {
    let choice: Choice | undefined;
    try {
      choice = thinkOf(name);
      if (choice && (await take(choice))) done.push(name);
    } catch (cause) {
      const on = choice?.on ? ` (${choice.on})` : '';
      throw new Error(`week ${week}: ${name}${on}, after: ${done.join(', ')}`, { cause });
    }
  }
  await answersArrive();
  return done;
}

/** Whoever prepares something may be refused already. */
function thinkOf(name: string): Choice | undefined {
  try {
    return IDEAS[name]!() || undefined;
  } catch (thrown) {
    if (thrown instanceof Refusal) return undefined;
    throw thrown;
  }
}

async function answersArrive(): Promise<void> {
  try {
    await vi.advanceTimersByTimeAsync(PATIENCE_MS);
  } catch (thrown) {
    if (!(thrown instanceof Refusal)) throw thrown;
    await answersArrive();
  }
}

const CAN_BE_NEGATIVE =
  /archive|cash|netWorth|amount|Diff|hypeChange|net|cut|history|profit|lastWeek|addedWeek/i;

/** The way to every figure that is none, or below zero where that can't be. */
function wrongFigures(value: unknown, path = '', found: string[] = []): string[] {
  if (typeof value === 'number') {
    if (!Number.isFinite(value) || (value < 0 && !CAN_BE_NEGATIVE.test(path)))
      found.push(`${path}: ${value}`);
  } else if (value && typeof value === 'object' && !(value instanceof Date)) {
    for (const key in value) wrongFigures(value[key as never], `${path}.${key}`, found);
  }
  return found;
}

function report(week: number) {
  const sizes = Object.entries(state).map(([k, v]) => [k, JSON.stringify(v)?.length ?? 0, Array.isArray(v) ? v.length : ''] as const).sort((a, b) => b[1] - a[1]).slice(0, 26);
  require('node:fs').appendFileSync(process.env.SIZES!, `${week} ` + sizes.map((x) => x.join(':')).join(' ') + '\n');
}
