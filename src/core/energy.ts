import { orZero, within } from './numbers';
import { state } from './state';

/** Energy never runs out unless the player switched that off. */
export function isEnergyUnlimited(): boolean {
  return state.settings.mogulInfiniteEnergy !== false;
}

/** What an action that asks for `need` really takes. */
export function energyCost(need: number): number {
  return !isEnergyUnlimited() && need > 0 ? Number(need) : 0;
}

/** What is left, as every screen shows it. */
export const energyText = (): string => (isEnergyUnlimited() ? '∞' : `${Math.round(state.energy)}%`);

const MOST = 100;

/** A rest, or a day that wears the player out. Nobody can refuse it; a rest fills up what is missing, and no more. */
export function changeEnergy(by: number): void {
  if (isEnergyUnlimited()) return;
  const energy = orZero(state.energy);
  state.energy = by > 0 ? Math.max(energy, Math.min(MOST, energy + by)) : Math.max(0, energy + by);
}

/** Stands in the career for energy without end; what comes near it is no real figure. */
const UNLIMITED = 999_999_999;
const isReal = (energy: unknown): energy is number => Number(energy) < 1_000_000;

/** Whoever tires again does so where they had left off. */
export function toggleMogulEnergy(isOn: boolean): void {
  const { energy, settings } = state;
  const mogulStoredEnergy = isReal(energy) ? energy : settings.mogulStoredEnergy;
  state.settings = { ...settings, mogulStoredEnergy, mogulInfiniteEnergy: isOn };
  holdUnlimitedEnergy();
}

/** Keeps the figure in step with the setting, whatever the week has added. */
export function holdUnlimitedEnergy(): void {
  if (isEnergyUnlimited()) state.energy = UNLIMITED;
  else if (!isReal(state.energy)) {
    const { mogulStoredEnergy: stored } = state.settings;
    state.energy = isReal(stored) ? within(0, stored, MOST) : MOST;
  }
}
