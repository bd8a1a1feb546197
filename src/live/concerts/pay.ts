import { within } from '../../core/numbers';
import { state } from '../../core/state';
import type { ConcertVenue } from './venues.data';
import './record';

const REMEMBERED_WEEKS = 8;
/** The share that is left after paying the venue, the band and the crew. */
const SHARE = 0.2;
const MOST_PAID = 750_000;

/** The weeks of recent concerts, which lower the interest in the next one. */
export const recentConcerts = (): number[] =>
  state.concertLog.filter((week) => state.week - week < REMEMBERED_WEEKS);

/** Each recent concert halves the income. */
const saturation = (): number => Math.max(0.05, 0.5 ** recentConcerts().length);

/** The income from one of `songs` songs. With more than 80 hype, people buy more than their tickets. */
export const takeOfSong = ({ cap, payout }: ConcertVenue, songs: number, hype: number): number =>
  Math.floor(((cap * payout) / songs) * (hype / 80) * 0.3);

/** The player's share of the income. */
export const payoutOf = (takings: number): number =>
  within(0, Math.floor(takings * SHARE * saturation()), MOST_PAID);

/** How many people are still there at the end. */
export const attendanceAt = ({ cap }: ConcertVenue, hype: number): number =>
  within(0, Math.round((cap * hype) / 100), cap);

export const isSoldOut = (venue: ConcertVenue, hype: number): boolean =>
  attendanceAt(venue, hype) / venue.cap >= 0.98;

export const fansFrom = ({ cap }: ConcertVenue, hype: number): number =>
  Math.max(0, Math.floor((cap * (hype / 100)) / 15));

export const buzzFrom = ({ difficulty }: ConcertVenue): number => Math.floor(difficulty * 5);

/** The rough income that the venue's card shows. A real show pays less. */
export const estimateAt = ({ cap, payout }: ConcertVenue): number => Math.floor(((cap * payout) / 100) * 15);
