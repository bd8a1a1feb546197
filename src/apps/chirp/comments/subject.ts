/*
 * Works out what a post is about: a type from word lists and the named work or quoted phrase.
 * `chirpSubject` looks for a song and project first, because a named work lets `typeOf` call a
 * post music even without a music word. The songs and projects come from the shared `state`, so
 * the answer can change with the career.
 */
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { ABROAD } from './abroad.data';

type SubjectType =
  | 'tourQuestion'
  | 'musicQuestion'
  | 'boast'
  | 'music'
  | 'live'
  | 'film'
  | 'award'
  | 'statement'
  | 'question'
  | 'general';

/** What a post of the player is about. */
export interface Subject {
  type: SubjectType;
  /** The work or phrase that the post names. Empty if it names none. */
  subject: string;
  text: string;
}

export function chirpSubject({ text, topicTag = '' }: Pick<ChirpPost, 'text' | 'topicTag'>): Subject {
  const tagged = /^song:(.*)$/s.exec(topicTag)?.[1];
  const isNamed = ({ title }: { title: string }) => names(text, title);
  // With a song tag, just an exact title counts, even if the text names another song. An unknown
  // tagged title leaves `song` undefined, and the project or a quoted phrase of 2 to 45 characters
  // can still become the subject.
  const song = state.songs.find(tagged === undefined ? isNamed : ({ title }) => title === tagged);
  const project = state.projects.find(isNamed);
  const isQuestion = /[?？]/.test(text) || ASKS.test(text.trim());
  return {
    type: typeOf(text, isQuestion, Boolean(song ?? project)),
    subject: song?.title || project?.title || /["“”]([^"“”]{2,45})["“”]/.exec(text)?.[1] || '',
    text,
  };
}

/**
 * Whether a text names a work as a whole word: "upset" doesn't name "Up". Scripts without spaces between words have no
 * such limits.
 */
function names(text: string, title: string): boolean {
  // An empty title would be found at index 0 of every text.
  if (!title.trim()) return false;
  const [spoken, wanted] = [text.toLowerCase(), title.toLowerCase()];
  // Goes on after a hit inside a word: for "Up" in "upset, up" the hit at 0 fails, since "ps"
  // crosses its end, and the one at 7 counts.
  for (let at = spoken.indexOf(wanted); at >= 0; at = spoken.indexOf(wanted, at + 1)) {
    const end = at + wanted.length;
    if (!isInsideWord(spoken, at) && !isInsideWord(spoken, end)) return true;
  }
  return false;
}

const isInsideWord = (text: string, edge: number): boolean =>
  edge > 0 && /^[\p{Script=Latin}\d]{2}$/u.test(text.slice(edge - 1, edge + 1));

/**
 * Recognises questions without a question mark, so "What a week" is one too. "Is" needs a pronoun
 * after it.
 */
const ASKS =
  /^(?:(?:should|can|could|do|does|did|would|will|what|which|where|when|who|why|how)\b|(?:is|are|am)\s+(?:i|we|you|he|she|they|it)\b)/i;
const BOASTS =
  /^\s*am\s+too\s+good\b|\b(?:i['’]m|i am|we are|we['’]re)\s+(?:too\s+good|the best|unstoppable|number\s*one)\b|\bnobody\s+(?:can|could)\b/i;

const LIVE = says('tour|touring|show|concert|stage|tickets|festival|perform', 'live');
/**
 * Compared with `MUSIC`, it adds "video" and "collab" but lacks "stream".
 */
const ASKED_MUSIC = says('song|single|track|music|album|ep|mixtape|release|drop|video|collab', 'music');
const MUSIC = says('song|single|track|music|stream|album|ep|mixtape|release|drop', 'music');
const FILM = says('movie|film|cinema|role|cast|trailer', 'film');
const AWARD = says('award|nomination|winner|grammy|trophy', 'award');
const STATEMENT = says('sorry|statement|break|pause|apolog\\w*', 'statement');

function typeOf(text: string, isQuestion: boolean, namesWork: boolean): SubjectType {
  if (isQuestion && LIVE.test(text)) return 'tourQuestion';
  if (isQuestion && ASKED_MUSIC.test(text)) return 'musicQuestion';
  if (BOASTS.test(text)) return 'boast';
  if (namesWork || MUSIC.test(text)) return 'music';
  if (LIVE.test(text)) return 'live';
  if (FILM.test(text)) return 'film';
  if (AWARD.test(text)) return 'award';
  if (STATEMENT.test(text)) return 'statement';
  return isQuestion ? 'question' : 'general';
}

/** Finds any of these English words in a post, and what they mean in the other languages of the game. */
export function says(words: string, abroad?: keyof typeof ABROAD): RegExp {
  const [others, anywhere] = abroad ? ABROAD[abroad] : [];
  // The character before the word becomes part of the match, which does no harm to `test`.
  // `anywhere` is added outside this group and so needs no word limits.
  const whole = `(?:^|[^\\p{L}\\p{N}])(?:${others ? `${words}|${others}` : words})(?![\\p{L}\\p{N}])`;
  return new RegExp(anywhere ? `${whole}|${anywhere}` : whole, 'iu');
}
