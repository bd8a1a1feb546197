/*
 * Gives automated play its moves for the contract and the career level. Each entry looks at the
 * career when asked and returns false if it doesn't apply, or else the function to tap.
 */
import type { Ideas } from '../../../testing/choice';
import {
  isLevelFixed,
  mogulApplyCareerLevel,
  mogulUseNormalCareerProgression,
} from '../../career/levels/fixed-level';
import { chance } from '../../core/chance';
import { state } from '../../core/state';
import { mogulApproveReleases, mogulExitContract, mogulImproveContract } from './contract';

/** Contracts have to last, so that there is something to deliver. */
const RARELY = 0.1;

/**
 * `signed` is tested before `chance`, so independent careers draw no chance. The level entry
 * switches back and forth: a fixed level is released, a free one is fixed where it stands.
 */
export const choices: Ideas = {
  'have all music approved': () => state.label.signed && { tap: mogulApproveReleases, isOnce: true },
  'keep all royalties': () =>
    state.label.signed && chance(RARELY) && { tap: mogulImproveContract, isOnce: true },
  'leave the label without a penalty': () =>
    state.label.signed && chance(RARELY) && { tap: mogulExitContract, isOnce: true },
  'stay at a level, or go on': () => ({
    tap: isLevelFixed() ? mogulUseNormalCareerProgression : () => mogulApplyCareerLevel(state.careerLevel),
    isOnce: true,
  }),
};
