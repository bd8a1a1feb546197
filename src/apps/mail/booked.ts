import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

interface BookedFields {
  /** Artists with an agreed collaboration, by name, and the week of the latest news about it. */
  collabsAgreed: Record<string, number>;
}

declare module '../../core/record/career' {
  interface Career extends BookedFields {}
}

keepInCareer<BookedFields>({}, () => ({ collabsAgreed: {} }));

/** How many weeks an artist makes no further offer. */
const BOOKED_FOR = 12;

/** An artist with an open or recent offer to the player doesn't make another one. */
export const isBooked = (artist: string): boolean =>
  state.emails.some(
    ({ type, sender, actionTaken }) => type === 'feature_request' && sender === artist && !actionTaken,
  ) || isRecent(state.collabsAgreed[artist]);

const isRecent = (week?: number): boolean => week !== undefined && state.week - week < BOOKED_FOR;

export function bookArtist(artist: string): void {
  const others = Object.entries(state.collabsAgreed).filter(([, week]) => isRecent(week));
  state.collabsAgreed = { ...Object.fromEntries(others), [artist]: state.week };
}
