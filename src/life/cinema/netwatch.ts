import { receive } from '../../common/price';
import { uniform } from '../../core/chance';
import { nextId, sameId } from '../../core/ids';
import { count, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Film } from '../../core/record/film';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { underWay } from '../../core/under-way';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import './record';
import type { NetwatchTitle } from './record';

const DOLLARS_A_VIEW = 0.008;
/** The player's part of a film in which they only act, and of a video, in percent. */
const ACTOR_GETS = 8;
const VIDEO_PAYS = 50;

/** Adds the film to the library. Once is enough. */
export function openTitle(film: Film, start: Pick<NetwatchTitle, 'id' | 'quality' | 'totalViews'>): void {
  if (state.netwatchLibrary.some(({ movieId }) => movieId && sameId(movieId, film.id))) return;
  state.netwatchLibrary.unshift({
    title: film.title,
    type: film.format || 'Film',
    genre: film.genre,
    cover: film.poster || film.cover,
    profitShare: film.isOwnProduction ? 100 : ACTOR_GETS,
    weeklyRevenue: 0,
    releasedWeek: state.week,
    movieId: film.id,
    ...start,
  });
}

type Terms = Pick<NetwatchTitle, 'quality' | 'profitShare' | 'releasedWeek'>;

/** What a title draws in a week, and what the player gets for it. Older titles draw less, but never nothing. */
function playTitle({ quality, profitShare, releasedWeek }: Terms) {
  const age = Math.max(0, state.week - releasedWeek);
  const views = Math.floor(
    (count(quality) || 60) * 6_500 * Math.max(0.12, 1 - age * 0.035) * uniform(0.65, 1.3),
  );
  return { views, pay: Math.floor((views * DOLLARS_A_VIEW * within(0, profitShare, 100)) / 100) };
}

/** Once a week, Netwatch pays for everything that was watched. */
export function processNetwatchRevenue(): void {
  let total = 0;
  for (const title of state.netwatchLibrary) {
    const { views, pay } = playTitle(title);
    title.totalViews += views;
    title.weeklyRevenue = pay;
    total += pay;
  }
  receive({ cash: total, bookedAs: 'nowhere' });
}

const review = underWay();
/** The videos that Netwatch doesn't have yet, and isn't looking at. */
export function videosToLicense(): MusicVideo[] {
  const taken = new Set(state.netwatchLibrary.map(({ title }) => title));
  return state.videos.filter(({ id, title }) => !taken.has(title) && !review.has(String(id)));
}

export function checkSubmission(): void {
  if (videosToLicense().length === 0) throw new Refusal('Error', 'No eligible videos to submit.');
}

const bonusOf = (views: number): number =>
  views > 1_000_000 ? 60 : views > 500_000 ? 40 : views > 100_000 ? 20 : 0;

const JURY_MS = 2_000;

/** Offers a video to Netwatch. The answer comes a moment later. */
export function submitVideoToNetwatch(videoId: MusicVideo['id']): void {
  const video = videosToLicense().find(({ id }) => sameId(id, videoId));
  if (!video) return;
  showToast('Reviewing...', 'Netwatch team is evaluating...', 'info');
  review.answer(String(video.id), JURY_MS, () => decide(video));
  updateUI();
}

function decide(video: MusicVideo): void {
  const { title } = video;
  const isLicensed = bonusOf(count(video.views)) + count(state.buzz) / 20 + uniform(0, 30) >= 50;
  if (isLicensed) {
    state.netwatchLibrary.push({
      id: nextId(),
      title,
      type: 'Music Special',
      cover: video.cover ?? video.thumbnail ?? null,
      totalViews: count(video.views),
      weeklyRevenue: 0,
      quality: 80,
      profitShare: VIDEO_PAYS,
      releasedWeek: state.week,
    });
  }
  tellForSure('netwatchAnswer', { title, isLicensed });
  updateUI();
}
