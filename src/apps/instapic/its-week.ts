import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import type { InstapicPost } from '../../core/record/social';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { ageOf, newFollowers } from '../../sim/week/apps-week';
import { log, type Week } from '../../sim/week/week';

export function likeOnInstapic(week: Week): void {
  const posts = state.instapicPosts.filter(({ week: posted }) => ageOf(posted) <= 4).length;
  const growth = newFollowers('instapic', { posts, perPost: 150, perBuzz: 7 }, week);
  state.instapicFollowers += growth;
  for (const post of state.instapicPosts) if (ageOf(post.week) <= 14) like(post, week);
}

/** Luck decides how many of the followers like a photo in a week. It is a number between these two. */
const RATES = [0.03, 0.11] as const;
const USUAL = (RATES[0] + RATES[1]) / 2;
/**
 * The weekly review mentions a post only if it got so many times the usual likes since it was shared, and enough of
 * them to be proud of.
 */
const FAR_BETTER = 1.5;
const WORTH_TELLING = 1_000;

function like(post: InstapicPost, week: Week): void {
  const followers = week.calcInstapicFollowers;
  const luck = uniform(...RATES);
  const rate = luck * decay(ageOf(post.week)) * Math.log10(Math.max(followers, 10) + 1);
  const likes = Math.max(1, Math.floor(followers * rate * 0.12 + week.buzzSqrt * 3));
  post.likes += likes;
  post.views += Math.floor(likes * uniform(8, 18));
  post.reach = Math.max(post.reach ?? 0, post.views);
  post.comments = Math.max(post.comments ?? 0, post.stats?.comments ?? 0) + Math.floor(likes * 0.04);
  post.stats = { likes: post.likes, views: post.views, comments: post.comments };
  // Posts by the manager and by campaigns have no audience. The player didn't share them, so they aren't mentioned.
  const isShared = post.igAudience !== undefined && ageOf(post.week) === 0;
  if (isShared && luck > USUAL * FAR_BETTER && likes >= WORTH_TELLING) tellOf(post, likes, week);
}

function tellOf({ id }: InstapicPost, likes: number, week: Week): void {
  log(
    week,
    'social',
    sentence`📸 Your photo got ${formatCompact(likes)} more likes after you shared it, over 50% above your usual`,
  );
  week.weeklyEventsLog.at(-1)!.leadsTo = () => open('openInstapicPost', { id });
}

function decay(age: number): number {
  if (age <= 0) return 1;
  if (age <= 1) return 0.65;
  if (age <= 3) return 0.4;
  return age <= 6 ? 0.22 : Math.max(0.05, 0.72 ** (age - 6));
}
