import { seeded, uniform, whole } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';

type Counts = Required<
  Pick<InstapicPost, 'likes' | 'comments' | 'saves' | 'reach' | 'reposts' | 'shares' | 'engagement'>
>;

/** What the player has shared by hand this week: posts of campaigns and the manager take nothing from it. */
const sharedThisWeek = (): number =>
  state.instapicPosts.filter(({ week, igAudience }) => week === state.week && igAudience).length;

/** How many followers like the next post. They have a like for each week: several posts divide it. */
export function likesOfNext(): number {
  const likes = Math.floor(count(state.instapicFollowers) * (0.01 + uniform(0, 0.03)));
  const all = likes < 5 ? whole(2, 11) : likes;
  return Math.max(1, Math.floor(all / (1 + sharedThisWeek())));
}

/** What people do with a post that so many like. The same post is always passed on by as many. */
export function receptionOf(
  likes: number,
  post: Pick<InstapicPost, 'id' | 'caption' | 'igAudience'>,
): Counts {
  const comments = Math.floor(likes * (0.018 + uniform(0, 0.035)));
  const saves = Math.floor(likes * (0.025 + uniform(0, 0.055)));
  const reach = Math.max(likes, Math.floor(likes * (5 + uniform(0, 10))));
  const draw = seeded(`${post.id}${post.caption}`);
  const reposts = Math.floor(likes * (0.006 + 0.012 * draw()));
  const shares = Math.floor(likes * (0.018 + 0.025 * draw()));
  const engagement = Number((((likes + comments + reposts + shares + saves) / reach) * 100).toFixed(2));
  const all = { likes, comments, saves, reach, reposts, shares, engagement };
  return post.igAudience === 'followers' ? { ...all, ...amongFollowers(all) } : all;
}

/** Nobody else comes across it. */
function amongFollowers({ likes, comments, saves, reach }: Counts): Partial<Counts> {
  const part = (people: number) => Math.round(0.7 * people);
  const fewer = { likes: part(likes), comments: part(comments), saves: part(saves) };
  return { ...fewer, reach: Math.min(reach, Math.max(fewer.likes, count(state.instapicFollowers))) };
}
