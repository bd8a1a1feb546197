/*
 * Checks that the back step from a post ends at the profile: at the very same page entry if the
 * post was opened there, and also after a visit from the reels.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { stepBack, way } from './way';

it('leads from a post back to the profile as the player left it', () => {
  useCareer(career());
  way.goToTab('profile');
  const left = way.pages.value.at(-1);
  way.visit('post', { id: 1 });
  stepBack();
  expect(way.pages.value.at(-1)).toBe(left);
  way.goToTab('reels');
  way.visit('post', { id: 1 });
  stepBack();
  expect(way.pages.value.at(-1)?.name).toBe('profile');
});
