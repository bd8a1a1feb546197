import { open } from '../../../core/page';
import { unfinished } from '../../../core/unfinished';
import { begin } from '../../../shell/making/begin';

export interface ChirpDraft {
  text: string;
  /** The subject of the post: the `tag` of one of the `topics`. */
  tag: string;
  picture?: string | null;
  /** The text with which it began. Nobody would miss that one. */
  suggested?: string;
}

export const NEW_CHIRP: ChirpDraft = { text: '', tag: '', picture: null };

/** The post that the player is writing. It ends when it is posted or scheduled, and with Cancel. */
export const chirpDraft = unfinished<ChirpDraft>(
  'chirp',
  ({ text, picture, suggested = '' }) => text.trim() !== suggested.trim() || Boolean(picture),
  { least: NEW_CHIRP },
);

/**
 * Opens the composer with what the player was writing. If they come from somewhere that suggests another text, they are
 * asked which one they want.
 */
export function beginChirp({ tag = '', text = '' }: Partial<ChirpDraft> = {}): void {
  begin(chirpDraft, {
    fresh: () => ({ ...NEW_CHIRP, tag, text, suggested: text }),
    show: () => open('chirp-compose'),
    found: () => "Your Chirp isn't posted yet. If you start fresh, it's gone.",
    isSame: () => !(tag || text),
  });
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
