import { unfinished } from '../../../core/unfinished';

export interface ChirpDraft {
  text: string;
  /** The subject of the post: the `tag` of one of the `topics`. */
  tag: string;
  picture?: string | null;
}

export const NEW_CHIRP: ChirpDraft = { text: '', tag: '', picture: null };

/** The post that the player is writing. It ends when it is posted or scheduled, and with Cancel. */
export const chirpDraft = unfinished<ChirpDraft>(
  'chirp',
  ({ text, picture }) => text.trim() !== '' || Boolean(picture),
  { least: NEW_CHIRP },
);

/** Goes on with what the player was writing, unless they come from somewhere that suggests a text. */
export function beginChirp({ tag, text }: Partial<ChirpDraft> = {}): void {
  const isSuggested = Boolean(tag || text);
  if (isSuggested || !chirpDraft.kept) chirpDraft.set({ ...NEW_CHIRP, tag: tag ?? '', text: text ?? '' });
}

export interface PollDraft {
  question: string;
  choices: readonly string[];
  weeks: number;
}

export const NEW_POLL: PollDraft = { question: '', choices: ['', ''], weeks: 1 };

/** The poll that the player is writing. */
export const pollDraft = unfinished<PollDraft>(
  'poll',
  ({ question, choices }) => [question, ...choices].some((text) => text.trim()),
  { least: NEW_POLL, lists: { choices: 'texts' } },
);
