import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { showToast } from '../../core/page';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { ageOf } from '../../sim/week/apps-week';
import { log, type Week } from '../../sim/week/week';

const total = (of: (video: MusicVideo) => number): number =>
  state.videos.reduce((sum, video) => sum + count(of(video)), 0);

/** Subscribers follow the views, never more than fans would; they don't leave. */
export function subscribe(week: Week): void {
  const views = total(({ views }) => views);
  const target = Math.min(Math.floor(views * 0.008), Math.floor(state.fans * 0.45));
  if (target <= state.ytSubscribers) return;
  const growth = Math.max(1, Math.floor((target - state.ytSubscribers) * 0.2));
  state.ytSubscribers += growth;
  if (growth > 50 && state.videos.some(({ releasedWeek }) => releasedWeek === state.week)) {
    log(week, 'cost', `📺 New VidTube upload pulled in +${formatCompact(growth)} subscribers`);
  }
}

export function watchVideos(week: Week): void {
  const byId = new Map(state.songs.map((song) => [String(song.id), song]));
  const byTitle = new Map([...state.songs].reverse().map((song) => [song.title, song]));
  const { streamPerSong } = getLevelCeilings();
  for (const video of state.videos) {
    if (ageOf(video.releasedWeek) > 260) continue;
    const song = byId.get(String(video.songId)) ?? byTitle.get(video.title);
    const views = newViews(video, song, streamPerSong, week);
    video.views += views;
    video.likes += Math.floor(views * 0.055);
    if (!video.monetized && video.views >= 10_000) {
      video.monetized = true;
      showToast('💰 Monetized!', `"${video.title || 'Your video'}" is now earning ad revenue!`, 'info');
    }
    if (!video.monetized) continue;
    const revenue = (views / 1_000) * (state.fans > 500_000 ? 5 : 3.5);
    video.revenue += revenue;
    state.monthlyVidTubeRevenue += revenue;
    week.socialEarnings += revenue;
  }
  addNewest('ytAnalyticsHistory', {
    week: state.week,
    views: total(({ views }) => views),
    revenue: total(({ revenue }) => revenue),
    subs: Math.floor(state.fans * 0.4),
  });
}

/** Videos live long, and ever more quietly. */
export function videoDecay(age: number): number {
  if (age <= 0) return 1;
  if (age <= 1) return 0.6;
  if (age <= 3) return 0.35;
  if (age <= 8) return 0.18;
  if (age <= 24) return Math.max(0.08, 0.18 * 0.97 ** (age - 8));
  if (age <= 52) return Math.max(0.04, 0.08 * 0.985 ** (age - 24));
  return Math.max(0.015, 0.04 * 0.997 ** (age - 52));
}

function newViews(video: MusicVideo, song: Song | undefined, streamPerSong: number, week: Week): number {
  const { listeners, fans, buzz } = state;
  const [hit, share] =
    song?.releaseEvent === 'mega_hit' ? [12, 5] : song?.releaseEvent === 'hit' ? [5, 2.5] : [1, 1.2];
  const reach = listeners + fans * 0.5;
  const pull =
    reach * 0.03 +
    Math.min(week.calcVidTubeSubs, reach) * 0.015 +
    week.streamMillions * 800 +
    week.buzzSqrt * 80;
  const heat = buzz > 500 ? 1.8 : buzz > 200 ? 1.4 : buzz > 80 ? 1.15 : 1;
  const drawn = Math.floor(pull * videoDecay(ageOf(video.releasedWeek)) * hit * heat * uniform(0.75, 1.25));
  const cap = streamPerSong * share;
  const views = Math.max(0, drawn > cap ? Math.floor(cap * uniform(0.85, 1)) : drawn);
  // A video is never seen by more than most of those who know the song.
  return song ? Math.min(views, Math.max(0, Math.floor(song.streams * 0.7) - video.views)) : views;
}
