import { expect, test } from 'vitest';
import { cutText, linesOf, wrapped } from './text';

/** A canvas in which every letter is as wide as the font size. */
function penOf(size = 10) {
  return {
    font: `${size}px`,
    measureText(text: string) {
      return { width: [...text].length * Number.parseInt(this.font, 10) };
    },
  } as CanvasRenderingContext2D;
}

test.each([
  ['', []],
  ['  Glass   Tide ', ['Glass Tide']],
  ['One two three four', ['One two', 'three four']],
  ['Unpronounceable is one word', ['Unpronounceable', 'is one', 'word']],
  // Japanese lines can break anywhere, but not before a punctuation mark.
  ['夜明け前のプラットフォームで君を待つ', ['夜明け前のプラット', 'フォームで君を待つ']],
])('"%s" in lines of ten letters', (text, lines) => {
  expect(linesOf(penOf(), text, 100)).toEqual(lines);
});

test.each([
  ['Short', 10, ['Short']],
  // Whatever needs a third line loses it without a mark.
  ['One two three four five six seven', 10, ['One two', 'three four']],
  ['Unpronounceable words', 8, ['Unpronounceable', 'words']],
])('"%s" has letters of %i in two lines', (text, size, lines) => {
  const font = (_weight: number, px: number) => `${px}px`;
  const setting = { font, weight: 900, size: 10, width: 100, lines: 2, room: 120 };
  expect(wrapped(penOf(), text, setting)).toEqual({ size, lines });
});

test.each([
  ['Glass Tide', 'Glass Tide'],
  ['Glass Tide 2', 'Glass Tid…'],
  ['Glass Ti... and on', 'Glass Ti…'],
  ['😀😀😀😀😀😀😀😀😀😀😀', '😀😀😀😀😀😀😀😀😀…'],
])('"%s" in ten letters', (text, cut) => {
  expect(cutText(penOf(), text, 100)).toBe(cut);
});
