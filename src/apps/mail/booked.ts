import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

interface BookedFields {
  /** Artists with whom a collaboration was agreed, by name, and the week in which they were last heard of it. */
  collabsAgreed: Record<string, number>;
}

declare module '../../core/record/career' {
  interface Career extends BookedFields {}
}

keepInCareer<BookedFields>({}, () => ({ collabsAgreed: {} }));

/** In weeks, after an offer. */
const BOOKED_FOR = 12;

/** One verse at a time: whoever has an offer to the player, or had one lately, makes no other. */
export const isBooked = (artist: string): boolean =>
  state.emails.some(
    ({ type, sender, actionTaken }) => type === 'feature_request' && sender === artist && !actionTaken,
  ) || isRecent(state.collabsAgreed[artist]);

const isRecent = (week?: number): boolean => week !== undefined && state.week - week < BOOKED_FOR;

export function bookArtist(artist: string): void {
  const others = Object.entries(state.collabsAgreed).filter(([, week]) => isRecent(week));
  state.collabsAgreed = { ...Object.fromEntries(others), [artist]: state.week };
}
