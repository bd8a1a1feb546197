import type { ChirpPost } from '../../../core/record/chirp';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { says } from './says';

export type SubjectType =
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
  song?: Song;
  project?: Project;
  isQuestion: boolean;
}

export function chirpSubject({ text, topicTag = '' }: Pick<ChirpPost, 'text' | 'topicTag'>): Subject {
  const tagged = /^song:(.*)$/s.exec(topicTag)?.[1];
  const isNamed = ({ title }: { title: string }) => names(text, title);
  const song = state.songs.find(tagged === undefined ? isNamed : ({ title }) => title === tagged);
  const project = state.projects.find(isNamed);
  const isQuestion = /[?？]/.test(text) || ASKS.test(text.trim());
  return {
    type: typeOf(text, isQuestion, Boolean(song ?? project)),
    subject: song?.title || project?.title || /["“”]([^"“”]{2,45})["“”]/.exec(text)?.[1] || '',
    text,
    song,
    project,
    isQuestion,
  };
}

/**
 * Whether a text names a work as a whole word: "upset" doesn't name "Up". Scripts without spaces between words have no
 * such limits.
 */
function names(text: string, title: string): boolean {
  if (!title.trim()) return false;
  const [spoken, wanted] = [text.toLowerCase(), title.toLowerCase()];
  for (let at = spoken.indexOf(wanted); at >= 0; at = spoken.indexOf(wanted, at + 1)) {
    const end = at + wanted.length;
    if (!isInsideWord(spoken, at) && !isInsideWord(spoken, end)) return true;
  }
  return false;
}

const isInsideWord = (text: string, edge: number): boolean =>
  edge > 0 && /^[\p{Script=Latin}\d]{2}$/u.test(text.slice(edge - 1, edge + 1));

/** Recognises questions. "What a week" isn't one. */
const ASKS =
  /^(?:(?:should|can|could|do|does|did|would|will|what(?!\s+an?\b)|which|where|when|who|why|how)\b|(?:is|are|am)\s+(?:i|we|you|he|she|they|it)\b)/i;
const BOASTS =
  /^am\s+too\s+good\b|\b(?:i['’]m|i am|we are|we['’]re)\s+(?:too\s+good|the best|unstoppable|number\s*one)\b|\bnobody\s+(?:can|could)\b/i;

const LIVE = says('tours?|touring|shows?|concerts?|stage|tickets?|festivals?|perform(?:ing)?', 'live');
const ASKED_MUSIC = says(
  'songs?|singles?|tracks?|music|albums?|ep|mixtape|release|drop|videos?|collab',
  'music',
);
const MUSIC = says('songs?|singles?|tracks?|music|stream|albums?|ep|mixtape|release|drop', 'music');
const FILM = says('movies?|films?|cinema|role|cast|trailer', 'film');
const AWARD = says('awards?|nominations?|nominated|winner|grammy|trophy', 'award');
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
