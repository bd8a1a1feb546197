type Word = string | number;

/**
 * A text with gaps for names and figures. The whole sentence is translated at once, because other languages need
 * another order. Returns a text, or its parts if one of them is an element such as `<b>`. If the words depend on a
 * figure, write a sentence for each case.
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
