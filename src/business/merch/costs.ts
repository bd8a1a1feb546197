import { orZero } from '../../core/numbers';
import type { MerchItem, PackDesign } from '../../core/record/merch';
import { typeOf } from '../../data/merch-types';

const LEAST_SETUP = 250;
/** The cost of one piece, as a share of its usual price. */
const UNIT_COST_RATE = 0.35;

export const merchUnitCost = (type: string): number =>
  Math.max(2, Math.round((typeOf(type)?.basePrice ?? 20) * UNIT_COST_RATE));

export const setupCost = (type: string): number => Math.max(LEAST_SETUP, typeOf(type)?.cost ?? 0);

const units = (stock: unknown): number => Math.max(1, orZero(stock));

/** The price of one production run. */
export const merchProductionCost = (type: string, stock: number): number =>
  Math.round(setupCost(type) + units(stock) * merchUnitCost(type));

const DISCS: Record<PackDesign['vinylFormat'], number> = { single: 1, double: 2, triple: 3, quad: 4 };

export const merchCreatorVinylDiscCount = (format: PackDesign['vinylFormat'] | undefined): number =>
  DISCS[format ?? 'single'] ?? 1;

/** Each further record in the same sleeve costs this share of the first. */
const FURTHER_DISC = 0.72;

/** What a set of records costs to press, compared with a single one. */
export const costOfSet = ({ type, discCount }: Pick<MerchItem, 'type' | 'discCount'>): number =>
  type === 'vinyl' ? 1 + FURTHER_DISC * (Math.max(1, discCount ?? 1) - 1) : 1;

/** The production price of a product from the studio. A double album costs almost twice as much as a single record. */
export function merchCreatorProductionCost(
  type: string,
  stock: number,
  format?: PackDesign['vinylFormat'],
): number {
  const further = type === 'vinyl' ? merchCreatorVinylDiscCount(format) - 1 : 0;
  const each = Math.round(200 + units(stock) * merchUnitCost('vinyl') * FURTHER_DISC);
  return merchProductionCost(type, stock) + further * each;
}
