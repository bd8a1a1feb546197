/**
 * Finds the translation of a text while it is drawn (`as-drawn.ts`). It is always a whole text: "12 songs" is `{1}
 * songs` in `texts/<language>.json`. What players type stays as it is, and so does what the world says: posts, news,
 * reviews. `scripts/interface-texts.mjs` finds the texts in the code, and names the files in which the world speaks.
 *
 * What `sentence` has just made is known with its gaps. Any other text, such as a stored line, is read in several ways,
 * and the one that covers most of it wins. Titles and names (`names.ts`) are set aside before that, so they may contain
 * anything. If a text stays English although its parts are translated, write it as one
 * `sentence` first. Only if many texts are alike, add a way to read them, with a line in `translate.test.ts`.
 */

import { state } from '../core/state';
import { isDate } from './dates';
import { figuresIn, pointIn } from './figures';
import { translateThrough } from './in-language';
import { careerNames } from './names';
import { piecesWithParticles, withParticles } from './particles';
import { forOne, GAP, gapsIn, type Pattern, patternsOf } from './patterns';
import { howMade, inOneDot, translateSentences } from './sentence';
import { putBack, putBackWords, setAside } from './set-aside';
import type { Texts } from './texts';

let texts: Texts | null = null;
let language = 'en';
let patternsFor: ReturnType<typeof patternsOf> = () => [];
let known = new Map<string, Found>();
let wholes = new Map<string, Found | undefined>();
let namesNow = careerNames;
/** What is drawn for a text. Most screens say the same again and again, and looking for names takes long. */
let drawn = new Map<string, string>();
let drawnWith: readonly string[] = [];
let inItsFigures = figuresIn(language);

/** Names and figures may be long, but no text of the interface is. */
const LONGEST = 600;
/** Texts that were drawn lately, with their translation. */
const REMEMBERED = 4_000;

/**
 * Everything is in English from now on, or in the language of these texts. `code` is the language of the dates, and
 * `names` returns the names that stay as they are.
 */
export function speak(next: Texts | null, code = 'en', names = careerNames): void {
  texts = next;
  language = code;
  inItsFigures = figuresIn(code);
  namesNow = names;
  known = new Map();
  drawn = new Map();
  wholes = new Map();
  patternsFor = patternsOf(next ?? {});
  translateThrough(
    next && {
      language: code,
      point: pointIn(code),
      translate: inItsSigns,
      exact: settled,
      isOwnName,
      named,
      joined: piecesWithParticles,
    },
  );
  translateSentences(
    next && {
      // Some sentences bring the space before them along.
      template: (text) => text.replace(/\S[\s\S]*\S|\S/, (words) => exact(words) ?? words),
      gap: gapInLanguage,
      joined: piecesWithParticles,
    },
  );
}

/** A translation, and how many letters of the English text it covers. The rest are names and figures. */
interface Found {
  text: string;
  letters: number;
}

