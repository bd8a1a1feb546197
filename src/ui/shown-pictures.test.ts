import { expect, test } from 'vitest';
import { state } from '../core/state';
import { shownPicture } from './shown-pictures';
import { DEFAULT_AVATAR } from './sleeve';

test('an artist without a photo looks as the player chose', () => {
  state.sex = 'Female';
  expect(shownPicture(DEFAULT_AVATAR)).toBe('assets/avatar-long-hair.svg');
  expect(shownPicture('data:image/png,own')).toBe('data:image/png,own');
  state.sex = 'Male';
  expect(shownPicture(DEFAULT_AVATAR)).toBe(DEFAULT_AVATAR);
});
