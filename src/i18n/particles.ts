import { isSeveralPeople } from '../data/bands';

/**
 * Some words depend on the name beside them. Translations contain both forms, as in "{1}을(를)" or "de(d') {1}", because no
 * one knows what the gap will hold. Korean particles have one form after a consonant and one after a vowel.
 */
const FORMS: Readonly<Record<string, readonly [afterConsonant: string, afterVowel: string]>> = {
  '은(는)': ['은', '는'],
  '이(가)': ['이', '가'],
  '을(를)': ['을', '를'],
  '과(와)': ['과', '와'],
  '으로(로)': ['으로', '로'],
  '이에요(예요)': ['이에요', '예요'],
};

/** U+E001 ends a name that will be put in later. */
const BOTH =
  /([^\s"“”'‘’)\]\uE001]+)(["“”'‘’)\]]*)(은\(는\)|이\(가\)|을\(를\)|과\(와\)|으로\(로\)|이에요\(예요\))/gu;

/** French shortens these words before a vowel: "de Nova", but "d'Éloïse". U+E000 begins a name that will be put in later. */
const SHORTENED = /(d|qu)e\(\1'\) (?=\u2060?([^\uE000][\p{L}\p{M}]*))/gu;
/** "One" begins like "won". */
const beginsWithVowel = (word: string): boolean =>
  /^[aeiouœæ]/i.test(word.normalize('NFD')) && !/^onc?e$/i.test(word);

/**
 * Filipino has one word before a person and another before a band: "si Nova", but "ang The Copper Wolves". The name ends
 * where a small letter or a sign follows.
 */
const ARTICLE =
  /\b([Ss]i|[Nn]i|[Kk]ay)\(([Aa]ng|[Nn]g|[Ss]a)\) (?=\u2060?([^\uE000\s][^\s.,:;!?\u2060]*(?: (?:&|and|of|the|\p{Lu}[^\s.,:;!?\u2060]*))*))/gu;

/** Chooses the form that fits the word beside it. */
export const withParticles = (text: string): string =>
  text.includes('(')
    ? text
        .replace(BOTH, (_, word: string, quotes: string, both: string) => {
          const [afterConsonant, afterVowel] = FORMS[both]!;
          const sound = lastSound(word);
          const isVowel = sound === 'vowel' || (sound === 'l' && both === '으로(로)');
          return word + quotes + (isVowel ? afterVowel : afterConsonant);
        })
        .replace(SHORTENED, (_, start: string, next: string) =>
          beginsWithVowel(next) ? `${start}'` : `${start}e `,
        )
        .replace(ARTICLE, (_, person: string, band: string, name: string) =>
          isSeveralPeople(name) ? `${band} ` : `${person} `,
        )
    : text;

/** The same for a line in which the names are elements. Every other piece is what a gap holds, and stays as it is. */
export function piecesWithParticles<Piece>(pieces: readonly Piece[]): Piece[] {
  let before = '';
  return pieces.map((piece, place) => {
    if (place % 2) {
      before += wordsIn(piece);
      return piece;
    }
    // Nobody knows how a picture sounds.
    const after = wordsIn(pieces[place + 1]) || '.';
    const whole = withParticles(before + piece + after);
    const fitting = whole.slice(before.length, whole.length - after.length);
    before += fitting;
    return fitting as Piece;
  });
}

/** What somebody reads in an element, or in a name such as `{ bold: 'Nova' }`. */
function wordsIn(piece: unknown): string {
  if (typeof piece === 'string' || typeof piece === 'number') return String(piece);
  if (Array.isArray(piece)) return piece.map(wordsIn).join('');
  if (typeof piece !== 'object' || !piece) return '';
  const { bold, props } = piece as { bold?: unknown; props?: { children?: unknown; title?: unknown } };
  return wordsIn(bold ?? props?.children ?? props?.title);
}

type Sound = 'vowel' | 'l' | 'consonant';

/** How the last syllable of a word ends when it is read in Korean. */
function lastSound(written: string): Sound {
  // Dollars and percent end in a vowel: 달러, 퍼센트.
  if (/^[~+−-]?\$\d|%$/.test(written)) return 'vowel';
  // "Blue Moon!" is read like "Blue Moon".
  const word = written.replace(/[^\p{L}\p{M}\p{N}]+$/u, '') || written;
  const last = word.at(-1)!;
  const syllable = last.charCodeAt(0) - 0xac00;
  if (syllable >= 0 && syllable <= 11_171) {
    const ending = syllable % 28;
    return ending === 0 ? 'vowel' : ending === 8 ? 'l' : 'consonant';
  }
  // 영, 일, 이, 삼, 사, 오, 육, 칠, 팔, 구
  if (/\d/.test(last)) return /[178]/.test(last) ? 'l' : /[036]/.test(last) ? 'consonant' : 'vowel';
  // "EP" is read letter by letter.
  if (/^[A-Z&]{2,4}$/.test(word))
    return /[LR]$/.test(word) ? 'l' : /[MN]$/.test(word) ? 'consonant' : 'vowel';
  // English words: "Smile" and "Alone" end without the letter that isn't heard.
  if (/(l|[^aeiou]le|[aiou]le)$/i.test(word)) return 'l';
  // "Moon" and "Pop" keep their consonant, "Kiss", "Night" and "Star" get a vowel at the end.
  return /([mn]|[aiou][mn]e|ng|mb|out|ook|eep|(^|[^aeiou])[aeiou]([bpkt]|pp|tt|ck))$/i.test(word)
    ? 'consonant'
    : 'vowel';
}
