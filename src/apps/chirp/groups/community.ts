import { pick, whole } from '../../../core/chance';
import { updateUI } from '../../../core/page';
import type { CommunityPost, OwnedCommunity } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { FAKE_COMMUNITIES, memberTexts } from './communities.data';

/** The id under which the player's own community is opened. */
export const OWN = 'my';

export interface Community extends Omit<OwnedCommunity, 'restricted'> {
  id: string;
}

/** What members of the listed communities write is not stored with the career. */
const listedPosts = careerMemory<Record<string, CommunityPost[]>>(() => ({}));

export function communityOf(id: string): Community | null {
  if (id === OWN) return state.myCommunity && { id, ...state.myCommunity };
  const listed = FAKE_COMMUNITIES.find((each) => each.id === id);
  if (!listed) return null;
  listedPosts.value[id] ??= [];
  return { ...listed, posts: listedPosts.value[id] };
}

export const isJoined = (id: string): boolean => state.joinedCommunities.includes(id);

const QUIET = 5;
const LIVELY = 10;

/** Members write where it has become quiet, and where they may; the most liked posts come first then. */
export function fillCommunity({ id, name, posts }: Community): void {
  if (posts.length >= QUIET || (id === OWN && state.myCommunity?.restricted)) return;
  posts.push(...generateFakeCommunityPosts(name, LIVELY - posts.length));
  posts.sort((one, other) => other.likes - one.likes);
  updateUI();
}

export function generateFakeCommunityPosts(contextName: string, count: number): CommunityPost[] {
  return Array.from({ length: count }, () => {
    const user = `User${whole(0, 9_998)}`;
    return {
      user,
      handle: user.toLowerCase(),
      text: pick(memberTexts(state.name, contextName)),
      likes: whole(0, 499),
      isAdmin: false,
      pfp: '',
    };
  });
}
