import { addNewest } from '../../../core/add-newest';
import { monthAndYear } from '../../../core/calendar';
import { seeded, uniform } from '../../../core/chance';
import { isLetterPicture } from '../../../core/letter-picture';
import { within } from '../../../core/numbers';
import { showToast } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Review } from '../../../core/record/press';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import { cameOutAgain, type Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { dayInWeeks } from '../../../music/release/release-date';
import { songsFiledUnder } from '../../../sim/model/album-songs';
import { getPretentiousBlurb } from './blurb';

/** How many points critics may be above or below the quality of the music. */
const TASTE = 0.75;
/** From this score on, a work can be named "Best New". */
const BEST_NEW = 8.5;
/** Weeks until the critics name another one. Otherwise a great artist would have nothing but such reviews. */
const WEEKS_BETWEEN = 8;

/** Critics don't review guest verses, other versions of a song, and live recordings. */
export const isForCritics = (work: Song | Project): boolean =>
  isReleased(work) &&
  ('songs' in work || (isLedByPlayer(work) && !work.originalId && !work.sourceId && !cameOutAgain(work)));

/** From this score on, a song that the critics pick is "Best New", and people talk about it. */
const PICKED = { score: 8.4, buzz: 50, fans: 5_000 };

/** The critics pick a new song and review it. */
export function createReview(song: Song): void {
  const taste = within(0, (song.quality || 50) / 10 + uniform(-1.5, 1.5), 10);
  const score = Math.round(taste * 10) / 10;
  const isBNM = score >= PICKED.score;
  const blurb = getPretentiousBlurb(score, song.genre || state.genre);
  addNewest('reviews', { ...reviewWork(song), score, isBNM, blurb, reviewedWeek: state.week });
  if (!isBNM) return;
  state.buzz += PICKED.buzz;
  state.fans += PICKED.fans;
  showToast('Zez Eziz BNM!', 'Best New Track Awarded!', 'info');
}

/** Decides what the critics think. The same work always gets the same score. */
export function reviewWork(work: Song | Project): Review {
  const type = 'songs' in work ? 'project' : 'song';
  const luck = seeded(`${type} ${work.id}`)();
  const value = Math.min(10, Math.max(0, qualityOf(work) / 10 + (luck * 2 - 1) * TASTE));
  const week = releaseWeekOf(work) || state.week;
  const genre = work.genre || state.genre;
  return {
    id: `fork-${type}-${work.id}`,
    workId: work.id,
    type,
    title: work.title,
    artist: state.name,
    genre,
    score: Math.round(value * 10) / 10,
    blurb: getPretentiousBlurb(value, genre),
    isBNM: value >= BEST_NEW && !isNamedNear(week, type),
    // A cover made of letters can be made again.
    cover: isLetterPicture(work.coverArt) ? null : work.coverArt,
    date: week === state.week ? numericDate(state.date) : (work.releaseDate ?? monthOf(week)),
    isPlayer: true,
    reviewedWeek: week,
    ...(work.isReviewShared && { isOnChirp: true }),
  };
}

/** Month first on every phone, because the text is read again. */
const numericDate = (day: Date): string => `${day.getMonth() + 1}/${day.getDate()}/${day.getFullYear()}`;

const monthOf = (week: number): string => monthAndYear(dayInWeeks(week - state.week));

const isNamedNear = (week: number, kind: string): boolean =>
  state.reviews.some(
    ({ isPlayer, isBNM, type, reviewedWeek }) =>
      isPlayer &&
      isBNM &&
      type === kind &&
      reviewedWeek !== undefined &&
      Math.abs(week - reviewedWeek) < WEEKS_BETWEEN,
  );

function qualityOf(work: Song | Project): number {
  if (!('songs' in work)) return work.quality || 75;
  const tracks = songsFiledUnder(work.id);
  if (tracks.length === 0) return work.quality || 75;
  return tracks.reduce((sum, { quality }) => sum + quality, 0) / tracks.length;
}
