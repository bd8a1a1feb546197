/*
 * Gives Instapic its weekly growth: first followers for the account, then likes and the figures
 * that follow from them for posts up to 14 weeks old.
 */
import { uniform } from '../../core/chance';
import type { InstapicPost } from '../../core/record/social';
import { state } from '../../core/state';
import { ageOf, newFollowers } from '../../sim/week/apps-week';
import type { Week } from '../../sim/week/week';

export function likeOnInstapic(week: Week): void {
  const posts = state.instapicPosts.filter(({ week: posted }) => ageOf(posted) <= 4).length;
  const growth = newFollowers('instapic', { posts, perPost: 150, perBuzz: 7 }, week);
  state.instapicFollowers += growth;
  for (const post of state.instapicPosts) if (ageOf(post.week) <= 14) like(post, week);
}

function like(post: InstapicPost, week: Week): void {
  const followers = week.calcInstapicFollowers;
  // Taking at least 10 followers keeps the logarithm above 1, even for an account with none.
  const rate = uniform(0.03, 0.11) * decay(ageOf(post.week)) * Math.log10(Math.max(followers, 10) + 1);
  const likes = Math.max(1, Math.floor(followers * rate * 0.12 + week.buzzSqrt * 3));
  post.likes += likes;
  post.views += Math.floor(likes * uniform(8, 18));
  // Reach can't fall, nor end up below the views.
  post.reach = Math.max(post.reach ?? 0, post.views);
  post.comments = Math.max(post.comments ?? 0, post.stats?.comments ?? 0) + Math.floor(likes * 0.04);
  // Built last, so that the copy holds this week's totals.
  post.stats = { likes: post.likes, views: post.views, comments: post.comments };
}

function decay(age: number): number {
  if (age <= 0) return 1;
  if (age <= 1) return 0.65;
  if (age <= 3) return 0.4;
  return age <= 6 ? 0.22 : Math.max(0.05, 0.72 ** (age - 6));
}
