import { starsIn, withMore } from '../../../common/fan-rating';
import { worded } from '../../../common/worded';
import { chance, pick, uniform, whole } from '../../../core/chance';
import { nextId, sameId } from '../../../core/ids';
import type { FanReview } from '../../../core/record/press';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { FAN_REVIEWS } from '../../../sim/week/prune-lists';
import { FAN_REVIEW_TEMPLATES, FAN_REVIEWER_NAMES, type Stars } from './fan-reviews.data';
import { releasedAlbums } from './released-albums';

/** Fans review new songs at once, popular songs now and then, and albums every week. */
export function writeFanReviews(newSongs: readonly Song[]): void {
  const isNew = new Set(newSongs);
  const hits = releasedSongs().filter(
    (song) => song.streams > 500_000 && song.weeklyStreams > 0 && !isNew.has(song) && chance(0.4),
  );
  // The newest first, because the list will drop most of the others.
  const written: FanReview[] = [];
  for (const { album, quality } of releasedAlbums().reverse())
    review(written, album, ratings(quality, whole(8, 15)), () => ({
      isAlbum: true,
      likes: whole(50, 1_249),
    }));
  for (const song of newSongs.toReversed())
    review(written, song, ratings(song.quality, whole(6, 12)), () => ({
      isAlbum: false,
      likes: whole(20, 819),
    }));
  for (const song of hits.reverse())
    review(written, song, [ratingOfHit(song)], () => ({
      isAlbum: false,
      likes: whole(100, 2_099),
      isViral: song.streams > 5_000_000,
    }));
  state.fanReviews = [...written, ...state.fanReviews];
}

/** Only people who like a hit review it. */
function ratingOfHit({ streams, quality }: Song): Stars {
  const fame = streams > 10_000_000 ? 1.5 : streams > 1_000_000 ? 0.8 : 0.3;
  return stars(Math.max(3, quality / 20 + fame));
}

/** Most fans agree with each other; some give one star more or less. */
function ratings(quality: number, fans: number): Stars[] {
  const mood = stars(quality / 20 + uniform(-0.75, 0.75));
  return Array.from({ length: fans }, () => (chance(0.3) ? stars(mood + (chance(0.5) ? 1 : -1)) : mood));
}

const stars = (rating: number): Stars => Math.round(Math.min(5, Math.max(1, rating))) as Stars;

/**
 * Counts all these ratings. Once the list is full, only one of them is written out: the list keeps one review of each
 * work, however long it is.
 */
function review(
  written: FanReview[],
  work: Song | Project,
  given: readonly Stars[],
  detailed: () => Pick<FanReview, 'isAlbum' | 'likes' | 'isViral'>,
): void {
  const { id, title } = work;
  const before = work.fanStars ?? starsIn(state.fanReviews.filter(({ songId }) => sameId(songId, id)));
  work.fanStars = withMore(before, given);
  for (const rating of given) state.fanReviewsWritten[rating] += 1;
  for (const rating of written.length < FAN_REVIEWS.limit ? given : given.slice(0, 1)) {
    const { opening, ending } = FAN_REVIEW_TEMPLATES[rating];
    written.push({
      id: nextId(),
      songId: id,
      songTitle: title,
      artistName: state.name,
      rating,
      text: worded(`${pick(opening)} ${pick(ending)}`, { title, artist: state.name }),
      reviewer: pick(FAN_REVIEWER_NAMES)!,
      week: state.week,
      isPlayer: true,
      ...detailed(),
    });
  }
}
