import type { Project } from '../../core/record/project';

interface TrackRange {
  min: number;
  max: number;
}

/** The first match counts: a "Bonus Track EP" is an EP. */
const RANGES: readonly [word: string, min: number, max: number][] = [
  ['Label Album', 8, 20],
  ['Double', 16, 45],
  ['EP', 3, 7],
  ['Mixtape', 7, 30],
  ['Deluxe', 3, 18],
  ['Anthology', 20, 50],
  ['Soundtrack', 8, 20],
  ['Compilation', 10, 25],
  ['Live', 6, 20],
  ['Instrumental', 5, 20],
  ['Concept', 10, 18],
];

/** The lowest and highest number of tracks for a format. */
export function getProjectConstraints(type: string | undefined): TrackRange {
  if (!type) return { min: 10, max: 20 };
  const [, min, max] = RANGES.find(([word]) => type.includes(word)) ?? ['', 8, 30];
  return { min, max };
}

/**
 * The range for this project's own tracks. A reissue may have just one new song. An album from the command center that
 * was asked for without a format may be short.
 */
export function trackRangeOf({
  type,
  isReissue,
  mogulCreated,
}: Pick<Project, 'type' | 'isReissue' | 'mogulCreated'>): TrackRange {
  const range = getProjectConstraints(type);
  if (isReissue) return { ...range, min: 1 };
  return mogulCreated && type === 'Album' ? { ...range, min: 3 } : range;
}
