/*
 * Works out one week on the social apps: new followers, views, likes and the money they bring.
 * `startSocialWeek` has to run before `growSocially`, since it clears the earnings and sets the
 * stream and buzz figures that the other functions read from the `Week`. `growSocially` adds
 * followers first, then lets posts, videos and clips age and be seen. Videos and clips add their
 * revenue to `week.socialEarnings`, which is rounded and booked once, at the end. Audience figures
 * such as `calcClipTokFollowers` are read here but not set here.
 */
import { book } from '../../common/ledger';
import { addNewest } from '../../core/add-newest';
import { chance, uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { showToast } from '../../core/page';
import type { MusicVideo } from '../../core/record/catalogue';
import type { ChirpPost } from '../../core/record/chirp';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { ClipTokVideo, InstapicPost } from '../../core/record/social';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { getLevelCeilings } from '../model/level-ceilings';
import { MODEL_CONFIG } from '../model/model-config.data';
import { log, type Week } from './week';

const { SOCIAL_CONVERSION, BUZZ_INJECT } = MODEL_CONFIG;

export function startSocialWeek(week: Week): void {
  week.socialEarnings = 0;
  // The week's streams have to be counted before this, because the value isn't worked out again.
  week.streamMillions = week.totalWeeklyStreams / 1e6;
  // The root flattens buzz: 0 gives 1, and 9,999 gives 100. Negative buzz counts as 0, as its root
  // would be NaN.
  week.buzzSqrt = Math.sqrt(Math.max(0, state.buzz) + 1);
}

export function growSocially(week: Week): void {
  subscribe(week);
  // If a sound goes viral here, `state.buzz` rises at once. Posts and videos further down read the
  // new value, while `week.buzzSqrt` still holds the old one.
  followOnClipTok(week);
  state.chirpFollowers += followers('chirp', recentPosts(), 60, 5, week);
  state.instapicFollowers += followers('instapic', countRecent(state.instapicPosts, 4), 150, 7, week);
  for (const post of state.posts) if (ageOf(post.week) <= 10) engage(post);
  watchVideos(week);
  for (const clip of state.tiktokVideos) if (ageOf(clip.releasedWeek) < 16) watchClip(clip, week);
  for (const post of state.instapicPosts) if (ageOf(post.week) <= 14) admire(post, week);
  payOut(week);
}

/**
 * Without a week, something counts as made in week 0, so it is as old as the career.
 */
const ageOf = (week: number | null | undefined): number => state.week - (week ?? 0);
/**
 * The limit is included: 4 covers this week and the four before it.
 */
const countRecent = (posts: readonly { week: number }[], weeks: number): number =>
  posts.filter(({ week }) => ageOf(week) <= weeks).length;
const recentPosts = (): number =>
  countRecent(
    state.posts.filter(({ isPlayer }) => isPlayer).map(({ week = 0 }) => ({ week })),
    4,
  );

/** Who is active is followed for it; who is not only for the music. */
function followers(
  app: 'chirp' | 'instapic' | 'cliptok',
  posts: number,
  perPost: number,
  perBuzz: number,
  { streamMillions, buzzSqrt }: Week,
): number {
  // For example, two Chirp posts and a `buzzSqrt` of 10 bring 2 * 60 + 10 * 5 = 170 followers, in
  // addition to those from streams. Without posts, buzz doesn't count at all.
  const { stream, idle } = SOCIAL_CONVERSION[app];
  if (posts === 0) return Math.floor(streamMillions * idle);
  return Math.floor(streamMillions * stream + posts * perPost + buzzSqrt * perBuzz);
}

/** Subscribers follow the views, never more than fans would; they don't leave. */
function subscribe(week: Week): void {
  const views = state.videos.reduce((sum, video) => sum + video.views, 0);
  // A fifth of the gap is closed in a week. With 1,000,000 views and 10,000 fans, the target is
  // the smaller of 8,000 and 4,500, so 2,000 subscribers grow by 500. The minimum of 1 closes a
  // small gap, too.
  const target = Math.min(Math.floor(views * 0.008), Math.floor(state.fans * 0.45));
  if (target <= state.ytSubscribers) return;
  const growth = Math.max(1, Math.floor((target - state.ytSubscribers) * 0.2));
  state.ytSubscribers += growth;
  if (growth > 50 && state.videos.some(({ releasedWeek }) => releasedWeek === state.week)) {
    log(week, 'cost', `📺 New VidTube upload pulled in +${formatCompact(growth)} subscribers`);
  }
}

function followOnClipTok(week: Week): void {
  const clips = state.tiktokVideos.filter(({ releasedWeek }) => ageOf(releasedWeek) <= 8).length;
  const base = followers('cliptok', clips, 300, 10, week);
  const isViral = chance(SOCIAL_CONVERSION.cliptok.viralChance);
  const growth = Math.floor(isViral ? base * uniform(4, 10) : base);
  state.cliptokFollowers = Math.floor(state.cliptokFollowers + growth);
  // The multiplied followers are kept in any case, but buzz and the message need a recent clip and
  // a base above 50.
  if (!isViral || base <= 50 || clips === 0) return;
  state.buzz += BUZZ_INJECT.viral;
  const talk = week.isBuzzFrozen ? '' : ' · buzz surging';
  log(week, 'social', `🎵 ClipTok blew up your sound! +${formatCompact(growth)} followers${talk}`);
}

function engage(post: ChirpPost): void {
  const age = ageOf(post.week);
  // The first three weeks come from the list. After that the power takes over, 0.55 ** 3 = 0.166
  // in week 3, until 0.025 is the floor from week 7 on.
  const decay = [1, 0.48, 0.23][age] ?? Math.max(0.025, 0.55 ** age);
  const { stats } = post;
  const reach = post.isPlayer ? ownReach(decay) : othersReach(stats.views, decay);
  stats.views += reach.views;
  stats.likes += reach.likes;
  stats.reposts += Math.floor(reach.likes * reach.reposts);
  stats.comments += Math.floor(reach.likes * reach.comments);
}

function ownReach(decay: number) {
  const { chirpFollowers, fans, listeners, buzz, songs } = state;
  // The 80 lets even an unknown artist be seen by somebody.
  const audience = Math.max(chirpFollowers, fans * 0.08, listeners * 0.025, 80);
  // Buzz at most multiplies views by 3.5: a buzz of 36,100 has the root 190 and doubles them.
  const momentum = 1 + Math.min(2.5, Math.sqrt(buzz) / 190);
  // A release week that is missing or 0 becomes -9, so that such a song isn't taken for news in
  // the first weeks of a career.
  const hasNews = songs.some((song) => isReleased(song) && ageOf(releaseWeekOf(song) || -9) <= 1);
  const views = audience * uniform(0.08, 0.22) * decay * momentum * (hasNews ? 1.35 : 1);
  const likeRate = Math.min(0.11, 0.025 + uniform(0, 0.045) + Math.min(0.025, buzz / 200_000));
  const seen = Math.max(4, Math.floor(views));
  // Views and likes are counts, but reposts and comments are shares of the likes, which `engage`
  // multiplies out.
  return {
    views: seen,
    likes: Math.max(1, Math.floor(seen * likeRate)),
    reposts: uniform(0.07, 0.2),
    comments: uniform(0.025, 0.1),
  };
}

/** Other accounts keep an audience of their own. */
function othersReach(seenSoFar: number, decay: number) {
  // A post without views starts as if it had 1,000. One with 50,000 gains 300 to 900 while it is
  // new.
  const views = Math.floor(Math.max(100, seenSoFar || 1_000) * uniform(0.006, 0.018) * decay);
  return { views, likes: Math.floor(views * uniform(0.025, 0.06)), reposts: 0.12, comments: 0.06 };
}

function watchVideos(week: Week): void {
  const byId = new Map(state.songs.map((song) => [String(song.id), song]));
  // A later entry replaces an earlier one with the same key, so the reversed list makes the first
  // song with a title win. Titles are only used if the id finds nothing.
  const byTitle = new Map([...state.songs].reverse().map((song) => [song.title, song]));
  const { streamPerSong } = getLevelCeilings();
  for (const video of state.videos) {
    if (ageOf(video.releasedWeek) > 260) continue;
    const song = byId.get(String(video.songId)) ?? byTitle.get(video.title);
    const views = newViews(video, song, streamPerSong, week);
    video.views += views;
    video.likes += Math.floor(views * 0.055);
    // This comes after the new views are added, so the week that crosses the limit already pays,
    // and for its whole views: from 9,000 to 11,000 it earns 2 * 3.5 = 7.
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
  // The history counts videos of any age, also those that were skipped above because they are too
  // old.
  const total = (of: (video: MusicVideo) => number) =>
    state.videos.reduce((sum, video) => sum + of(video), 0);
  addNewest('ytAnalyticsHistory', {
    week: state.week,
    views: total(({ views }) => views),
    revenue: total(({ revenue }) => revenue),
    subs: Math.floor(state.fans * 0.4),
  });
}

/** Videos live long, and ever more quietly. */
export function videoDecay(age: number): number {
  // Each test checks just the upper end of its range, so the order matters. From week 9 on, a
  // fixed percentage is lost each week: week 10 gives 0.18 * 0.97 ** 2 = 0.169, and week 30 gives
  // 0.08 * 0.985 ** 6 = 0.073.
  if (age <= 0) return 1;
  if (age <= 1) return 0.6;
  if (age <= 3) return 0.35;
  if (age <= 8) return 0.18;
  if (age <= 24) return Math.max(0.08, 0.18 * 0.97 ** (age - 8));
  if (age <= 52) return Math.max(0.04, 0.08 * 0.985 ** (age - 24));
  return Math.max(0.015, 0.04 * 0.997 ** (age - 52));
}

/**
 * Two limits apply: one for the week, from the level and the kind of hit, and one for the video's
 * whole life, if its song is known. A song with 1,000,000 streams and a video at 650,000 views
 * leaves room for 50,000 more.
 */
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
  // Beyond the cap, views land at 85 to 100% of it, so that big videos don't all show the same
  // number.
  const views = Math.max(0, drawn > cap ? Math.floor(cap * uniform(0.85, 1)) : drawn);
  // A video is never seen by more than most of those who know the song.
  return song ? Math.min(views, Math.max(0, Math.floor(song.streams * 0.7) - video.views)) : views;
}

function watchClip(clip: ClipTokVideo, week: Week): void {
  const age = ageOf(clip.releasedWeek);
  const decay =
    age <= 0
      ? 1
      : age <= 1
        ? 0.75
        : age <= 3
          ? 0.45
          : age <= 6
            ? 0.2
            : Math.max(0.04, 0.2 * 0.75 ** (age - 6));
  const luck = uniform(0, 1);
  // One clip in 25 takes off, about one in six does well, and the rest stay at or below the normal
  // reach.
  const algorithm = luck > 0.96 ? uniform(5, 15) : luck > 0.8 ? uniform(1.5, 2.5) : uniform(0.4, 1);
  // With no followers, streams or buzz, this is still 120 + 200 = 320.
  const pull = week.calcClipTokFollowers * 0.08 + week.streamMillions * 8_000 + week.buzzSqrt * 120 + 200;
  const views = Math.floor(pull * decay * algorithm);
  clip.views += views;
  clip.likes += Math.floor(views * 0.12);
  clip.comments += Math.floor(views * 0.015);
  clip.shares += Math.floor(views * 0.03);
  const revenue = (views / 1_000) * 0.3;
  state.monthlyClipTokRevenue += revenue;
  week.socialEarnings += revenue;
}

function admire(post: InstapicPost, week: Week): void {
  const age = ageOf(post.week);
  const decay =
    age <= 0 ? 1 : age <= 1 ? 0.65 : age <= 3 ? 0.4 : age <= 6 ? 0.22 : Math.max(0.05, 0.72 ** (age - 6));
  const followers = week.calcInstapicFollowers;
  // The logarithm lets the rate itself grow with the account: about 4 for 10,000 followers. The
  // minimum of 10 keeps it above 1 for tiny ones.
  const rate = uniform(0.03, 0.11) * decay * Math.log10(Math.max(followers, 10) + 1);
  const likes = Math.max(1, Math.floor(followers * rate * 0.12 + week.buzzSqrt * 3));
  post.likes += likes;
  post.views += Math.floor(likes * uniform(8, 18));
  post.reach = Math.max(post.reach ?? 0, post.views);
  // Comments are stored twice. The higher count is continued, and both places agree again after
  // the next line.
  post.comments = Math.max(post.comments ?? 0, post.stats?.comments ?? 0) + Math.floor(likes * 0.04);
  post.stats = { likes: post.likes, views: post.views, comments: post.comments };
}

function payOut(week: Week): void {
  // Rounding the sum once loses less than rounding each video and clip. The monthly counters keep
  // the fractions. `|| 0` turns NaN into 0, so it can't spread into the lifetime total.
  week.socialEarnings = Math.floor(week.socialEarnings) || 0;
  state.lifetimeSocialRevenue = state.lifetimeSocialRevenue + week.socialEarnings;
  if (week.socialEarnings === 0) return;
  log(week, 'info', `Social Revenue: +$${formatCompact(week.socialEarnings)}`);
  book('Socials', week.socialEarnings);
}
