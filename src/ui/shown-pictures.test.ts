/*
 * Checks which picture stands in for a stored one, first by direct calls, then through Preact's
 * hook for new nodes.
 */
import { h, options } from 'preact';
import { expect, test } from 'vitest';
import { state } from '../core/state';
import { translateWhatIsDrawn } from '../i18n/as-drawn';
import { shownPicture, showPictures } from './shown-pictures';
import { DEFAULT_AVATAR } from './sleeve';
import { unknownArtist } from './unknown-artist';

test('an artist without a photo has the same portrait everywhere, and looks as the player chose', () => {
  // `shownPicture` reads this shared state at each call, so it is set beforehand.
  Object.assign(state, { genre: 'Jazz', sex: 'Female' });
  expect(shownPicture(DEFAULT_AVATAR)).toBe(unknownArtist({ genre: 'Jazz', sex: 'Female' }));
  expect(shownPicture(DEFAULT_AVATAR)).not.toBe(unknownArtist({ genre: 'Jazz', sex: 'Male' }));
  expect(shownPicture('data:image/png,own')).toBe('data:image/png,own');
});

test('another language changes texts, not pictures', () => {
  // `showPictures` wraps this global hook and returns no way to undo that, so the test restores
  // it.
  const before = options.vnode;
  showPictures();
  translateWhatIsDrawn(true);
  // `h` runs the hook while creating the node, so nothing needs rendering.
  const { src } = h('img', { src: DEFAULT_AVATAR }).props;
  translateWhatIsDrawn(false);
  options.vnode = before;
  expect(src).toBe(shownPicture(DEFAULT_AVATAR));
});
