import { addPostToFeed } from '../../../common/posts';
import { conversationIn } from '../../../common/read-lately';
import { pick, whole } from '../../../core/chance';
import { state } from '../../../core/state';
import type { Festival } from '../catalogue.data';
import type { NightTier } from '../desk/night-article';
import { FESTIVAL_TALK } from './talk.data';

/** The number of posts by result. There are none about an ordinary night. */
const POSTS: Partial<Record<NightTier, number>> = { noshow: 3, disaster: 3, flat: 2, legendary: 3 };

/** Visitors post about the night. The posts all differ, and wordings that weren't used lately come first. */
export function talkAboutNight({ id, short }: Festival, tier: NightTier): void {
  if (!(tier in FESTIVAL_TALK)) return;
  let lines: readonly string[] = FESTIVAL_TALK[tier as keyof typeof FESTIVAL_TALK];
  const conversation = conversationIn(`night at ${id}, week ${state.week}`);
  for (let posts = POSTS[tier] ?? 0; posts > 0; posts--) {
    const fresh = conversation.newOf(lines);
    const line = pick(fresh.length > 0 ? fresh : lines)!;
    conversation.say(line);
    lines = lines.filter((each) => each !== line);
    const text = line.replaceAll('{name}', state.name || 'they').replaceAll('{fest}', short);
    addPostToFeed(`ChirpUser_${whole(0, 9_998)}`, text);
  }
}
