import { expect, test } from 'vitest';
import { cutText, fitText, linesOf } from './text';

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
  ['Short', 20, ['Short']],
  ['Four words go here', 10, ['Four words', 'go here']],
  // The text doesn't fit even with the smallest font size.
  ['One two three four five six seven', 6, ['One two three', 'four five six']],
])('"%s" is set as large as two lines of it fit', (text, size, lines) => {
  const font = (_weight: number, px: number) => `${px}px`;
  expect(fitText(penOf(), text, { font, weight: 900, sizes: [20, 6], width: 100, lines: 2 })).toEqual({
    size,
    lines,
  });
});

test.each([
  ['Glass Tide', 'Glass Tide'],
  ['Glass Tide 2', 'Glass Tid…'],
  ['Glass Ti... and on', 'Glass Ti…'],
  ['😀😀😀😀😀😀😀😀😀😀😀', '😀😀😀😀😀😀😀😀😀…'],
])('"%s" in ten letters', (text, cut) => {
  expect(cutText(penOf(), text, 100)).toBe(cut);
});
