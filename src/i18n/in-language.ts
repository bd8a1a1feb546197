/** Knows the texts of another language. */
interface Translator {
  /** Its code, such as "de". */
  language: string;
  /** What it writes before the parts of one: "1.5" or "1,5". */
  point: string;
  translate: (english: string) => string;
  /** The translation of exactly this text, if there is one. It can be drawn without being translated again. */
  exact: (english: string) => string | undefined;
  /** Whether the player has named something so. */
  isOwnName: (text: string) => boolean;
  /** A name that isn't translated when it is drawn, even if it is also a word of the game. */
  named: (name: string) => string;
  /** Fits what a language adds to names, such as the particles of Korean. */
  joined: <Piece>(pieces: readonly Piece[]) => Piece[];
}

let translator: Translator | null = null;
let collator = new Intl.Collator('en');

/** English needs no translator, so it is only fetched with another language. */
export const translateThrough = (next: Translator | null): void => {
  translator = next;
  collator = new Intl.Collator(next?.language ?? 'en');
};

/** What stands before the parts of one, "." or ",", in drawn figures and in typed ones. */
export const decimalPoint = (): string => translator?.point ?? '.';

/** A text of the interface in the language in force. Names, and what the world says, stay as they are. */
export const inLanguage = (english: string): string => translator?.translate(english) ?? english;

/** Stands for a name while its line is translated. No player can type it. */
const NAME = /\uE000(\d+)\uE001/;

/** A stored line in the language in force, in which its names may stand in another order. */
export function lineInLanguage<Name extends object>(
  parts: readonly (string | Name)[],
): readonly (string | Name)[] {
  const line = parts
    .map((part, place) => (typeof part === 'string' ? part : `\uE000${place}\uE001`))
    .join('');
  const translated = inLanguage(line);
  // Some lines are only known by their parts.
  if (translated === line || !translator)
    return parts.map((part) => (typeof part === 'string' ? inLanguage(part) : part));
  return translator.joined(
    translated.split(NAME).map((piece, place) => (place % 2 ? parts[Number(piece)]! : piece)),
  );
}

/**
 * For searches: what the game says itself, such as a genre, as the player reads it and in English. Titles and names are
 * searched as they are, and there are thousands of them.
 */
export const inBothLanguages = (english: string | null = ''): string =>
  translator && english
    ? [english, ...english.split(' · ').map(translator.exact)].join('\n')
    : (english ?? '');

/**
 * Sorts texts of the game as the player reads them, by the rules of their language. The few that begin in kanji come
 * first: behind all in kana, nobody in Japan would look for 日本.
 */
export function asShownInOrder(one: string, other: string): number {
  const [shown, next] = [inLanguage(one), inLanguage(other)];
  const isKanji = (text: string) => Number(/^\p{Script=Han}/u.test(text));
  return isKanji(next) - isKanji(shown) || collator.compare(shown, next);
}

/** For places that show a text of the game or a name. What the player has named keeps its name. */
export const textOrName = <Shown>(shown: Shown): Shown | string =>
  typeof shown === 'string' && translator && !translator.isOwnName(shown)
    ? translator.translate(shown)
    : shown;

/** The same for a mail or a post that the game has written. Each of its lines is a text of its own. */
export const eachTextOrName = (lines: string): string =>
  lines
    .split('\n')
    // "8. Gold" stands in a tracklist.
    .map((line) => (/^\d+\. /.test(line) ? line : textOrName(line)))
    .join('\n');

/** A name where no element can be marked as one, such as in an `aria-label`. */
export const asNamed = (name: string): string => translator?.named(name) ?? name;

/** One English word may need two in another language: `inSense('Current', 'account')`. Call it while you draw. */
export const inSense = (english: string, sense: string): string =>
  translator?.exact(`${english} (${sense})`) ?? english;
