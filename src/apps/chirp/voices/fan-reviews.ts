import { oneMore, starsIn } from '../../../common/fan-rating';
import { worded } from '../../../common/worded';
import { chance, uniform, whole } from '../../../core/chance';
import { nextId, sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { FanReview } from '../../../core/record/press';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { npcHandleHash } from '../../../world/artists/artist-name';
import { FAN_REVIEW_TEMPLATES, FAN_REVIEWER_NAMES, type Stars } from './fan-reviews.data';
import { type ReleasedAlbum, releasedAlbums } from './released-albums';

/** After decades there are hundreds of hits and dozens of albums. Then only so many are reviewed in one week. */
const MOST_HITS = 60;
const MOST_ALBUMS = 12;
/** For this many weeks, fans write about an album in each of them. */
const FRESH = 4;

/** Fans review new songs and albums at once, and popular songs now and then. */
export function writeFanReviews(newSongs: readonly Song[]): void {
  const isNew = new Set(newSongs);
  const hits = state.songs.filter(
    (song) => isReleased(song) && song.streams > 500_000 && !isNew.has(song) && chance(0.4),
  );
  const albums = releasedAlbums();
  const isFresh = ({ album }: ReleasedAlbum) => state.week - releaseWeekOf(album) <= FRESH;
  const older = albums.filter((each) => !isFresh(each));
  const written = [
    ...someOf(hits, MOST_HITS).map(reviewOfHit),
    ...newSongs.flatMap((song) =>
      reviewsOf(song, { count: whole(6, 12), quality: song.quality, likes: [20, 819], isAlbum: false }),
    ),
    ...[...albums.filter(isFresh), ...someOf(older, MOST_ALBUMS)].flatMap(({ album, quality }) =>
      reviewsOf(album, { count: whole(8, 15), quality, likes: [50, 1_249], isAlbum: true }),
    ),
  ];
  state.fanReviews = [...written.reverse(), ...state.fanReviews];
}

/** Others each week. */
function someOf<Work>(works: Work[], most: number): Work[] {
  const turns = Math.ceil(works.length / most);
  return works.filter((_, place) => (place + state.week) % turns === 0);
}

/** Uses every pair of opening and ending before one repeats. */
function nextText(rating: Stars): string {
  const { opening, ending } = FAN_REVIEW_TEMPLATES[rating];
  const { fanReviewsWritten: written } = state;
  const turn = written[rating];
  written[rating] = turn + 1;
  // Each time all openings were used, they are combined with the next ending.
  const round = Math.trunc(turn / opening.length);
  return `${opening[turn % opening.length]} ${ending[(turn + round) % ending.length]}`;
}

/** Only people who like a hit review it. */
function reviewOfHit(song: Song): FanReview {
  const { streams, quality } = song;
  const fame = streams > 10_000_000 ? 1.5 : streams > 1_000_000 ? 0.8 : 0.3;
  const rating = stars(Math.max(3, quality / 20 + fame));
  const likes = whole(100, 2_099);
  return { ...review(song, 0, rating), isAlbum: false, likes, isViral: streams > 5_000_000 };
}

interface Reception {
  count: number;
  quality: number;
  likes: readonly [least: number, most: number];
  isAlbum: boolean;
}

/** Most fans agree with each other; some give one star more or less. */
function reviewsOf(work: Song | Project, { count, quality, likes, isAlbum }: Reception): FanReview[] {
  const mood = stars(quality / 20 + uniform(-0.75, 0.75) + favourOf(work));
  return Array.from({ length: count }, (_, place) => {
    const rating = chance(0.3) ? stars(mood + (chance(0.5) ? 1 : -1)) : mood;
    return { ...review(work, place, rating), isAlbum, likes: whole(...likes) };
  });
}

/** One label's contract promises half a star more for what comes out on it. */
function favourOf(work: Song | Project): number {
  const { signed, id, joinedWeek = 0 } = state.label;
  return signed && id === 'soul_keeper' && releaseWeekOf(work) >= joinedWeek ? 0.5 : 0;
}

const stars = (rating: number): Stars => Math.round(Math.min(5, Math.max(1, rating))) as Stars;

/** More reviews than a work ever gets in one week. */
const MOST = 16;

/** Writes review number `place` of a work in this week, each by a different person. */
function review(work: Song | Project, place: number, rating: Stars) {
  const { id, title } = work;
  const before = work.fanStars ?? starsIn(state.fanReviews.filter(({ songId }) => sameId(songId, id)));
  work.fanStars = oneMore(before, rating);
  const turn = npcHandleHash(String(id)) + state.week * MOST + place;
  const text = nextText(rating);
  return {
    id: nextId(),
    songId: id,
    songTitle: title,
    artistName: state.name,
    rating,
    text: worded(text, { title, artist: state.name }),
    reviewer: FAN_REVIEWER_NAMES[turn % FAN_REVIEWER_NAMES.length]!,
    week: state.week,
    isPlayer: true,
  };
}
