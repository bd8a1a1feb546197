import type { Career } from '../src/core/record/career';
import { type Looks, type Place, whatIsShown } from './looks';

const files = import.meta.glob<{ looks: Looks }>('../src/**/feature.looks.ts', { eager: true });

/**
 * Every screen of the game, as far as the career has something to show there: read by a machine, timed and photographed.
 */
export function screensOf(career: Career): readonly Place[] {
  const shown = whatIsShown(career);
  return Object.values(files).flatMap(({ looks }) => looks(shown));
}
