import { orZero, within } from '../../core/numbers';
import { saveGame, showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { CAREER_LEVELS } from './career-levels.data';
import { forgetMeasured } from './evaluate';

/** Players may hold their career at any level, whatever it has achieved. */

declare module '../../core/record/career' {
  interface Settings {
    /** The career stays at `mogulCareerLevel`. */
    mogulCareerOverride?: boolean;
    /** From 0. */
    mogulCareerLevel?: number;
  }
}

export const isLevelFixed = (): boolean => state.settings.mogulCareerOverride === true;

const asIndex = (level: unknown): number => within(0, Math.trunc(orZero(level)), CAREER_LEVELS.length - 1);

export const fixedLevel = (): number => asIndex(state.settings.mogulCareerLevel);

export function mogulApplyCareerLevel(wanted: number): void {
  const index = asIndex(wanted);
  state.settings = { ...state.settings, mogulCareerOverride: true, mogulCareerLevel: index };
  state.careerLevel = index;
  settle();
  const { level, name } = CAREER_LEVELS[index]!;
  showToast('Career Level Applied', sentence`Level ${level} · ${name}`, 'success');
}

/** The career stays where it is, and climbs from there by its own requirements. */
export function mogulUseNormalCareerProgression(): void {
  const { mogulCareerLevel: _gone, ...settings } = state.settings;
  state.settings = { ...settings, mogulCareerOverride: false };
  settle();
  showToast('Normal Progression Active', 'Career requirements will control level-ups again.', 'success');
}

function settle(): void {
  forgetMeasured();
  saveGame();
  updateUI();
}
