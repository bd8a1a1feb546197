import { saveGame, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory, later } from '../../core/this-career';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { CAREER_LEVELS, type CareerLevel } from './career-levels.data';
import { fixedLevel, isLevelFixed } from './fixed-level';
import { requirementLines } from './requirement-lines';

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

/** None at the highest level. */
export const nextLevel = (): CareerLevel | undefined => CAREER_LEVELS[levelIndex() + 1];

/** Raises the career level if all requirements are met. Repeats this for further levels. */
export function checkCareerLevelUp(): void {
  state.careerLevel = isLevelFixed() ? fixedLevel() : levelIndex();
  const next = nextLevel();
  if (!next || isLevelFixed() || !requirementLines(next).every(({ isMet }) => isMet)) return;

  state.careerLevel += 1;
  saveGame();
  celebratedLevel.set(next);
  later(NEXT_TEST_MS, checkCareerLevelUp);
}
