type Word = string | number;

/**
 * A text with names or figures in it, as one whole with gaps: another language puts them in another order. It is a text
 * again, or its pieces where something in it is drawn, such as a `<b>`. Where the words change with a figure or with what
 * is known, each case is a sentence of its own.
 */
export function sentence(text: TemplateStringsArray, ...gaps: Word[]): string;
export function sentence<Piece extends object>(
  text: TemplateStringsArray,
  ...gaps: (Word | Piece)[]
): (string | Piece)[];
export function sentence(
  text: TemplateStringsArray,
  ...gaps: (Word | object)[]
): string | (string | object)[] {
  const pieces = text.flatMap((words, place) => {
    const gap = gaps[place] ?? '';
    return [words, typeof gap === 'object' ? gap : String(gap)];
  });
  return pieces.some((piece) => typeof piece === 'object')
    ? pieces.filter((piece) => piece !== '')
    : pieces.join('');
}
