/*
 * Checks that silence is counted from the player's own latest release: in week 30, a guest verse
 * from that week doesn't shorten the 10 weeks since week 20.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { weeksOfSilence } from './waiting';

it('a verse on somebody else’s song is no release of the player’s own', () => {
  const verse = song({ id: 2, releasedWeek: 30, guestFeature: true, isFeature: true });
  const own = song({ id: 1, releasedWeek: 20 });
  useCareer(career({ week: 30, songs: [verse, own] }));
  expect(weeksOfSilence()).toBe(10);
  own.releasedWeek = 29;
  expect(weeksOfSilence()).toBe(1);
});
