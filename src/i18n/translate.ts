import { translateSentences } from './sentence';
import type { Texts } from './texts';

/** A text with gaps, ready to be compared with what a screen says. */
interface Pattern {
  matches: RegExp;
  translation: string;
  /** How many letters stand outside the gaps. The most exact pattern wins. */
  letters: number;
}

let texts: Texts | null = null;
/** Patterns by their longest word. */
let patterns: ReadonlyMap<string, readonly Pattern[]> = new Map();
let known = new Map<string, string>();

const WORDS = /\p{L}[\p{L}\p{M}’']*/gu;
const GAP = /\{(\d+)\}/g;
/** Anything but the signs that stand between two facts. */
const A_GAP = '((?:(?! [·•|] |\\n)[\\s\\S])+?)';
/** Names and figures may be long, but no text of the interface is. */
const LONGEST = 600;
/** Texts that were drawn lately, with their translation. */
const REMEMBERED = 4_000;

/** Everything is in English from now on, or in the language of these texts. */
export function speak(next: Texts | null): void {
  texts = next;
  known = new Map();
  patterns = next ? patternsOf(next) : new Map();
  translateSentences(next && ((template) => next[template.replace(/\s+/g, ' ').trim()] ?? template));
}

function patternsOf(next: Texts): ReadonlyMap<string, Pattern[]> {
  const found = new Map<string, Pattern[]>();
  for (const english of Object.keys(next)) {
    if (!english.includes('{1}')) continue;
    const outside = english.replace(GAP, ' ');
    const words = outside.match(WORDS) ?? [];
    const longest = words.reduce((one, other) => (other.length > one.length ? other : one), '');
    if (!longest) continue;
    const source = english.split(GAP).map((part, place) => (place % 2 ? A_GAP : escaped(part)));
    const pattern = {
      matches: new RegExp(`^${source.join('')}$`, 'u'),
      translation: next[english]!,
      letters: outside.replace(/\s/g, '').length,
    };
    found.set(longest, [...(found.get(longest) ?? []), pattern]);
  }
  return found;
}

const escaped = (text: string): string => text.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');

/** A text of the interface in the language in force. Names, and what the world says, stay as they are. */
export function inLanguage(english: string): string {
  if (!texts || english.length > LONGEST || !/\p{L}{2}/u.test(english)) return english;
  const before = known.get(english);
  if (before !== undefined) return before;
  if (known.size > REMEMBERED) known = new Map();
  const [, first = '', text = '', last = ''] = /^(\s*)([\s\S]*?)(\s*)$/.exec(english)!;
  const found = first + translated(text) + last;
  known.set(english, found);
  return found;
}

/** The most exact way comes first. */
const translated = (text: string): string =>
  exact(text) ??
  inSentences(text) ??
  inList(text) ??
  whole(text) ??
  parts(text) ??
  withoutDot(text) ??
  inCapitals(text) ??
  text;

const exact = (text: string): string | undefined => {
  const folded = text.replace(/\s+/g, ' ');
  return texts && Object.hasOwn(texts, folded) ? texts[folded] : undefined;
};

function whole(text: string): string | undefined {
  const found = exact(text);
  if (found !== undefined) return found;
  const folded = text.replace(/\s+/g, ' ');
  const fitting = new Set(folded.match(WORDS)?.flatMap((word) => patterns.get(word) ?? []));
  let best: { pattern: Pattern; gaps: readonly string[] } | undefined;
  for (const pattern of fitting) {
    if (best && best.pattern.letters >= pattern.letters) continue;
    const match = pattern.matches.exec(folded);
    if (match) best = { pattern, gaps: match.slice(1) };
  }
  return best?.pattern.translation.replace(GAP, (_, place) =>
    gapInLanguage(best.gaps[Number(place) - 1] ?? ''),
  );
}

/** A gap holds a figure, a name or a few words. A name such as "Fans" must stay, so only small words are translated. */
const gapInLanguage = (gap: string): string => (/^[\d$+−–(\p{Ll}]/u.test(gap) ? inLanguage(gap) : gap);

/** Buttons say why something can't be done, without the dot of the sentence. */
const withoutDot = (text: string): string | undefined =>
  /[\p{L}\p{N}]$/u.test(text) ? whole(`${text}.`)?.replace(/[.。।]$/u, '') : undefined;

/** "PLATINUM" and "Platinum" are one word. */
function inCapitals(text: string): string | undefined {
  if (text !== text.toUpperCase() || text === text.toLowerCase()) return undefined;
  const small = text.toLowerCase();
  return (whole(small.charAt(0).toUpperCase() + small.slice(1)) ?? whole(small))?.toUpperCase();
}

/** Sentences that were written apart, or facts in a list. If one is somebody's own, all of them stay as they are. */
function inPieces(text: string, between: RegExp, joint: string): string | undefined {
  const pieces = text.split(between);
  if (pieces.length < 2) return undefined;
  const translations = pieces.map((one) => whole(one) ?? withoutDot(one) ?? withDot(one));
  return translations.some((one) => one === undefined) ? undefined : translations.join(joint);
}

const SENTENCES = /(?<=[\p{L}\p{N}]{2}[.!?]) (?=[\p{Lu}\d])/u;
const inSentences = (text: string) => inPieces(text, SENTENCES, ' ');
const inList = (text: string) => inPieces(text, /, /, ', ');

const withDot = (text: string): string | undefined => {
  const found = text.endsWith('.') ? whole(text.slice(0, -1)) : undefined;
  return found && (/[\p{L}\p{N})]$/u.test(found) ? `${found}.` : found);
};

const BETWEEN = /( [·•|] |\n+)/;

/** Facts in a row: "Single · 12 weeks". */
function parts(text: string): string | undefined {
  const facts = text.split(BETWEEN);
  return facts.length > 1
    ? facts.map((fact, place) => (place % 2 ? fact : inLanguage(fact))).join('')
    : undefined;
}
