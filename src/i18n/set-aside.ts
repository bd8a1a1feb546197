/** A text in which signs stand for the names. */
export interface Aside {
  text: string;
  names: readonly string[];
}

/**
 * Begins and ends like the signs that stand for elements. Those have digits in the middle, these a letter that nobody
 * can type.
 */
const SIGN = /\uE000([\uE010-\uEFFF])\uE001/g;
const FIRST = 0xe010;
const signFor = (place: number): string => `\uE000${String.fromCharCode(FIRST + place)}\uE001`;

/** Names by their first two letters, the longest first. */
type Index = ReadonlyMap<string, readonly string[]>;

let listed: readonly string[] = [];
let index: Index = new Map();

/** The names rarely change, but a veteran's career has thousands of them. */
function indexOf(names: readonly string[]): Index {
  const isSame = names === listed || (names.length === listed.length && names.every(isInPlace));
  if (!isSame) index = sorted(names);
  listed = names;
  return index;
}

const isInPlace = (name: string, place: number): boolean => name === listed[place];

function sorted(names: readonly string[]): Index {
  const byStart = new Map<string, string[]>();
  for (const name of new Set(names)) {
    if (!/\p{L}{2}/u.test(name)) continue;
    const start = name.slice(0, 2);
    const alike = byStart.get(start);
    if (alike) alike.push(name);
    else byStart.set(start, [name]);
  }
  for (const alike of byStart.values()) alike.sort((one, other) => other.length - one.length);
  return byStart;
}

const isInWord = (letter = ''): boolean => /[\p{L}\p{N}]/u.test(letter);

/** Takes the names out of a text. "Tide" is found neither in "Tides" nor in "Glass Tide", if that is a name, too. */
export function setAside(text: string, names: readonly string[]): Aside {
  const byStart = indexOf(names);
  const found: string[] = [];
  let rest = '';
  let from = 0;
  for (let at = 0; at < text.length; at++) {
    const alike = byStart.get(text.slice(at, at + 2));
    if (!alike || isInWord(text[at - 1])) continue;
    const name = alike.find(
      (one) => text.startsWith(one, at) && !(isInWord(one.at(-1)) && isInWord(text[at + one.length])),
    );
    if (!name) continue;
    rest += text.slice(from, at) + signFor(found.length);
    found.push(name);
    from = at + name.length;
    // In "You play Run.", the dot also ends the sentence.
    if (name.endsWith('.') && /^($| \p{Lu})/u.test(text.slice(from))) from--;
    at = from - 1;
  }
  return { text: rest + text.slice(from), names: found };
}

/** Puts the names back that may be words, and leaves the signs of the others. */
export const putBackWords = ({ text, names }: Aside, isWord: (name: string) => boolean): string =>
  putBack(
    text,
    names.map((name, place) => (isWord(name) ? name : signFor(place))),
  );

export const putBack = (text: string, names: readonly string[]): string =>
  text.replace(SIGN, (_, place: string) => names[place.charCodeAt(0) - FIRST]!);
