import { within } from '../../core/numbers';
import { state } from '../../core/state';
import type { ConcertVenue } from './venues.data';

const REMEMBERED_WEEKS = 8;
/** What the house, the band and the crew leave. */
const SHARE = 0.2;
const MOST_PAID = 750_000;

/** Weeks of the concerts that people still remember. */
export const recentConcerts = (): number[] =>
  state.concertLog.filter((week) => state.week - week < REMEMBERED_WEEKS);

/** Whoever plays often draws less: half for each concert that people remember. */
export const saturation = (): number => Math.max(0.05, 0.5 ** recentConcerts().length);

/** What one of so many songs takes in. A crowd beyond 80 buys more than its tickets. */
export const takeOfSong = ({ cap, payout }: ConcertVenue, songs: number, hype: number): number =>
  Math.floor(((cap * payout) / songs) * (hype / 80) * 0.3);

/** The player's part of the takings. */
export const payoutOf = (takings: number): number =>
  within(0, Math.floor(takings * SHARE * saturation()), MOST_PAID);

/** What the player gets for one of so many songs if it ends now. */
export const payForSong = (venue: ConcertVenue, songs: number, hype: number): number =>
  payoutOf(takeOfSong(venue, songs, hype));

/** Who is still there at the end. */
export const attendanceAt = ({ cap }: ConcertVenue, hype: number): number =>
  within(0, Math.round((cap * hype) / 100), cap);

export const isSoldOut = (venue: ConcertVenue, hype: number): boolean =>
  attendanceAt(venue, hype) / venue.cap >= 0.98;

export const fansFrom = ({ cap }: ConcertVenue, hype: number): number =>
  Math.max(0, Math.floor((cap * (hype / 100)) / 15));

export const buzzFrom = ({ difficulty }: ConcertVenue): number => Math.floor(difficulty * 5);

const GOOD_SHOW = 80;

/** What a show there brings today when the crowd is with the player. */
export const goodShowAt = (venue: ConcertVenue) => ({
  pays: payForSong(venue, 1, GOOD_SHOW),
  fans: fansFrom(venue, GOOD_SHOW),
  buzz: buzzFrom(venue),
});
