import { trimNews } from '../../common/news';
import { CHART_DATA } from '../../core/chart-world';
import type { ChartSong } from '../../core/record/chart';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';

/** All of these hold their newest entry first. */
type Limits = Partial<
  Record<'songs' | 'projects' | 'videos' | 'emails' | 'reviews' | 'tiktokVideos', number>
>;
const LIMITS: Limits = { songs: 2_000, projects: 500, videos: 500, emails: 100, reviews: 500 };
/** What the player reads is cut again before the others add this week's. */
const BEFORE_NEWS: Limits = { emails: 25, tiktokVideos: 2_000 };

const STORIES = 30;
const STORIES_BEFORE_NEWS = 15;

const FAN_REVIEWS = { limit: 2_000, newest: 1_000 };

const CHART_SONGS = 300;
const HOT_100 = 100;
const PLAYED = 250_000;

/** Lists that every week walks stay as short as they may be. */
export function pruneLists(): void {
  keepNewest(LIMITS);
  trimNews(STORIES);
  pruneFanReviews();
  if (CHART_DATA.songs.length > CHART_SONGS) CHART_DATA.songs = strongestSongs(CHART_DATA.songs);
}

export function makeRoomForNews(): void {
  keepNewest(BEFORE_NEWS);
  trimNews(STORIES_BEFORE_NEWS);
}

function keepNewest(limits: Limits): void {
  for (const [name, limit] of Object.entries(limits) as [keyof Limits, number][]) {
    if (state[name]?.length > limit) state[name].length = limit;
  }
}

/** Every song and every album keeps one voice, however old. */
export function pruneFanReviews(): void {
  if (state.fanReviews.length <= FAN_REVIEWS.limit) return;
  const released = [...state.songs, ...state.projects].filter(isReleased);
  const waiting = new Set(released.map(({ id }) => String(id)));
  state.fanReviews = state.fanReviews.filter(
    ({ songId }, place) => place < FAN_REVIEWS.newest || waiting.delete(String(songId)),
  );
}

/** The industry's songs that still count, and in a weak year as many more as the Hot 100 needs. */
function strongestSongs(songs: readonly ChartSong[]): ChartSong[] {
  const counts = (song: ChartSong) => song.isPlayer || song.labelOwned || song.weeklyStreams > PLAYED;
  const kept = songs.filter(counts).slice(0, CHART_SONGS);
  const missing = HOT_100 - kept.filter(({ isPlayer }) => !isPlayer).length;
  if (missing <= 0) return kept;
  const others = songs.filter((song) => !counts(song));
  return [...kept, ...others.sort((a, b) => b.weeklyStreams - a.weeklyStreams).slice(0, missing)];
}
