import { keepInCareer } from '../../core/keep-in-career';
import { state } from '../../core/state';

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

/** The collaboration that the player has asked for. There is only one at a time. */
export const collabUnderWay = (): { artist: string; weeksLeft: number } | undefined => {
  const { collabAsked: asked, week } = state;
  return asked && isRecent(asked.week)
    ? { artist: asked.artist, weeksLeft: asked.week + BOOKED_FOR - week }
    : undefined;
};

export function askForCollab(artist: string): void {
  state.collabAsked = { artist, week: state.week };
}

/** The answer was no, from either side, so the player can ask somebody else. */
export function dropCollab(artist: string): void {
  if (state.collabAsked?.artist === artist && !isWaiting(artist)) state.collabAsked = null;
}

export function bookArtist(artist: string): void {
  if (state.collabAsked?.artist === artist) askForCollab(artist);
  const others = Object.entries(state.collabsAgreed).filter(([, week]) => isRecent(week));
  state.collabsAgreed = { ...Object.fromEntries(others), [artist]: state.week };
}
