import { isAlbumReview, reviewOf } from '../../../common/critics';
import { addNewest } from '../../../core/add-newest';
import { uniform } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { orZero, sumOf, within } from '../../../core/numbers';
import { saveGame, showToast } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Review } from '../../../core/record/press';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { ownSongsOf } from '../../../music/catalog/tracks';
import { getPretentiousBlurb } from './blurb';

/** From this score on, a song that the critics pick is "Best New", and people talk about it. */
const PICKED = { score: 8.4, buzz: 50, fans: 5_000 };

/** The critics pick a new song and review it. */
export function createReview(song: Song): void {
  const score = rounded(tasted(song.quality || 50, 1.5));
  const isBNM = score >= PICKED.score;
  addNewest('reviews', { ...written(song, score), id: nextId(), isBNM, date: numericDate(state.date) });
  if (!isBNM) return;
  state.buzz += PICKED.buzz;
  state.fans += PICKED.fans;
  showToast('Zez Eziz BNM!', 'Best New Track Awarded!', 'info');
}

/** From this value on, before it is rounded, a work is "Best New" on the site. */
const BEST_NEW = 8.5;

/** The review of a work that the critics haven't picked. */
function reviewWork(work: Song | Project): Review {
  const value = tasted(qualityOf(work), 0.75);
  const review = written(work, value);
  return {
    ...review,
    id: `fork-${review.type}-${work.id}`,
    workId: work.id,
    isBNM: value >= BEST_NEW,
    date: work.releaseDate ?? null,
    reviewedWeek: state.week,
  };
}

/** From 0 to 10. Critics may be this many points above or below the quality of the music. */
const tasted = (quality: number, taste: number): number =>
  within(0, quality / 10 + uniform(-taste, taste), 10);

const rounded = (value: number): number => Math.round(value * 10) / 10;

function written(work: Song | Project, value: number): Omit<Review, 'id' | 'isBNM' | 'date'> {
  const genre = work.genre || state.genre;
  return {
    type: 'songs' in work ? 'project' : 'song',
    title: work.title,
    artist: state.name,
    genre,
    score: rounded(value),
    blurb: getPretentiousBlurb(value, genre),
    cover: work.coverArt,
    isPlayer: true,
  };
}

/** Month first on every phone, because the text is read again. */
const numericDate = (day: Date): string => `${day.getMonth() + 1}/${day.getDate()}/${day.getFullYear()}`;

function qualityOf(work: Song | Project): number {
  const tracks = 'songs' in work ? ownSongsOf(work) : [];
  if (tracks.length === 0) return work.quality || 75;
  return sumOf(tracks, ({ quality }) => orZero(quality)) / tracks.length;
}

/** Reviews every release that has no review yet. The site does so whenever it is opened. */
export function catchUp(): void {
  const ofPlayer = state.reviews.filter(({ isPlayer }) => isPlayer);
  const known = new Set(ofPlayer.map((review) => `${isAlbumReview(review)} ${review.workId}`));
  // Those that the critics picked in a week only know the title of their song.
  const unlinked = ofPlayer.filter(({ workId }) => workId === undefined);
  const missing = [...state.projects, ...state.songs].filter(
    (work) => isReleased(work) && !known.has(`${'songs' in work} ${work.id}`),
  );
  for (const work of missing) {
    const review = reviewOf(work, unlinked);
    if (review) review.workId = work.id;
    else state.reviews.unshift(reviewWork(work));
  }
  if (missing.length > 0) saveGame();
}
