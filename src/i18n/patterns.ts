import type { Texts } from './texts';

/** A text with gaps, ready to be compared with what a screen says. */
export interface Pattern {
  /** The pieces outside the gaps. */
  pieces: readonly string[];
  /** Made when a text might fit: there are thousands of patterns. */
  matches?: RegExp;
  translation: string;
  /** How many letters stand outside the gaps. The most exact pattern wins. */
  letters: number;
  /** What `forOne` returns. */
  one?: string;
}

const WORDS = /\p{L}[\p{L}\p{M}’']*/gu;
export const GAP = /\{(\d+)\}/g;
/** Anything but the signs that stand between two facts. */
const A_GAP = '((?![·•|—] )(?:(?! [·•|—]|\\n)[\\s\\S]| [·•|—][^ \\n])+?)';
/** A title in quotes may have such signs in it: “Nova — First Pressing”. */
const A_TITLE = '([^“”"]+)';

/** If this is "{1} songs", the translation of "1 song". */
export const forOne = (english: string, texts: Texts): string | undefined =>
  english.startsWith('{1} ') ? texts[english.replace('{1}', '1').replace(/s$/, '')] : undefined;

/** Finds the patterns that may fit a text. Most don't, because it lacks their longest word. */
export function patternsOf(next: Texts): (text: string) => Iterable<Pattern> {
  const byWord = new Map<string, Pattern[]>();
  for (const english of Object.keys(next)) {
    // Nothing tells where one of two gaps side by side ends, and trying takes minutes if a stranger's text is made for it.
    if (!english.includes('{1}') || english.includes('}{')) continue;
    const outside = english.replace(GAP, ' ');
    const words = outside.match(WORDS) ?? [];
    const longest = words.reduce((one, other) => (other.length > one.length ? other : one), '');
    if (!longest) continue;
    const pattern = {
      pieces: english.split(/\{\d+\}/),
      translation: next[english]!,
      letters: outside.replace(/\s/g, '').length,
      one: forOne(english, next),
    };
    const others = byWord.get(longest);
    if (others) others.push(pattern);
    else byWord.set(longest, [pattern]);
  }
  return (text) => new Set(text.match(WORDS)?.flatMap((word) => byWord.get(word) ?? []));
}

/** What the gaps of a pattern hold in a text, or null if it doesn't fit. */
export function gapsIn(text: string, pattern: Pattern): readonly string[] | null {
  const { pieces } = pattern;
  if (!text.startsWith(pieces[0]!) || !text.endsWith(pieces.at(-1)!)) return null;
  // Looking for the pieces one after the other is much faster than an expression that doesn't match.
  let from = pieces[0]!.length;
  for (const piece of pieces.slice(1)) {
    const place = text.indexOf(piece, from + 1);
    if (place < 0) return null;
    from = place + piece.length;
  }
  pattern.matches ??= expressionOf(pieces);
  return pattern.matches.exec(text)?.slice(1) ?? null;
}

const expressionOf = (pieces: readonly string[]): RegExp => {
  const whole = pieces.map((piece, place) => {
    const isLast = place === pieces.length - 1;
    return escaped(piece) + (isLast ? '' : /[“"]$/.test(piece) ? A_TITLE : A_GAP);
  });
  return new RegExp(`^${whole.join('')}$`, 'u');
};

const escaped = (text: string): string => text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');
