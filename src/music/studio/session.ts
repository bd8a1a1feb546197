import { isBlank } from '../../core/blank';
import { saveGame } from '../../core/page';
import type { CatalogueSource, CollabEntry, SampleInfo } from '../../core/record/song-credits';
import { careerMemory, later } from '../../core/this-career';
import type { Stepped } from '../../shell/making/in-steps';

/** A person hired for a song, as stored in the session and in its draft. */
export interface CreditEntry {
  id: string;
  name: string;
  cost: number;
  /** Quality points. */
  qm: number;
}

export type CreditKind = 'writers' | 'beats' | 'composers' | 'mixers';

/** A song that is being made, as plain data. The preview, the price and the finished song are worked out from it. */
export interface Session extends Stepped {
  title: string;
  cover: string | null;
  format: string;
  length: string;
  explicit: boolean;
  /** Up to three each, the main one first. */
  genres: readonly string[];
  themes: readonly string[];
  credits: Record<CreditKind, readonly CreditEntry[]>;
  collabs: readonly CollabEntry[];
  sample: SampleInfo | null;
  /** Written by the player. A song can be recorded without lyrics. */
  lyrics: string;
  /** An id from `STUDIO_TAKES`. The fields below also hold ids from the studio's tables. */
  takes: number;
  touches: readonly string[];
  masterStyle: string;
  autoMusicSource?: CatalogueSource;
  /** For a song begun from the week's forecast, until its themes change: how much they are wanted, in percent. */
  themeDemand?: number;
  /** The last writer and beat chosen in the short lists. Ids from their tables. */
  writer: string;
  beat: string;
}

/** The price of the cheapest session, in dollars. */
export const STUDIO_TIME = 5_000;

/** The open session, or null. */
export const session = careerMemory<Session | null>(() => null);
/** Counts the sessions, so that a late answer isn't used for the wrong one. */
export const visit = careerMemory(() => 0);
/** The session continues a draft, which is still stored. */
export const isResumed = careerMemory(() => false);

export function changeSession(change: Partial<Session>): void {
  if (!session.value) return;
  session.set({ ...session.value, ...change });
  saveGame();
}

/** Whether the player would miss this song. Choices alone can be repeated quickly. */
export const isWorthKeeping = ({ title, cover, collabs, lyrics, sample }: Session): boolean =>
  !isBlank(title) || cover !== null || collabs.length > 0 || !isBlank(lyrics) || isLicensed(sample);

/** The rights to the sample were paid for. */
const isLicensed = (sample: SampleInfo | null): boolean => Boolean(sample?.cleared && !sample.ownSong);

/** Runs `act` after so many milliseconds, unless the player has left the studio or started another song. */
export function laterInSession(ms: number, act: () => void): void {
  const asked = visit.value;
  later(ms, () => {
    if (session.value && visit.value === asked) act();
  });
}
