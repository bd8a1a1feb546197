import { addPostToFeed } from '../../../common/posts';
import { pick, whole } from '../../../core/chance';
import { state } from '../../../core/state';
import type { Festival } from '../catalogue.data';
import type { NightTier } from '../desk/night-article';
import { FESTIVAL_TALK } from './talk.data';

/** The number of posts by result. There are none about an ordinary night. */
const POSTS: Partial<Record<NightTier, number>> = { noshow: 3, disaster: 3, flat: 2, legendary: 3 };

/** Visitors post about the night. */
export function talkAboutNight({ short }: Festival, tier: NightTier): void {
  if (!(tier in FESTIVAL_TALK)) return;
  const lines: readonly string[] = FESTIVAL_TALK[tier as keyof typeof FESTIVAL_TALK];
  for (let posts = POSTS[tier] ?? 0; posts > 0; posts--) {
    const text = pick(lines)!
      .replaceAll('{name}', state.name || 'they')
      .replaceAll('{fest}', short);
    addPostToFeed(`ChirpUser_${whole(0, 9_998)}`, text);
  }
}
