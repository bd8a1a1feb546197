import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { device } from '../../platform/device';
import { applyPerfMode, foundSlow } from './apply-perf-mode';

const SLOW_WEEK_MS = 450;
let slowWeeks = 0;

/** Called after every week with its duration. If weeks are slow, the game shows fewer effects. */
export function _adaptivePerfCheck(milliseconds: number): void {
  const { performanceProfile } = state.settings;
  if (performanceProfile === 'speed' || performanceProfile === 'quality') return;
  slowWeeks = milliseconds > SLOW_WEEK_MS ? slowWeeks + 1 : 0;
  if (slowWeeks < 2) return;
  foundSlow();
  applyPerfMode();
  showToast('Performance Adjusted', 'Auto reduced heavy effects to keep this career smooth.', 'info');
}

const SETTLED_MS = 2_500;

/**
 * If the phone says that it is weak, a career soon shows fewer effects instead of waiting for slow weeks. Not if it has
 * chosen how many it wants.
 */
export function expectSlowPhone(): void {
  setTimeout(() => {
    const { performanceProfile, perfMode } = state.settings;
    if (performanceProfile === undefined && perfMode === undefined) {
      const { memory, processors } = device();
      state.settings = { ...state.settings, performanceProfile: 'auto' };
      if (memory <= 3 || processors <= 4) foundSlow();
    }
    applyPerfMode();
  }, SETTLED_MS);
}
