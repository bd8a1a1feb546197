/*
 * Names the shop's categories and remembers which tab is open. The tabs, the portfolio's counts
 * and the icons of owned pieces all draw on the same list.
 */
import { careerMemory } from '../../core/this-career';
import type { Category } from './catalogue.data';

export const CATEGORIES: readonly {
  type: Category;
  name: string;
  icon: string;
  line: string;
}[] = [
  { type: 'vehicle', name: 'Garage', icon: 'car', line: 'Street, track & statement cars' },
  { type: 'airplane', name: 'Aviation', icon: 'plane', line: 'Private jets & ultra-long range' },
  { type: 'house', name: 'Estates', icon: 'house', line: 'Residences & private retreats' },
];

/**
 * Accepts any string, and a type outside the list gets the gem.
 */
export const iconOf = (type: string): string => CATEGORIES.find((one) => one.type === type)?.icon ?? 'gem';

/**
 * 'assets' is the portfolio's tab. It has no entry in `CATEGORIES`.
 */
export type LifestyleTab = Category | 'assets';

export const currentLifestyleTab = careerMemory<LifestyleTab>(() => 'vehicle');
