import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';

export interface Several {
  /** How many can be chosen together. */
  most: number;
  /** A value that stands alone, such as "automatic". */
  alone?: string;
}

/** The chosen values after a tap on one of them. */
export function toggled(
  chosen: readonly string[],
  value: string,
  { most, alone }: Several,
): readonly string[] {
  if (chosen.includes(value)) return chosen.filter((each) => each !== value);
  if (value === alone) return [value];
  const others = chosen.filter((each) => each !== alone);
  if (others.length >= most) {
    throw new Refusal('Maximum reached', sentence`You can select up to ${most}.`, 'info');
  }
  return [...others, value];
}
