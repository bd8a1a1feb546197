import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { device } from '../../platform/device';
import { applyPerfMode, foundSlow } from './apply-perf-mode';

const SLOW_WEEK_MS = 450;
let slowWeeks = 0;

/** Hears how many milliseconds a week has taken. Where weeks are slow, the game shows fewer effects. */
export function _adaptivePerfCheck(milliseconds: number): void {
  const { performanceProfile } = state.settings;
  if (performanceProfile === 'speed' || performanceProfile === 'quality') return;
  slowWeeks = milliseconds > SLOW_WEEK_MS ? slowWeeks + 1 : 0;
  if (slowWeeks < 2) return;
  foundSlow();
  applyPerfMode();
  showToast('Performance Adjusted', 'Auto reduced heavy effects to keep this career smooth.', 'info');
}

/** What a phone says of itself is enough to spare it the first slow weeks. */
export function expectSlowPhone(): void {
  const { memory, processors } = device();
  if (memory <= 3 || processors <= 4) foundSlow();
  applyPerfMode();
}
