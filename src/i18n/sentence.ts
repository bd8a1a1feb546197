type Word = string | number;

/**
 * A text with gaps for names and figures. The whole sentence is translated at once, because other languages need
 * another order. Returns a text, or its parts if one of them is an element such as `<b>`, or a name in a line that is
 * stored, as `{ bold: title }`; `lineInLanguage` translates those when they are drawn. If the words depend on a figure,
 * write a sentence for each case.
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
  // Only screens have elements, and they are drawn anew in another language. Stored texts stay English.
  const isDrawn = gaps.some((gap) => typeof gap === 'object');
  const isStored = gaps.some((gap) => typeof gap === 'object' && 'bold' in gap);
  const pieces =
    (isDrawn && !isStored && ordered(text, gaps)) ||
    text.flatMap((words, place) => [words, filled(gaps[place])]);
  if (isDrawn) return pieces.filter((piece) => piece !== '');
  const whole = inOneDot(pieces.join(''));
  if (translation) remember(whole, { template: templateOf(text), gaps: gaps.map(String) });
  return whole;
}

interface Made {
  /** Gaps are written {1}, {2} … */
  template: string;
  gaps: readonly string[];
}

/** Most sentences are drawn soon after they were made. */
const REMEMBERED = 4_000;
const made = new Map<string, Made>();

function remember(whole: string, how: Made): void {
  if (made.size >= REMEMBERED) made.clear();
  made.set(whole, how);
}

/** What was put into which sentence, if that is still known. In “Home is out”, only this tells the title from the word. */
export const howMade = (text: string): Made | undefined => made.get(text);

const templateOf = (text: TemplateStringsArray): string =>
  text.reduce((before, words, place) => `${before}{${place}}${words}`);

/** "There's no other venue in Washington D.C." has its full stop already. */
export const inOneDot = (text: string): string => text.replace(/(^|[^.])\.\.(?!\.)/g, '$1.');

const filled = (gap: Word | object = ''): string | object => (typeof gap === 'object' ? gap : String(gap));

interface Translation {
  /** Gaps are written {1}, {2} … */
  template: (text: string) => string;
  gap: (words: string) => string;
  /** Fits what a language adds to names, such as the particles of Korean. */
  joined: <Piece>(pieces: readonly Piece[]) => Piece[];
}

let translation: Translation | null = null;

/** Sets how sentences are translated that have elements in them. */
export const translateSentences = (next: typeof translation): void => {
  translation = next;
};

/** The pieces in the order of the language in force, or null in English. */
function ordered(text: TemplateStringsArray, gaps: readonly (Word | object)[]): (string | object)[] | null {
  if (!translation) return null;
  const pieces = translation.template(templateOf(text)).split(/\{(\d+)\}/);
  return translation.joined(
    pieces.map((piece, place) => (place % 2 ? inPlace(gaps[Number(piece) - 1]) : piece)),
  );
}

/** "a Pop" and "the United States" are words of the game. What begins with a capital may be a name. */
const inPlace = (gap: Word | object = ''): string | object =>
  typeof gap === 'string' && translation && /^\p{Ll}/u.test(gap) ? translation.gap(gap) : filled(gap);

/**
 * A short text with gaps, such as "Glass Tide cover", translated at once. Put together, it could as well be a name.
 * Call it while you draw.
 */
export const drawn = (text: TemplateStringsArray, ...gaps: Word[]): string =>
  (ordered(text, gaps) ?? text.flatMap((words, place) => [words, filled(gaps[place])])).join('');
