/*
 * Checks which release is suggested first as the number of fans grows, with the rest of the career
 * held equal. The EP of week 60 is newer than the last single of week 50, so it is a single's
 * turn.
 */
import { expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { releaseSteps } from './next-release';

/** An artist with three finished songs, who last released an EP and before that a single. */
function suggestedTo(fans: number): string {
  recordPage();
  const waiting = Array.from({ length: 3 }, () => song({ status: 'unreleased', quality: 75 }));
  const singles = [40, 50].map((releasedWeek) => song({ releasedWeek }));
  const album = project({ status: 'released', releasedWeek: 60, releaseWeek: 60 });
  const artist = { week: 70, cash: 5e6, fans, buzz: 20_000, careerLevel: 13 };
  useCareer(career({ ...artist, songs: [...waiting, ...singles], projects: [album] }));
  // Later suggestions are ignored, and having none at all makes the test fail here.
  return [...releaseSteps()][0]!.what;
}

test('the greatest stars are told to release a single between two EPs, everybody else an EP', () => {
  expect([100_000, 3_000_000, 50_000_000].map(suggestedTo)).toEqual(['make album', 'make album', 'release']);
});
