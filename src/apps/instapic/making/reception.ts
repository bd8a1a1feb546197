import { seeded, uniform, whole } from '../../../core/chance';
import { count } from '../../../core/numbers';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';

type Counts = Required<
  Pick<InstapicPost, 'likes' | 'comments' | 'saves' | 'reach' | 'reposts' | 'shares' | 'engagement'>
>;

/** The first likes of a new post. */
export function firstLikes(): number {
  const likes = Math.floor(count(state.instapicFollowers) * uniform(0.01, 0.04));
  return likes < 5 ? whole(2, 11) : likes;
}

/** The reactions to a post with so many likes. Reposts and shares follow from its id and caption, not from luck. */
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

/** If only followers see a post, fewer people react to it. */
function amongFollowers({ likes, comments, saves, reach }: Counts): Partial<Counts> {
  const part = (people: number) => Math.round(0.7 * people);
  const fewer = { likes: part(likes), comments: part(comments), saves: part(saves) };
  return { ...fewer, reach: Math.min(reach, Math.max(fewer.likes, count(state.instapicFollowers))) };
}
