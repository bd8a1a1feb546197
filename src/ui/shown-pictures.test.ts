import { expect, test } from 'vitest';
import { state } from '../core/state';
import { shownPicture } from './shown-pictures';
import { DEFAULT_AVATAR } from './sleeve';
import { unknownArtist } from './unknown-artist';

test('an artist without a photo has the same portrait everywhere, and looks as the player chose', () => {
  Object.assign(state, { genre: 'Jazz', sex: 'Female' });
  expect(shownPicture(DEFAULT_AVATAR)).toBe(unknownArtist({ genre: 'Jazz', sex: 'Female' }));
  expect(shownPicture(DEFAULT_AVATAR)).not.toBe(unknownArtist({ genre: 'Jazz', sex: 'Male' }));
  expect(shownPicture('data:image/png,own')).toBe('data:image/png,own');
});
