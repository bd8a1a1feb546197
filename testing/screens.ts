import type { Career } from '../src/core/record/career';
import { type Looks, type Place, whatIsShown } from './looks';

const files = import.meta.glob<{ looks: Looks }>('../src/**/feature.looks.ts', { eager: true });

/** Every screen for which the career has something to show. Used to check, time and photograph them. */
export function screensOf(career: Career): readonly Place[] {
  const shown = whatIsShown(career);
  return Object.values(files).flatMap(({ looks }) => looks(shown));
}
