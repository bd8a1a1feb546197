import type { Band } from './scores';

/** From the strictest to the kindest. */
export const MAGAZINES = [
  'Sound Journal',
  'The Record Desk',
  'Music Observer',
  'Stereo Weekly',
  'Culture Notes',
] as const;

/** What each of them says about a score. */
export const SAID: Record<Band, string> = {
  positive: 'Strong musical execution and a convincing artistic identity.',
  mixed: 'Promising ideas, with uneven execution holding the release back.',
  negative: 'The material needs stronger writing and more focused execution.',
};
