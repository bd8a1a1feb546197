import { inWork } from '../../../core/in-work';
import { open } from '../../../core/page';

export interface ChirpDraft {
  text: string;
  /** The subject of the post: the `tag` of one of the `topics`. */
  tag: string;
  picture?: string | null;
}

export const NEW_CHIRP: ChirpDraft = { text: '', tag: '', picture: null };

/** The post that the player is writing. It ends when it is posted or scheduled, and with Cancel. */
export const chirpDraft = inWork<ChirpDraft>();

export function beginChirp({ tag = '', text = '' }: Partial<ChirpDraft> = {}): void {
  chirpDraft.set({ ...NEW_CHIRP, tag, text });
  open('chirp-compose');
}

export interface PollDraft {
  question: string;
  choices: readonly string[];
  weeks: number;
}

export const NEW_POLL: PollDraft = { question: '', choices: ['', ''], weeks: 1 };

/** The poll that the player is writing. */
export const pollDraft = inWork<PollDraft>();
