import { averageOf, type StarCounts, starsOf, totalOf } from '../../common/fan-rating';
import { sameId } from '../../core/ids';
import { live } from '../../core/live';
import { count } from '../../core/numbers';
import type { FanReview } from '../../core/record/press';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songsByAlbum } from '../../sim/model/album-songs';

export const TABS = [
  ['all', 'All'],
  ['songs', 'Songs'],
  ['albums', 'Projects'],
] as const;

export type Tab = (typeof TABS)[number][0];

/** Stays as it is until the game is closed, also in other careers. */
export const vodUvozirFilter = live<Tab>('all');

/** A song or album with what fans wrote about it. */
export interface Reviewed {
  id: FanReview['songId'];
  title: string;
  isAlbum: boolean;
  /** The latest reviews, newest first. */
  reviews: [FanReview, ...FanReview[]];
  /** All stars that fans ever gave it. */
  stars: StarCounts;
  /** How many fans that were. */
  total: number;
  /** The mean rating as it is shown, with one decimal. */
  average: number;
  cover: string | null;
  streams: number;
}

export const fanReviews = (): FanReview[] => state.fanReviews.filter(({ isPlayer }) => isPlayer);

/** Older reviews are no news. */
const RECENT_WEEKS = 12;

/**
 * Two of the latest reviews, of different works: one by a fan who liked it, and one by somebody who didn't. If fans agree
 * or have only written about one work, the next best.
 */
export function latestVoices(): FanReview[] {
  const latest = fanReviews().sort(
    (one, other) => count(other.week) - count(one.week) || count(other.likes) - count(one.likes),
  );
  const [first, ...rest] = latest;
  if (!first) return [];
  const others = rest.filter(({ week }) => count(week) > count(first.week) - RECENT_WEEKS);
  const isOfOtherWork = ({ songId }: FanReview) => !sameId(songId, first.songId);
  const disagrees = ({ rating }: FanReview) => isGood(rating) !== isGood(first.rating);
  const second =
    others.find((each) => disagrees(each) && isOfOtherWork(each)) ??
    rest.find(isOfOtherWork) ??
    others.find(disagrees) ??
    rest[0];
  return second ? [first, second] : [first];
}

const isGood = (rating: number): boolean => rating >= 4;

const isIn = (tab: Tab, { isAlbum }: FanReview): boolean => tab === 'all' || (tab === 'albums') === isAlbum;

/** The same for an id as a number and as text. Thousands of numbers are found faster if none is written as text. */
const keyOf = (id: unknown): unknown =>
  typeof id === 'string' && String(Number(id)) === id ? Number(id) : id;

/** All works that fans have reviewed, the most played first. */
export function reviewedWorks(tab: Tab = 'all'): Reviewed[] {
  const groups = new Map<unknown, FanReview[]>();
  for (const review of fanReviews()) {
    if (!isIn(tab, review)) continue;
    const id = keyOf(review.songId);
    const known = groups.get(id);
    if (known) known.push(review);
    else groups.set(id, [review]);
  }
  const byId = (works: readonly (Song | Project)[]) => new Map(works.map((work) => [keyOf(work.id), work]));
  const [songs, albums] = [byId(state.songs), byId(state.projects)];
  let tracks: ReturnType<typeof songsByAlbum> | undefined;
  const heardOn = (album: number): number => {
    tracks ??= songsByAlbum();
    return (tracks.get(String(album)) ?? []).reduce((sum, track) => sum + count(track.streams), 0);
  };

  return [...groups]
    .map(([key, reviews]): Reviewed => {
      const { songId: id, songTitle: title, isAlbum } = reviews[0]!;
      const song = songs.get(key) as Song | undefined;
      const album = albums.get(key) as Project | undefined;
      const stars = starsOf(isAlbum ? album : song, reviews);
      return {
        id,
        title,
        isAlbum,
        reviews: reviews as Reviewed['reviews'],
        stars,
        total: totalOf(stars),
        average: shown(averageOf(stars) ?? 0),
        cover: song?.coverArt ?? album?.coverArt ?? null,
        streams: count(song?.streams) || (isAlbum && heardOn(id)) || count(album?.firstWeekStreams),
      };
    })
    .sort((one, other) => other.streams - one.streams);
}

/** Rounded as it is printed, so that 4.46 counts as 4.5. */
export const shown = (average: number): number => Number(average.toFixed(1));

/** The highest of these, and the first one if several are equal. */
export const topBy = <Entry>(entries: readonly Entry[], of: (entry: Entry) => number): Entry | undefined =>
  entries.reduce<Entry | undefined>(
    (best, entry) => (best && of(best) >= of(entry) ? best : entry),
    undefined,
  );
