import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { applyPerfMode } from './apply-perf-mode';
import { isProfile, PROFILES } from './profile';

/** Chooses between few effects and all of them, for the shells of the phone apps. */
export const togglePerformanceMode = (isOn: boolean): void =>
  setPerformanceProfile(isOn ? 'speed' : 'quality');

/** Stores how many effects the player wants. Any unknown value lets the game decide. */
export function setPerformanceProfile(wish: string): void {
  const profile = isProfile(wish) ? wish : 'auto';
  state.settings = {
    ...state.settings,
    performanceProfile: profile,
    _perfUserSet: profile !== 'auto',
    perfMode: profile === 'speed',
  };
  applyPerfMode();
  updateUI();
  const { name, answer } = PROFILES[profile];
  showToast(`Performance: ${name}`, answer, 'success');
}
