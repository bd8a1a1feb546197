import { energyCost } from './energy';
import { formatNumber } from './format';
import { showToast } from './page';
import { state } from './state';

/** Whether the player can afford an action; says what is missing. It spends nothing. */
export function checkResources(cashNeeded: number, energyNeeded: number): boolean {
  if (state.cash < cashNeeded) {
    showToast('Insufficient Funds', `You need $${formatNumber(cashNeeded)}`, 'error');
    return false;
  }
  const energy = energyCost(energyNeeded);
  if (state.energy < energy) {
    showToast('Exhausted', `You need ${energy} Energy`, 'error');
    return false;
  }
  return true;
}
