import { orZero, within } from './numbers';
import { state } from './state';

/** Energy never runs out unless the player switched that off. */
export function isEnergyUnlimited(): boolean {
  return state.settings.mogulInfiniteEnergy !== false;
}

/** The energy that an action with this price really takes: none while energy is unlimited. */
export function energyCost(need: number): number {
  return !isEnergyUnlimited() && need > 0 ? Number(need) : 0;
}

/** What is left, as every screen shows it. */
export const energyText = (): string => (isEnergyUnlimited() ? '∞' : String(Math.round(state.energy)));

const MOST = 100;

/** How full the bar is, in percent. */
export const energyShare = (): number => (isEnergyUnlimited() ? MOST : within(0, state.energy, MOST));

/** For rests and for days that wear the player out. It never refuses, and stays between empty and full. */
export function changeEnergy(by: number): void {
  if (isEnergyUnlimited()) return;
  const energy = orZero(state.energy);
  state.energy = by > 0 ? Math.max(energy, Math.min(MOST, energy + by)) : Math.max(0, energy + by);
}

/** The energy stored while it is unlimited. Figures near it are no real energy either. */
const UNLIMITED = 999_999_999;
const isReal = (energy: unknown): energy is number => Number(energy) < 1_000_000;

/** When energy becomes limited again, the player gets back what they had before. */
export function toggleMogulEnergy(isOn: boolean): void {
  const { energy, settings } = state;
  const mogulStoredEnergy = isReal(energy) ? energy : settings.mogulStoredEnergy;
  state.settings = { ...settings, mogulStoredEnergy, mogulInfiniteEnergy: isOn };
  holdUnlimitedEnergy();
}

/** Sets the energy back to unlimited if the week has changed it. */
export function holdUnlimitedEnergy(): void {
  if (isEnergyUnlimited()) state.energy = UNLIMITED;
  else if (!isReal(state.energy)) {
    const { mogulStoredEnergy: stored } = state.settings;
    state.energy = isReal(stored) ? within(0, stored, MOST) : MOST;
  }
}
