/*
 * Works out the channel's week in two steps that share the videos in the career. One moves the
 * subscribers towards a target set by total views and fans. The other gives each video that isn't
 * too old its new views, likes and ad money, then records the totals for the charts.
 */
import { addNewest } from '../../core/add-newest';
import { formatCompact } from '../../core/format';
import { finder } from '../../core/ids';
import { count, sumOf } from '../../core/numbers';
import { showToast } from '../../core/page';
import type { MusicVideo } from '../../core/record/catalogue';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { ageOf } from '../../sim/week/apps-week';
import { log, type Week } from '../../sim/week/week';
import { adMoney, viewsOfWeek } from './audience';

const total = (of: (video: MusicVideo) => number): number => sumOf(state.videos, (video) => count(of(video)));

/** The channel gains subscribers with its total views, up to 45% of the fans. It never loses any. */
export function subscribe(week: Week): void {
  const views = total(({ views }) => views);
  // Example: 1,000,000 views allow 8,000 subscribers, but 10,000 fans cap that at 4,500. A channel
  // with 1,000 is 3,500 short and gains a fifth of it, 700.
  const target = Math.min(Math.floor(views * 0.008), Math.floor(state.fans * 0.45));
  if (target <= state.ytSubscribers) return;
  // At least 1, because a gap below 5 would round down to 0 and the target would never be reached.
  const growth = Math.max(1, Math.floor((target - state.ytSubscribers) * 0.2));
  state.ytSubscribers += growth;
  if (growth > 50 && state.videos.some(({ releasedWeek }) => releasedWeek === state.week)) {
    log(week, 'cost', sentence`📺 New VidTube upload pulled in +${formatCompact(growth)} subscribers`);
  }
}

/** In weeks. Older videos get no more views. */
const OLDEST = 260;
const KNOWN_TO_ADVERTISERS = 10_000;

export function watchVideos(week: Week): void {
  const { streamPerSong } = getLevelCeilings();
  const { calcVidTubeSubs: subscribers, streamMillions, buzzSqrt } = week;
  const crowd = { subscribers, streamMillions, buzzSqrt, streamPerSong };
  const songWith = finder(state.songs);
  for (const video of state.videos) {
    const age = ageOf(video.releasedWeek);
    // A video aged exactly 260 weeks is still watched. Skipped ones keep their old views and still
    // count in the totals.
    if (age > OLDEST) continue;
    // If the id finds no song, one with the video's title is used. That can fail too, so the song
    // may be undefined.
    const song = songWith(video.songId) ?? state.songs.find(({ title }) => title === video.title);
    watch(video, viewsOfWeek(video, age, song, crowd), week);
  }
  // Recorded after the loop, so the totals include this week's views and revenue.
  addNewest('ytAnalyticsHistory', {
    week: state.week,
    views: total(({ views }) => views),
    revenue: total(({ revenue }) => revenue),
    subs: Math.floor(state.fans * 0.4),
  });
}

function watch(video: MusicVideo, views: number, week: Week): void {
  video.views += views;
  video.likes += Math.floor(views * 0.055);
  // Checked after the new views are added. A video going from 9,800 to 10,300 is monetized now and
  // earns on all 500 views of this week. Nothing here takes the status away again.
  if (!video.monetized && video.views >= KNOWN_TO_ADVERTISERS) {
    video.monetized = true;
    showToast('💰 Monetized!', sentence`"${video.title || 'Your video'}" is now earning ad revenue!`, 'info');
  }
  if (!video.monetized) return;
  const revenue = adMoney(views);
  video.revenue += revenue;
  state.monthlyVidTubeRevenue += revenue;
  week.socialEarnings += revenue;
}
