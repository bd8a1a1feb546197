import { addPostToFeed } from '../../../common/posts';
import { conversationIn } from '../../../common/read-lately';
import { pick, whole } from '../../../core/chance';
import { state } from '../../../core/state';
import type { Festival } from '../catalogue.data';
import type { NightTier } from '../desk/night-article';
import { FESTIVAL_TALK } from './talk.data';

/** An ordinary night is over when it is over. */
const POSTS: Partial<Record<NightTier, number>> = { noshow: 3, disaster: 3, flat: 2, legendary: 3 };

/** Some of those who were there post about it: no two of them the same, and first what nobody has said lately. */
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