/** Dots, colons and strokes divide a text, unless they stand in a name. */
const DIVIDES = /[^\p{L}\p{M}\p{N}\s’'-]/u;

/** "All for You" can't mean anything else, unless the game says it, too. Somebody called "Fans" might be a word. */
const isSurelyName = (name: string): boolean =>
  DIVIDES.test(name) || (/^\p{Lu}.* /u.test(name) && exact(name) === undefined);

/**
 * Texts that were put together from several have English signs between them, and titles in their gaps bring English
 * quotes along. Figures have English signs in every text, also where it has no translation.
 */
function inItsSigns(english: string): string {
  const names = namesNow();
  if (names !== drawnWith || drawn.size > REMEMBERED) drawn = new Map();
  drawnWith = names;
  const before = drawn.get(english);
  if (before !== undefined) return before;
  const found = inSignsAnew(english);
  drawn.set(english, found);
  return found;
}

function inSignsAnew(english: string): string {
  const shown = translate(english);
  const signed = shown === english ? inItsFigures : withItsSigns;
  // Some lines with signs for their names are only known by their parts, which come here one by one.
  if (signed(shown) === shown || (shown === english && english.includes('\uE000'))) return shown;
  // A song called “Heroes” keeps its own quotes, and "24K" its letter.
  const names = [
    ...titlesIn(english),
    ...(english.match(MARKED) ?? []),
    ...(hasWords(english) ? setAside(english, namesNow()).names : []),
  ].filter((name) => DIVIDES.test(name) || inItsFigures(name) !== name);
  const aside = names.reduce((text, name, place) => text.replaceAll(name, `\uE002${place}\uE002`), shown);
  return signed(aside).replace(/\uE002(\d+)\uE002/g, (_, place) => names[place]!);
}

/** What a sentence puts into quotes is a title, or what somebody has typed. It stands between these pieces. */
const isQuoted = (before = '', after = ''): boolean => /["“]$/.test(before) && /^["”]/.test(after);

/** Titles may have signs of their own. */
function titlesIn(english: string): string[] {
  const made = howMade(english);
  // A stored line only has its quotes.
  if (!made) return [...english.matchAll(/["“]([^"“”]*[^"“”.!?])["”]/g)].map(([, title]) => title!);
  const { template, gaps } = made;
  const quoted = [...template.matchAll(/["“]\{(\d+)\}["”]/g)].map(([, place]) => gaps[Number(place) - 1]!);
  return [...quoted, ...gaps.filter(isOwnName)];
}

function withItsSigns(text: string): string {
  const quotes = QUOTES[language];
  if (!quotes) return inItsFigures(text);
  // German quotes end with the sign that begins English ones.
  const quoted = inItsFigures(text).replace(/„[^“]*“|["“]([^"“”]+)["”]/g, (whole, title?: string) =>
    title ? quotes[0] + title + quotes[1] : whole,
  );
  return language === 'ja' ? inJapaneseSigns(quoted) : quoted;
}

/** Japanese signs bring their own space along, so none follows them before the next sentence, figure or name. */
const inJapaneseSigns = (text: string): string =>
  text
    .replace(/([ぁ-んァ-ヶー一-龥）」]): ?/g, '$1：')
    .replace(/([ぁ-んァ-ヶー一-龥」]), |, (?=[ぁ-んァ-ヶ一-龥])/g, '$1、')
    .replace(/([。、：]) (?![·•|—–→\p{Extended_Pictographic}])/gu, '$1')
    .replace(/「([^「」]*)「([^」]*)」/g, '「$1『$2』');

/**
 * Names are taken out first and put back into the translation, so that a song may be called "Stop! Go!". If the text
 * says more to the game with them, they only look like names: another song may be called "Week".
 */
function translate(english: string): string {
  const known = asMade(english);
  if (known !== undefined) return known;
  if (!hasWords(english)) return english;
  const usual = read(english);
  if (!texts || english.length > LONGEST || exact(english) !== undefined) return usual.text;
  const aside = setAside(english, namesNow());
  const { names } = aside;
  if (names.length === 0) return usual.text;
  // In "Fans want “Stop! Go!”", the first word isn't the song of that name.
  const named = fullest([read(aside.text), read(putBackWords(aside, (name) => !isSurelyName(name)))])!;
  const misread = names.reduce((sum, name) => sum + (isSurelyName(name) ? name.length + 1 : 0), 0);
  if (named.letters > 0 && named.letters > usual.letters - misread)
    return inOneDot(withParticles(putBack(named.text, names)));
  return usual.letters > misread ? usual.text : english;
}

/** Nothing has to be guessed about a sentence whose gaps are known. */
function asMade(english: string): string | undefined {
  const made = howMade(english);
  if (!made) return undefined;
  const [, first = '', template = '', last = ''] = /^(\s*)([\s\S]*?)(\s*)$/.exec(made.template)!;
  const translation = exact(template);
  if (!translation) return undefined;
  const gap = (place: string): string => {
    const held = made.gaps[Number(place) - 1] ?? '';
    const [before, after] = template.split(`{${place}}`);
    if (isQuoted(before, after)) return held;
    return howMade(held) ? translate(held) : gapInLanguage(held);
  };
  const words = wordsFor({ translation, one: forOne(template, texts!) }, made.gaps);
  return first + withParticles(inOneDot(words.replace(GAP, (_, place) => gap(place)))) + last;
}

/** Most figures stand alone. */
const hasWords = (text: string): boolean => /\p{L}{2}|^a /u.test(text);

function read(english: string): Found {
  if (!texts || english.length > LONGEST || !hasWords(english) || isNamed(english)) return asItIs(english);
  const before = known.get(english);
  if (before) return before;
  if (known.size > REMEMBERED) known = new Map();
  const [, first = '', text = '', last = ''] = /^(\s*)([\s\S]*?)(\s*)$/.exec(english)!;
  const found = translated(text);
  const whole = { ...found, text: first + found.text + last };
  known.set(english, whole);
  return whole;
}

const asItIs = (text: string): Found => ({ text, letters: 0 });
const inWhole = (english: string, text: string): Found => ({
  text,
  letters: english.replace(/\s/g, '').length,
});

const joined = (found: readonly Found[]): Found => ({
  text: found.map(({ text }) => text).join(''),
  letters: found.reduce((sum, { letters }) => sum + letters, 0),
});

/** Of several ways to read a text, the one that covers most of it is right. */
function translated(text: string): Found {
  const known = exact(text);
  if (known !== undefined) return inWhole(text, known);
  // A sign at the end belongs to the next fact.
  const end = text.search(/[ \u00a0][·•|—]$/u);
  if (end > 0) return joined([read(text.slice(0, end)), asItIs(text.slice(end))]);
  if (text.includes('\n'))
    return fullest([joined(text.split(/(\n+)/).map(read)), whole(text)]) ?? asItIs(text);
  const ways = [
    whole(text),
    inPieces(text, SENTENCES),
    inPieces(text, LIST),
    withoutDot(text),
    withSign(text),
    inQuotes(text),
    inCapitals(text),
    framed(text),
    facts(text),
    afterColon(text),
    eitherOf(text),
  ];
  const best = fullest(ways);
  if (best?.letters) return best;
  return isDate(text) ? inWhole(text, text) : asItIs(text);
}

const fullest = (ways: readonly (Found | undefined)[]): Found | undefined =>
  ways.reduce((one, other) => ((other?.letters ?? 0) > (one?.letters ?? 0) ? other : one));

const exact = (text: string): string | undefined => {
  const folded = text.replace(/\s+/g, ' ');
  return texts && Object.hasOwn(texts, folded) ? texts[folded] : undefined;
};

/** An invisible character that makes a translation unknown as an English text. */
const SETTLED = '\u2060';

/** What one reads on Chirp is a "Post" in German, too, but drawn like this it'd become "Posten", the verb on the button. */
function settled(english: string): string | undefined {
  const found = exact(english);
  return found !== undefined && read(found).text !== found ? SETTLED + found : found;
}

const named = (name: string): string =>
  exact(name) === undefined && gapInLanguage(name) === name && inItsSigns(name) === name
    ? name
    : SETTLED + name + SETTLED;

/** What `named` has marked in a sentence. */
const MARKED = new RegExp(`${SETTLED}\\S(?:[^${SETTLED}]*\\S)?${SETTLED}`, 'g');

/** "Interlude: Home" is no word of the game, but has one in it. So the end of a name is marked, too. */
const isNamed = (text: string): boolean =>
  text.startsWith(SETTLED) && text.indexOf(SETTLED, 1) === text.length - 1;

/** Each gap is read in several ways, and those have gaps again. Without a memory, a stranger's text could take hours. */
function whole(text: string): Found | undefined {
  if (wholes.has(text)) return wholes.get(text);
  if (wholes.size > REMEMBERED) wholes = new Map();
  const found = matched(text);
  wholes.set(text, found);
  return found;
}

function matched(text: string): Found | undefined {
  const found = exact(text);
  if (found !== undefined) return inWhole(text, found);
  const folded = text.replace(/\s+/g, ' ');
  let best: { pattern: Pattern; gaps: readonly string[] } | undefined;
  for (const pattern of patternsFor(folded)) {
    if (best && best.pattern.letters >= pattern.letters) continue;
    const gaps = gapsIn(folded, pattern);
    if (gaps && fits(pattern, gaps) && !isCutShort(pattern, gaps) && !isTooLong(pattern, gaps))
      best = { pattern, gaps };
  }
  if (!best) return undefined;
  const { pattern, gaps } = best;
  const filled = gaps.map((gap, place) => {
    const [before, after] = pattern.pieces.slice(place);
    return isQuoted(before, after) ? asItIs(gap) : readGap(withItsDot(gap, after));
  });
  return {
    text: withParticles(
      inOneDot(wordsFor(pattern, gaps).replace(GAP, (_, place) => filled[Number(place) - 1]?.text ?? '')),
    ),
    letters: filled.reduce((sum, { letters }) => sum + Math.max(0, letters - A_GAP_COSTS), pattern.letters),
  };
}

/** In French, none of something is in the singular, like one. */
const wordsFor = (
  { translation, one }: Pick<Pattern, 'translation' | 'one'>,
  [first]: readonly string[],
): string => (language === 'fr' && one && first === '0' ? one.replace('1', '0') : translation);

/** In "A week off in Washington D.C.", the last dot belongs to the city, too. */
const withItsDot = (gap: string, next = ''): string =>
  next.startsWith('.') && /\.\p{Lu}$/u.test(gap) ? `${gap}.` : gap;

/** "Jacoby." at the end of a sentence is a name and the sentence's dot, unless it's a sentence of its own. */
function isCutShort({ pieces }: Pattern, gaps: readonly string[]): boolean {
  const last = gaps.at(-1) ?? '';
  return (
    pieces.at(-1) === '' &&
    /^(\p{Lu}[^.]*\p{L}{2}|\uE000[^\uE000]+\uE001)\.$/u.test(last) &&
    gapInLanguage(last) === last
  );
}

/** Patterns with fewer letters, such as "{1} of {2}", would fit many a name that they have nothing to do with. */
const CERTAIN = 12;

/** Letters in gaps count a little less, so that a pattern with more words of its own wins. */
const A_GAP_COSTS = 2;

/** "Top Albums" and "Radio Music Awards" tell no number of albums or awards. */
const isNoNumber = (gap = ''): boolean => !/[\d∞]/.test(gap);

/**
 * "$20K. 2 decisions are waiting" reaches into the next sentence. After a sentence of its own, a gap may hold several, and
 * so may a title in quotes.
 */
const isTooLong = ({ pieces }: Pattern, gaps: readonly string[]): boolean =>
  gaps.some((gap, place) => {
    const before = pieces[place]!;
    const isApart =
      isQuoted(before, pieces[place + 1]) || /[.!?:] $/.test(before) || (before === '' && /[.!?]$/.test(gap));
    return ENDS_INSIDE.test(gap.replaceAll('(feat.', '(')) && !isApart;
  });
/** No sentence ends in "Nova (feat. Ruby)". Such a title may belong to a song that is gone, or to somebody else's. */
const ENDS_INSIDE = /(?:[\p{L}\p{N}%)]{3}|(?:^| )\d)[.!?] [\p{Lu}\d]/u;

