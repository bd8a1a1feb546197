import { oneMore, starsIn } from '../../../common/fan-rating';
import { worded } from '../../../common/worded';
import { chance, pick, uniform, whole } from '../../../core/chance';
import { nextId, sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { FanReview } from '../../../core/record/press';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { FAN_REVIEW_TEMPLATES, FAN_REVIEWER_NAMES, type Stars } from './fan-reviews.data';
import { releasedAlbums } from './released-albums';

/** Fans review new songs at once, popular songs now and then, and albums every week. */
export function writeFanReviews(newSongs: readonly Song[]): void {
  const isNew = new Set(newSongs);
  const hits = state.songs.filter(
    (song) => isReleased(song) && song.streams > 500_000 && !isNew.has(song) && chance(0.4),
  );
  const written = [
    ...hits.map(reviewOfHit),
    ...newSongs.flatMap((song) =>
      reviewsOf(song, { count: whole(6, 12), quality: song.quality, likes: [20, 819], isAlbum: false }),
    ),
    ...releasedAlbums().flatMap(({ album, quality }) =>
      reviewsOf(album, { count: whole(8, 15), quality, likes: [50, 1_249], isAlbum: true }),
    ),
  ];
  state.fanReviews = [...written.reverse(), ...state.fanReviews];
}

/** Only people who like a hit review it. */
function reviewOfHit(song: Song): FanReview {
  const { streams, quality } = song;
  const fame = streams > 10_000_000 ? 1.5 : streams > 1_000_000 ? 0.8 : 0.3;
  const rating = stars(Math.max(3, quality / 20 + fame));
  const likes = whole(100, 2_099);
  return { ...review(song, rating), isAlbum: false, likes, isViral: streams > 5_000_000 };
}

interface Reception {
  count: number;
  quality: number;
  likes: readonly [least: number, most: number];
  isAlbum: boolean;
}

/** Most fans agree with each other; some give one star more or less. */
function reviewsOf(work: Song | Project, { count, quality, likes, isAlbum }: Reception): FanReview[] {
  const mood = stars(quality / 20 + uniform(-0.75, 0.75));
  return Array.from({ length: count }, () => {
    const rating = chance(0.3) ? stars(mood + (chance(0.5) ? 1 : -1)) : mood;
    return { ...review(work, rating), isAlbum, likes: whole(...likes) };
  });
}

const stars = (rating: number): Stars => Math.round(Math.min(5, Math.max(1, rating))) as Stars;

function review(work: Song | Project, rating: Stars) {
  const { id, title } = work;
  const before = work.fanStars ?? starsIn(state.fanReviews.filter(({ songId }) => sameId(songId, id)));
  work.fanStars = oneMore(before, rating);
  state.fanReviewsWritten[rating] += 1;
  const { opening, ending } = FAN_REVIEW_TEMPLATES[rating];
  return {
    id: nextId(),
    songId: id,
    songTitle: title,
    artistName: state.name,
    rating,
    text: worded(`${pick(opening)} ${pick(ending)}`, { title, artist: state.name }),
    reviewer: pick(FAN_REVIEWER_NAMES)!,
    week: state.week,
    isPlayer: true,
  };
}
