import { saveGame, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory, later } from '../../core/this-career';
import { confiningView } from '../../shell/features';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { listenersOfDifficulty } from '../../sim/model/level-ceilings';
import { CAREER_LEVELS, type CareerLevel } from './career-levels.data';
import { type CareerStats, evaluateCareerLevel } from './evaluate';
import { fixedLevel, isLevelFixed } from './fixed-level';

/** The level that is being celebrated, if any. */
export const celebratedLevel = careerMemory<CareerLevel | null>(() => null);
liesInFront(() => celebratedLevel.value && { level: LEVEL.celebration, close: endCelebration });

export function endCelebration(): void {
  celebratedLevel.set(null);
  // The player may have risen several levels, so redraw the dashboard.
  updateUI();
}

const NEXT_TEST_MS = 500;

const levelIndex = (): number => Math.max(0, Math.trunc(state.careerLevel));

export function currentLevel(): CareerLevel {
  return CAREER_LEVELS[Math.min(levelIndex(), CAREER_LEVELS.length - 1)]!;
}

/** What the level means for this artist. */
export const descriptionOf = ({ desc, unsigned = desc }: CareerLevel): string =>
  state.label.signed ? desc : unsigned;

type ByUsualValue = Partial<Record<number, number>>;

/**
 * What levels require on higher difficulties, by the usual value. Fewer people listen there, and only listeners become
 * fans, but the charts are as hard to climb as ever.
 */
const ELSEWHERE: Partial<Record<string, Partial<Record<keyof CareerStats, ByUsualValue>>>> = {
  hard: {
    chartPeak: { 1: 100, 40: 100 },
    fans: { 3e6: 2e6, 10e6: 2.5e6, 25e6: 7.5e6, 50e6: 15e6, 100e6: 30e6, 250e6: 75e6 },
  },
  extreme: {
    chartPeak: { 1: undefined, 40: undefined },
    fans: { 750e3: 600e3, 3e6: 1.6e6, 10e6: 2.4e6, 25e6: 6.5e6, 50e6: 14e6, 100e6: 25e6, 250e6: 40e6 },
    buzz: { 6e3: 4e3, 8e3: 5e3, 10e3: 6e3, 12e3: 7e3 },
  },
};

/** None at the highest level. */
export const nextLevel = (): CareerLevel | undefined => levelsHere()[levelIndex() + 1];

/** All levels, with what they ask for on the difficulty of this career. */
export const levelsHere = (): CareerLevel[] => CAREER_LEVELS.map(asAskedHere);

function asAskedHere(level: CareerLevel): CareerLevel {
  const part = Math.min(1, listenersOfDifficulty());
  if (part === 1) return level;
  const { awards = 0, ...req } = level.req;
  if (req.revenue) req.revenue *= part;
  if (req.netWorth) req.netWorth *= part;
  const { chartPeak = {}, fans = {}, buzz = {} } = ELSEWHERE[state.difficulty] ?? {};
  if (req.fans) req.fans = fans[req.fans] ?? req.fans;
  if (req.buzz) req.buzz = buzz[req.buzz] ?? req.buzz;
  if (req.chartPeak && req.chartPeak in chartPeak) req.chartPeak = chartPeak[req.chartPeak];
  if (!req.chartPeak) delete req.chartPeak;
  const fewer = Math.floor(part * awards);
  return { ...level, req: fewer > 0 ? { ...req, awards: fewer } : req };
}

/**
 * Raises the career level if all requirements are met. Repeats this for further levels. No one celebrates during a raid,
 * in prison or at a grave.
 */
export function checkCareerLevelUp(): void {
  state.careerLevel = isLevelFixed() ? fixedLevel() : levelIndex();
  const next = nextLevel();
  if (!next || isLevelFixed() || confiningView() || !isReached(next)) return;

  state.careerLevel += 1;
  saveGame();
  celebratedLevel.set(next);
  later(NEXT_TEST_MS, checkCareerLevelUp);
}

/** A level that the career once had doesn't have to be earned again. */
const isReached = (level: CareerLevel): boolean =>
  level.level <= state.highestLevel + 1 || missing(level).length === 0;

function missing(level: CareerLevel, stats = evaluateCareerLevel()): ReturnType<typeof requirements> {
  return requirements(level).filter(([kind, threshold]) =>
    kind === 'chartPeak' ? stats.chartPeak > threshold : !(Number(stats[kind]) >= threshold),
  );
}

function requirements(level: CareerLevel): [kind: keyof CareerStats, threshold: number][] {
  return Object.entries(level.req).map(([kind, threshold]) => [kind as keyof CareerStats, Number(threshold)]);
}
