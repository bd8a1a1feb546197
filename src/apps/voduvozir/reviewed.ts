import { averageOf, type StarCounts, starsOf, totalOf } from '../../common/fan-rating';
import { live } from '../../core/live';
import { count, sumOf } from '../../core/numbers';
import type { FanReview } from '../../core/record/press';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { ownSongsByAlbum } from '../../sim/model/album-songs';

export const TABS = [
  ['all', 'All'],
  ['songs', 'Songs'],
  ['albums', 'Projects'],
] as const;

type Tab = (typeof TABS)[number][0];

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

const RECENT = 5;

/** The newest reviews, whatever they are about. */
export const latestReviews = (): FanReview[] =>
  fanReviews()
    .sort((one, other) => count(other.week) - count(one.week))
    .slice(0, RECENT);

/** "1.5M", or whole thousands as in "12K". */
export function roughly(number: number): string {
  if (number > 1_000_000) return `${(number / 1_000_000).toFixed(1)}M`;
  return number > 1_000 ? `${Math.floor(number / 1_000)}K` : String(number);
}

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
  let tracks: ReturnType<typeof ownSongsByAlbum> | undefined;
  const heardOn = (album: number): number => {
    tracks ??= ownSongsByAlbum();
    return sumOf(tracks.get(String(album)) ?? [], (track) => count(track.streams));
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
