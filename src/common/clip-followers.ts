import { count } from '../core/numbers';
import { state } from '../core/state';

/** As many as follow the artist on ClipTok, by their profile there. Until anybody is counted it goes by the fans. */
export const clipTokFollowers = (): number =>
  count(state.cliptokFollowers) || Math.floor(count(state.fans) * 1.2);

/** More people follow. Whoever has read a figure on the profile never finds a lower one there afterwards. */
export function gainClipTokFollowers(people: number): void {
  const more = Math.floor(count(people));
  if (more > 0) state.cliptokFollowers = clipTokFollowers() + more;
}
