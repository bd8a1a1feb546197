import type { Career } from '../src/core/record/career';
import { type Looks, type Place, whatIsShown } from './looks';

const files = import.meta.glob<{ looks: Looks }>('../src/**/feature.looks.ts', { eager: true });

/** Every screen for which the career has something to show, with the folder of its feature, such as "life/jobs". */
export function screensByFolder(career: Career): readonly (readonly [folder: string, Place[]])[] {
  const shown = whatIsShown(career);
  return Object.entries(files).map(([path, { looks }]) => [
    path.replace('../src/', '').replace('/feature.looks.ts', ''),
    [...looks(shown)],
  ]);
}

/** The same in one list. Used to check, time and photograph them. */
export const screensOf = (career: Career): readonly Place[] =>
  screensByFolder(career).flatMap(([, places]) => places);
