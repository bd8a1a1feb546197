import { gainClipTokFollowers } from '../../common/clip-followers';
import { chance, uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { orNothing } from '../../core/or-nothing';
import type { ClipTokVideo } from '../../core/record/social';
import { state } from '../../core/state';
import { MODEL_CONFIG } from '../../sim/model/model-config.data';
import { ageOf, newFollowers } from '../../sim/week/apps-week';
import { log, type Week } from '../../sim/week/week';

const { SOCIAL_CONVERSION, BUZZ_INJECT } = MODEL_CONFIG;

/** For this many weeks after it was posted, a clip still wins new followers. */
const WEEKS_FOLLOWED = 8;
/** After this many weeks, nobody watches a clip any more. */
const WEEKS_WATCHED = 16;

const clipsOfLast = (weeks: number): ClipTokVideo[] =>
  state.tiktokVideos.filter((clip) => clip && ageOf(clip.releasedWeek) < weeks);

/** Adds the new followers of the week, and sometimes lets the artist's sound go viral. */
export function followOnClipTok(week: Week): void {
  const posts = clipsOfLast(WEEKS_FOLLOWED + 1).length;
  const base = newFollowers('cliptok', { posts, perPost: 300, perBuzz: 10 }, week);
  const isViral = chance(SOCIAL_CONVERSION.cliptok.viralChance);
  const growth = Math.floor(isViral ? base * uniform(4, 10) : base);
  gainClipTokFollowers(growth);
  if (!isViral || base <= 50 || posts === 0) return;
  state.buzz += BUZZ_INJECT.viral;
  const talk = week.isBuzzFrozen ? '' : ' · buzz surging';
  log(week, 'social', `🎵 ClipTok blew up your sound! +${formatCompact(growth)} followers${talk}`);
}

/** Adds the views and the ad money of the week. */
export function watchClips(week: Week): void {
  for (const clip of clipsOfLast(WEEKS_WATCHED)) {
    orNothing(`The week of clip ${clip.id}`, () => watchClip(clip, week));
  }
}

function watchClip(clip: ClipTokVideo, week: Week): void {
  const luck = uniform(0, 1);
  const algorithm = luck > 0.96 ? uniform(5, 15) : luck > 0.8 ? uniform(1.5, 2.5) : uniform(0.4, 1);
  const pull = week.calcClipTokFollowers * 0.08 + week.streamMillions * 8_000 + week.buzzSqrt * 120 + 200;
  const views = Math.floor(pull * clipDecay(ageOf(clip.releasedWeek)) * algorithm);
  clip.views += views;
  clip.likes += Math.floor(views * 0.12);
  clip.comments += Math.floor(views * 0.015);
  clip.shares += Math.floor(views * 0.03);
  const revenue = (views / 1_000) * 0.3;
  state.monthlyClipTokRevenue += revenue;
  week.socialEarnings += revenue;
}

function clipDecay(age: number): number {
  if (age <= 0) return 1;
  if (age <= 1) return 0.75;
  if (age <= 3) return 0.45;
  return age <= 6 ? 0.2 : Math.max(0.04, 0.2 * 0.75 ** (age - 6));
}
