import { inOneDot } from './sentence';

/** How a language writes figures, where it differs from English. `glossary/` says why. */
interface Way {
  /** Stands between thousands. */
  comma: string;
  /** Stands before the parts of one. */
  point: string;
  /** What K, M, B and T are called if they would mean something else. */
  letters: Readonly<Record<string, string>>;
}

const WAYS: Readonly<Record<string, Way>> = {
  de: { comma: '.', point: ',', letters: { B: 'Mrd.', T: 'Bio.' } },
  es: { comma: ',', point: '.', letters: { B: 'mil M', T: 'B' } },
  fr: { comma: '\u00a0', point: ',', letters: { B: 'Md', T: 'Bn' } },
  id: { comma: '.', point: ',', letters: { K: 'rb', M: 'jt', B: 'M', T: 'T' } },
  it: { comma: '.', point: ',', letters: { B: 'Mld', T: 'Bln' } },
  pt: { comma: '.', point: ',', letters: {} },
};

/** What stands before the parts of one. */
export const pointIn = (language: string): string => WAYS[language]?.point ?? '.';

/** A figure with its letter, and perhaps the "h" of hours. "Y2K" and "4K Ultra HD" are none, and "3 T-shirts" has none. */
const FIGURE = /\p{L}\d\S*|(\d+(?:[.,]\d+)*)(?: ?([KMBT])(h?)(?![\p{L}\p{N}’'-]| Ultra))?/gu;
/** "1,700", "1,700.5" and "0.25", but not the version "1.2.3". */
const ENGLISH = /^(?:\d{1,3}(?:,\d{3})+(?:\.\d+)?|\d+\.\d+)$/;

/** Writes the figures of a text as this language does. Once only: afterwards, "1.700" would be little more than one. */
export function figuresIn(language: string): (text: string) => string {
  const way = WAYS[language];
  if (!way) return (text) => text;
  const { comma, point, letters } = way;
  const written = (whole: string, figure?: string, letter = '', hours = '') => {
    if (!figure) return whole;
    const digits = ENGLISH.test(figure)
      ? figure.replace(/[.,]/g, (sign) => (sign === ',' ? comma : point))
      : figure;
    const own = letters[letter];
    return own ? `${digits}\u00a0${own}${hours && '\u00a0h'}` : digits + whole.slice(figure.length);
  };
  return (text) => inOneDot(text.replace(FIGURE, written));
}
