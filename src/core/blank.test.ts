/*
 * Checks `isBlank` and `typedOr` on the same texts.
 */
import { expect, test } from 'vitest';
import { isBlank, typedOr } from './blank';

// The last two hold invisible joiners, but one visible character is enough.
test.each([
  ['', true],
  [' \u3000', true],
  ['\u200b\u200b', true],
  ['\u3164', true],
  ['0', false],
  ['花', false],
  ['👩‍🎤', false],
  ['می‌خواهم', false],
])('%j can be read on the screen, or not', (text, expected) => {
  expect(isBlank(text)).toBe(expected);
  // The added space must be trimmed off again.
  expect(typedOr(`${text} `, 'Untitled')).toBe(expected ? 'Untitled' : text);
});
