import { state } from './state';

/** Energy never runs out unless the player switched that off. */
export function isEnergyUnlimited(): boolean {
  return state.settings.mogulInfiniteEnergy !== false;
}

/** What an action that asks for `need` really takes. */
export function energyCost(need: number): number {
  return !isEnergyUnlimited() && need > 0 ? Number(need) : 0;
}
