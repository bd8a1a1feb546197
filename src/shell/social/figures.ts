import { formatCompact } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

const CLIPTOK_CEILING = 500_000_000;
/** The bar of the total reach is full from here on. */
const FULL_REACH = 100_000_000;

const percentOf = (amount: number, percent: number): number => (amount * percent) / 100;
const wholePercentOf = (amount: number, percent: number): number => Math.floor(percentOf(amount, percent));

/** How a row of the directory shows a count. */
export function figureOf(amount: number, unit: string, id?: string) {
  return { text: formatCompact(amount), unit, id };
}

export interface Presence {
  instapic: number;
  chirp: number;
  cliptok: number;
  vidtube: number;
  soundify: number;
  tunix: number;
}

/** How many people the artist reaches on each platform. One that has no count of its own yet goes by the fans. */
export function presence(): Presence {
  const { fans } = state;
  return {
    instapic: state.instapicFollowers || wholePercentOf(fans, 80),
    chirp: state.chirpFollowers || wholePercentOf(fans, 60),
    cliptok: state.cliptokFollowers || Math.min(CLIPTOK_CEILING, wholePercentOf(fans, 110)),
    vidtube: state.ytSubscribers || wholePercentOf(fans, 38),
    soundify: state.listeners > 0 ? state.listeners : expectedListeners(),
    tunix: state.tunixListeners,
  };
}

function expectedListeners(): number {
  const fromFans = wholePercentOf(state.fans, 15);
  const released = releasedSongs();
  const weekly = released.reduce((total, song) => total + wholePercentOf(song.weeklyStreams, 40), 0);
  return fromFans + Math.max(300 * released.length, Math.floor((weekly * 4) / 6));
}

/** From 0 to 100. */
export function influence(reach: number): number {
  return Math.min(100, Math.round((reach / FULL_REACH) * 100));
}

/** What the released songs have brought on the platforms that count plays rather than people. */
export function plays() {
  const released = releasedSongs();
  const total = (of: (song: Song) => number) => released.reduce((sum, song) => sum + of(song), 0);
  return {
    tunix: total((song) => song.platStreams.apple || wholePercentOf(song.streams, 20)),
    soundwave: total((song) => song.platStreams.soundcloud || wholePercentOf(song.streams, 10)),
    pulse: total((song) => song.platStreams.pulse || wholePercentOf(song.streams, 15)),
    everywhere: total((song) => song.streams),
    /** In dollars: a cent a stream. */
    tixdalEarnings: Math.floor(
      total((song) => percentOf(song.platStreams.tidal || percentOf(song.streams, 10), 1)),
    ),
  };
}

/** The newest critic's score of the artist's work, from 0 to 100. */
export function criticScore(): number | null {
  const review = state.reviews.find(({ isPlayer }) => isPlayer);
  return review?.score ? Math.round(review.score * 10) : null;
}

/** The stars that fans give on average, from 1 to 5. */
export function fanRating(): number | null {
  const ratings = state.fanReviews.filter(({ isPlayer }) => isPlayer).map(({ rating }) => rating);
  return ratings.length > 0 ? ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length : null;
}

export function releasedWorks(): number {
  return releasedSongs().length + state.projects.filter(isReleased).length;
}

function releasedSongs(): Song[] {
  return state.songs.filter(isReleased);
}