/** In "is now 2x Platinum", only the figure belongs to "{1}x Platinum". */
const startsInside = ([before, after = '']: readonly string[], [gap = '']: readonly string[]): boolean =>
  before === '' && /^\p{L}/u.test(after) && gap.includes(' ');

const fits = ({ letters, pieces, one }: Pattern, gaps: readonly string[]): boolean =>
  !(one && isNoNumber(gaps[0])) &&
  !startsInside(pieces, gaps) &&
  (letters >= CERTAIN || fitsShortly(pieces, letters, gaps));

/** In a short text, something must be sure: a figure, a name, or a word of the game's own in a gap. */
const fitsShortly = (pieces: readonly string[], letters: number, gaps: readonly string[]): boolean =>
  gaps.every(isNameOrFigure) &&
  (gaps.some((gap) => /^([\d$#×+−-]|\uE000.+\uE001$)/.test(gap)) ||
    (pieces.length === 2 && (pieces[0] !== '' || exact(gaps[0]!) !== undefined)) ||
    (letters > 6 && pieces.some((piece) => /\S \S|\w[.!?]$/.test(piece))));

/** Anything but a part of a sentence. */
function isNameOrFigure(gap: string): boolean {
  // "Released (2)" counts what was released.
  if (/^\(\d+\)$/.test(gap)) return false;
  const words = gap.replace(/^(the|an?) /, '');
  // "7.9M first" is a part of "7.9M first views", and "85: $2K" one of "Week 85: $2K".
  const isSaid =
    /^\p{Ll}+ |^\W?\d\S* \p{Ll}|[.,] \p{Ll}|\p{Ll}: \d|^\d+: | (you|your|is|are|was|has|have|it) /u.test(
      words,
    );
  // Some words are the same in both languages, such as "4 dates" in French.
  return !isSaid || readGap(words).letters > 0;
}

const gapInLanguage = (gap: string): string => readGap(gap).text;

/** The first letter of each word that has a capital in a title. */
const EACH_WORD = /(^|\P{L})(?!(?:of|the) )\p{Ll}/gu;
const capital = (letter: string): string => letter.toUpperCase();

/** A gap holds a figure, a name or a few words. An artist called "Fans" keeps the name. */
function readGap(gap: string): Found {
  if (isOwnName(gap) || isNamed(gap)) return asItIs(gap);
  if (/^[\d$+−–(\p{Ll}-]/u.test(gap)) {
    const found = read(gap);
    // Some words are the same in both languages, such as "album" in French.
    if (found.text !== gap || exact(gap) !== undefined) return found;
    // "Continue to price" names the step "Price", and "an album of the year" the award "Album of the Year".
    const step = exact(gap.replace(/^\p{Ll}/u, capital)) ?? exact(gap.replace(EACH_WORD, capital));
    return step === undefined ? found : inWhole(gap, step);
  }
  const known = exact(gap) ?? exact(gap.replace(/^The /, '')) ?? (isDate(gap) ? gap : undefined);
  if (known !== undefined) return inWhole(gap, known);
  const [, sign = '', words = ''] = /^(\p{Extended_Pictographic}\uFE0F? )(.+)$/u.exec(gap) ?? [];
  const behind = exact(words);
  if (behind !== undefined) return inWhole(words, sign + behind);
  const list = inList(gap);
  if (list) return list;
  // "A thriller" at the beginning of a sentence.
  return (
    onlyFigures(gap) ??
    afterColon(gap) ??
    eitherOf(gap) ??
    inPieces(gap, LIST) ??
    (/^An? \p{Ll}/u.test(gap) ? readGap(gap.replace('A', 'a')) : asItIs(gap))
  );
}

/** Titles and known words, as in "“Nova”, “Rust” and “Tide”" or "Song of the Year and Best New Artist". */
function inList(gap: string): Found | undefined {
  const both = exact('{1} and {2}');
  const [, first, last] = /^(.+) and (.+)$/.exec(gap) ?? [];
  if (!both || !first || !last) return undefined;
  const names = [...first.split(/, (?=[“\p{Lu}])/u), last];
  const found = names.map((name) =>
    /^“[^”]+”$/.test(name) ? name : (exact(name) ?? onlyFigures(name)?.text),
  );
  if (found.includes(undefined)) return undefined;
  const [before, end] = [found.slice(0, -1).join(', '), found.at(-1)!];
  return inWhole(gap, withParticles(both.replace('{1}', () => before).replace('{2}', () => end)));
}

/** Genres in one word, as in "Pop/R&B". At least one of them has a translation, and the others have the same name. */
function eitherOf(text: string): Found | undefined {
  const words = text.split(/( ?\/ ?)/);
  const found = words.map(exact);
  const isGenre = (word: string, place: number): boolean =>
    place % 2 === 1 || found[place] !== undefined || /^\p{Lu}\S*$/u.test(word);
  return words.length > 2 && words.every(isGenre) && found.some((one) => one !== undefined)
    ? inWhole(text, words.map((word, place) => found[place] ?? word).join(''))
    : undefined;
}

/** The translation of a whole sentence, or of a text such as "Skills 40", in whose own gaps there are no names. */
function onlyFigures(text: string): Found | undefined {
  const found = whole(text);
  const letters = text.match(/\p{L}/gu)?.length ?? 0;
  return found && (letters <= found.letters || found.letters >= CERTAIN) ? found : undefined;
}

function isOwnName(text: string): boolean {
  const { name, ownedLabel, tour, myCommunity, artistRenames } = state;
  const { songs, projects, videos, movies, merch, tourHistory, soundifyUserPlaylists } = state;
  const isTitle = ({ title }: { title: string }) => title === text;
  return (
    [name, ownedLabel?.name, tour.name, myCommunity?.name].includes(text) ||
    [songs, projects, videos, movies].some((works) => works.some(isTitle)) ||
    [merch, tourHistory, soundifyUserPlaylists].some((named) => named.some(({ name }) => name === text)) ||
    Object.values(artistRenames).includes(text)
  );
}

const changed = (found: Found | undefined, change: (text: string) => string): Found | undefined =>
  found && { ...found, text: change(found.text) };

/** Buttons say why something can't be done, without the dot of the sentence. */
function withoutDot(text: string): Found | undefined {
  const found = /[\p{L}\p{N}%)”]$/u.test(text) ? whole(`${text}.`) : undefined;
  return found && { text: found.text.replace(/[.。।]$/u, ''), letters: found.letters - 1 };
}

/** What stands around somebody's words, in languages with signs of their own for it. */
const QUOTES: Readonly<Record<string, readonly [string, string]>> = {
  de: ['„', '“'],
  fr: ['«\u00a0', '\u00a0»'],
  ja: ['「', '」'],
};

/** What somebody says. Quotes without a dot may be titles. */
function inQuotes(text: string): Found | undefined {
  const [, first, said, last] = /^(["“])(.+[.!?])(["”])$/s.exec(text) ?? [];
  if (!said) return undefined;
  const [before, after] = QUOTES[language] ?? [first, last];
  return changed(whole(said) ?? inPieces(said, SENTENCES), (found) => before + found + after);
}

/** Signs at the end that some languages write in another way. */
const SIGNS: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  fr: { ':': '\u00a0:' },
  hi: { '.': '।' },
  ja: { '.': '。' },
};
const inItsWay = (sign: string): string => SIGNS[language]?.[sign] ?? sign;

/** The same with the sign at its end, as in "Genre:" and "Search artists…". */
function withSign(text: string): Found | undefined {
  const [sign] = /[.:…]$/.exec(text) ?? [];
  if (!sign) return undefined;
  return changed(whole(text.slice(0, -1)), (found) =>
    /[\p{L}\p{M}\p{N})]$/u.test(found) ? found + inItsWay(sign) : found,
  );
}

/** "PLATINUM" and "Platinum" are one word. */
function inCapitals(text: string): Found | undefined {
  if (text !== text.toUpperCase() || text === text.toLowerCase()) return undefined;
  const small = text.toLowerCase();
  const first = small.replace(/^\P{L}*\p{L}/u, (letter) => letter.toUpperCase());
  const each = small.replace(/(^|[^\p{L}’'])\p{L}/gu, (letter) => letter.toUpperCase());
  const found = [first, each, small].map(exact).find((one) => one !== undefined);
  if (found !== undefined) return { text: found.toUpperCase(), letters: text.length };
  return /\d/.test(text) ? changed(whole(first), (found) => found.toUpperCase()) : undefined;
}

/** Up to this many sentences may have been written as one text. */
const MOST_TOGETHER = 3;
/** U+E001 ends a name that will be put in later. */
const SENTENCES = /(?:[\p{L}\p{N}%)$]{2}| \d|\uE001)[.!?](?= [\p{Lu}\d])/gu;
const LIST = /,(?= )/g;

/** Sentences that were written apart, or facts in a list. If one is somebody's own, all of them stay as they are. */
function inPieces(text: string, endings: RegExp): Found | undefined {
  const pieces = text.replace(endings, '$&\n').split('\n ');
  if (pieces.length < 2) return undefined;
  /** The best translation of the first pieces, by their number. */
  const upTo: (Found | undefined)[] = [{ text: '', letters: 0 }];
  for (let end = 1; end <= pieces.length; end++) {
    for (let from = Math.max(0, end - MOST_TOGETHER); from < end; from++) {
      const before = upTo[from];
      const found = before && piece(pieces.slice(from, end).join(' '));
      if (!found || before.letters + found.letters <= (upTo[end]?.letters ?? 0)) continue;
      upTo[end] = {
        text: before.text + (from > 0 ? ' ' : '') + found.text,
        letters: before.letters + found.letters,
      };
    }
  }
  return upTo[pieces.length];
}

function piece(text: string): Found | undefined {
  const [, words = '', comma = ''] = /^(.*?)(,?)$/s.exec(text)!;
  // Figures are the same everywhere: "Recording, 48%".
  if (!/\p{L}/u.test(words)) return { text, letters: 0 };
  const ways = [whole(words), withoutDot(words), withSign(words), afterColon(words)];
  return changed(fullest(ways), (text) => text + comma);
}

/** "Boston: Fans rushed the stage!" or "A number one: your best is #30". Before the colon stands a known text or a name. */
function afterColon(text: string): Found | undefined {
  const [, before = '', after = ''] = /^([^:.!?]{2,60}): (.+)$/su.exec(text) ?? [];
  if (!after) return undefined;
  const first = readGap(before);
  // "Promote: Home" speaks of a song, and "Market index: 988, 1.1K" of figures.
  if (isOwnName(after) || !/\p{L}{2}/u.test(after))
    return first.letters ? joined([first, asItIs(`${inItsWay(':')} ${after}`)]) : undefined;
  const found = read(after);
  // "Signed: {1}" speaks of a label, but "Signed" alone of a record.
  const line = found.letters ? exact(`${before}: {1}`) : undefined;
  if (line !== undefined) return inWhole(text, withParticles(line.replace(GAP, () => found.text)));
  const isName = isOwnName(before) || !/ \p{Ll}{4}/u.test(before);
  return found.letters && (first.letters || isName)
    ? joined([first, asItIs(`${inItsWay(':')} `), found])
    : undefined;
}

const BETWEEN = /([ \u00a0][·•|—–] |^[·•|—] |^\d+\. | ✓$)/;

/** Facts in a row: "Single · 12 weeks". */
function facts(text: string): Found | undefined {
  // Facts that were written as one text, and one that was added.
  const [, written = '', sign = '', added = ''] = /^(.+ · .+)( · )(.+)$/s.exec(text) ?? [];
  const first = exact(written);
  if (first !== undefined) return joined([inWhole(written, first), asItIs(sign), read(added)]);
  const found = text.split(BETWEEN);
  const inRow = (fact: string, place: number): Found =>
    place % 2 || isOwnName(fact) ? asItIs(fact) : factAfter(found[place - 1]?.trim() ?? '', fact);
  return found.length > 1 ? joined(found.map(inRow)) : undefined;
}

/** Some facts are only known with what stands before them: "· front to back", "{1} · Better reviews every night". */
function factAfter(sign: string, fact: string): Found {
  const alone = read(fact);
  if (alone.letters || !sign) return alone;
  const behind = exact(`{1} ${sign} ${fact}`);
  if (behind?.startsWith(`{1} ${sign} `)) return inWhole(fact, behind.slice(sign.length + 5));
  const both = whole(`${sign} ${fact}`);
  return both?.text.startsWith(`${sign} `) ? { ...both, text: both.text.slice(sign.length + 1) } : alone;
}

/** What may stand around a text: "⚡ Hyped", "[Song details]", "In Progress (2)", "Rejected ❌", "Austin 🇺🇸". */
const FRAME =
  /^([^\p{L}\p{N}\s@#"“‘($\uE000]+ |[[#])?([\s\S]+?)(\]| →| \(\d+\)| \p{Extended_Pictographic}\uFE0F?| \p{RI}{2})?$/u;

function framed(text: string): Found | undefined {
  const [, before = '', words = '', after = ''] = FRAME.exec(text) ?? [];
  if (!words || words === text || isOwnName(words)) return undefined;
  const found = read(words);
  return found.text === words ? undefined : changed(found, (inside) => before + inside + after);
}
