import { CHART_DATA } from '../../core/chart-world';
import type { ChartSong } from '../../core/record/chart';
import { state } from '../../core/state';

/** All of these hold their newest entry first. */
const LIMITS = { songs: 2_000, projects: 500, videos: 500, emails: 100, news: 30, reviews: 500 } as const;

const FAN_REVIEWS = { limit: 2_000, newest: 1_000 };

const CHART_SONGS = 300;
const HOT_100 = 100;
const PLAYED = 250_000;

/** Lists that every week walks stay as short as they may be. */
export function pruneLists(): void {
  for (const [name, limit] of Object.entries(LIMITS) as [keyof typeof LIMITS, number][]) {
    if (state[name]?.length > limit) state[name].length = limit;
  }
  pruneFanReviews();
  if (CHART_DATA.songs.length > CHART_SONGS) CHART_DATA.songs = strongestSongs(CHART_DATA.songs);
}

/** Every song keeps one voice, however old. */
function pruneFanReviews(): void {
  if (!(state.fanReviews?.length > FAN_REVIEWS.limit)) return;
  const waiting = new Set(
    state.songs.filter(({ status }) => status === 'released').map(({ id }) => String(id)),
  );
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
