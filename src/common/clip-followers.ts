import { count } from '../core/numbers';
import { state } from '../core/state';

/** The follower count on the player's ClipTok profile. It is estimated from the fans until followers are counted. */
export const clipTokFollowers = (): number =>
  count(state.cliptokFollowers) || Math.floor(count(state.fans) * 1.2);

/** Adds followers. The first ones are added to the estimate, so that the count on the profile never drops. */
export function gainClipTokFollowers(people: number): void {
  const more = Math.floor(count(people));
  if (more > 0) state.cliptokFollowers = clipTokFollowers() + more;
}
