import { inWeeks } from '../../common/distance';
import { keepInCareer } from '../../core/keep-in-career';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

interface BookedFields {
  /** Artists with an agreed collaboration, by name, and the week of the latest news about it. */
  collabsAgreed: Record<string, number>;
  /** The last artist whom the player asked for a collaboration, and the week of the latest news about it. */
  collabAsked: { artist: string; week: number } | null;
}

declare module '../../core/record/career' {
  interface Career extends BookedFields {}
}

keepInCareer<BookedFields>({}, () => ({ collabsAgreed: {}, collabAsked: null }));

/** How many weeks an artist makes no further offer, and the player can't ask anybody else. */
const BOOKED_FOR = 12;

/** An artist with an open or recent offer to the player doesn't make another one. */
export const isBooked = (artist: string): boolean =>
  isWaiting(artist) || isRecent(state.collabsAgreed[artist]);

const isWaiting = (artist: string): boolean =>
  state.emails.some(
    ({ type, sender, actionTaken }) => type === 'feature_request' && sender === artist && !actionTaken,
  );

const isRecent = (week?: number): boolean => week !== undefined && state.week - week < BOOKED_FOR;

/**
 * Why the player can't ask anybody for a collaboration now. There is only one at a time, because otherwise they could live
 * on the songs of others.
 */
export function whyNoCollab(): string | undefined {
  const { collabAsked: asked, week } = state;
  if (!asked || !isRecent(asked.week)) return undefined;
  return sentence`You're working with ${asked.artist}. You can ask somebody else ${inWeeks(asked.week + BOOKED_FOR - week)}.`;
}

export function askForCollab(artist: string): void {
  const obstacle = whyNoCollab();
  if (obstacle) throw new Refusal('One at a Time', obstacle);
  // Who is booked will say no, maybe because their own offer still waits in the inbox.
  if (!isBooked(artist)) state.collabAsked = { artist, week: state.week };
}

/** The answer was no, from either side, so the player can ask somebody else. */
export function dropCollab(artist: string): void {
  if (state.collabAsked?.artist === artist && !isWaiting(artist)) state.collabAsked = null;
}

export function bookArtist(artist: string): void {
  if (state.collabAsked?.artist === artist) state.collabAsked.week = state.week;
  const others = Object.entries(state.collabsAgreed).filter(([, week]) => isRecent(week));
  state.collabsAgreed = { ...Object.fromEntries(others), [artist]: state.week };
}
