import { careerMemory } from '../../core/this-career';

/** The page of the investments. The Trading Desk belongs to the stock market. */
export const investTab = careerMemory<'businesses' | 'stocks' | 'desk'>(() => 'businesses');

/** The way back from the Trading Desk. False if it isn't open. */
export function leaveDesk(): boolean {
  if (investTab.value !== 'desk') return false;
  investTab.set('stocks');
  return true;
}
