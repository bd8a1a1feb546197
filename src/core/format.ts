const STEPS = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
] as const;

/** "1.3K", or null below a thousand. 999,999 is written "1000.0K", not "1.0M". */
function shortened(n: number): string | null {
  const step = STEPS.find(([size]) => n >= size);
  return step ? (n / step[0]).toFixed(1) + step[1] : null;
}

/** Writes a loss as `write` writes a gain, with one sign before it: "-$1.3M". Nothing has no sign. */
export function withMinus(n: number, write: (size: number) => string): string {
  const size = write(Math.abs(n));
  return n < 0 && /[1-9]/.test(size) ? `-${size}` : size;
}

/**
 * An amount of dollars, as every screen shows it. Only prices that the player is about to pay, and figures that hardly
 * differ, are written out in full.
 */
export const formatMoney = (n: unknown): string =>
  typeof n === 'number' && Number.isFinite(n) ? withMinus(n, inDollars) : '$0';

function inDollars(size: number): string {
  const dollars = Math.floor(size);
  return dollars > 999e12 ? '$999T+' : `$${shortened(dollars) ?? dollars}`;
}

/**
 * An amount that stands beside another one. Both are written out in whole dollars if they would look the same when
 * shortened.
 */
export function formatBeside(n: number, other: number): string {
  const text = formatMoney(n);
  if (text !== formatMoney(other) || Math.floor(n) === Math.floor(other)) return text;
  return withMinus(n, (size) => `$${formatNumber(Math.floor(size))}`);
}

/** A count of streams, fans, plays. */
export const formatCompact = (n: unknown): string =>
  typeof n === 'number' && !Number.isNaN(n) ? withMinus(n, inShort) : '0';

const inShort = (size: number): string =>
  size >= 1e15 ? '999T+' : (shortened(size) ?? String(Math.floor(size)));

/** A change with its sign: "+8.1K", "-120". */
export function withSign(change: number, write: (amount: number) => string = formatCompact): string {
  const text = write(change);
  return text.startsWith('-') ? text : `+${text}`;
}

/** A change of money: "+$8.1K", "-$120". */
export const moneyChange = (dollars: number): string => withSign(dollars, formatMoney);

/** Every digit, with a comma between groups of three. */
export function formatNumber(n: number): string {
  const [whole = '', fraction] = String(n).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+(?!\d))/g, ',');
  return fraction === undefined ? grouped : `${grouped}.${fraction}`;
}

/**
 * Whether words sound as if they begin with a vowel: "an Alternative", "an R&B", "an 83% chance", but "a UK Rap" and "a
 * One Stop Early".
 */
export const takesAn = (words: string): boolean =>
  /^(?:8|1[18](?!\d)|R&B|(?!one\b|uni[^n]|eu|U[KS]\b)[aeiou])/i.test(words);

export const withArticle = (words: string): string => `${takesAn(words) ? 'an' : 'a'} ${words}`;

/** Adds the article that some countries need within a sentence: "the United States". */
export const theCountry = (name: string): string =>
  /^(?:United |Netherlands|Philippines|Bahamas|Maldives|Gambia|Central |Czech |Dominican |Democratic |Republic )/.test(
    name,
  )
    ? `the ${name}`
    : name;

/** A name that follows "the": "Long Way Round", not "the The Long Way Round". */
export const afterThe = (name: string): string => name.replace(/^the /i, '');

/** "22nd". */
export function ordinal(count: number): string {
  const isTeen = count % 100 >= 11 && count % 100 <= 13;
  return `${count}${(!isTeen && ['th', 'st', 'nd', 'rd'][count % 10]) || 'th'}`;
}

/** "Ada, Bo and Cy". In a sentence that is translated, take `together`. */
export const listed = (names: readonly string[]): string =>
  names.length > 1 ? `${names.slice(0, -1).join(', ')} and ${names.at(-1)}` : (names[0] ?? '');

export const capitalised = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

let letters: Intl.Segmenter | undefined;

/** Whole characters. Emoji, flags and accents consist of several parts, which belong together. */
export function inLetters(text: string): Intl.Segments {
  letters ??= new Intl.Segmenter(undefined, { granularity: 'grapheme' });
  return letters.segment(text);
}

/** The beginning of a text. No character is cut in half. */
export const firstLetters = (text: string, most: number): string =>
  text.slice(0, inLetters(text).containing(most)?.index);
