/*
 * Looks up communities, keeps their feeds alive and records which ones the player has joined.
 * communityOf gives the player's own and the listed communities the same shape, so that
 * fillCommunity can work on either. It shares the posts array instead of copying it, and what
 * fillCommunity adds therefore lasts: in the career for the player's own, in listedPosts for the
 * others.
 */
import { worded } from '../../../common/worded';
import { pick, whole } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import type { CommunityPost, OwnedCommunity } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { getRandomLocalPFP } from '../../../data/pictures';
import { FAKE_COMMUNITIES, MEMBERS_TEXTS } from './communities.data';

/** The player's own community is opened with this id. */
export const OWN = 'my';

export interface Community extends Omit<OwnedCommunity, 'restricted'> {
  id: string;
}

/** Posts in the listed communities aren't stored with the career. */
const listedPosts = careerMemory<Record<string, CommunityPost[]>>(() => ({}));

export function communityOf(id: string): Community | null {
  if (id === OWN) return state.myCommunity && { id, ...state.myCommunity };
  const listed = FAKE_COMMUNITIES.find((each) => each.id === id);
  if (!listed) return null;
  // The first look at a community creates its array; later ones have to get the same array back,
  // or its posts would be lost.
  listedPosts.value[id] ??= [];
  return { ...listed, posts: listedPosts.value[id] };
}

export const isJoined = (id: string): boolean => state.joinedCommunities.includes(id);

/**
 * A feed with 5 posts or more is left alone. One with 3 gets 7 new ones, which makes 10.
 */
const QUIET = 5;
const LIVELY = 10;

/** Members write new posts if a community has become quiet. The most liked posts then come first. */
export function fillCommunity({ name, posts }: Community): void {
  if (posts.length >= QUIET) return;
  posts.push(...generateFakeCommunityPosts(name, LIVELY - posts.length));
  posts.sort((one, other) => other.likes - one.likes);
  updateUI();
}

const generateFakeCommunityPosts = (community: string, count: number): CommunityPost[] =>
  Array.from({ length: count }, () => {
    // Names are drawn independently, so two posts may bear the same one. Banning goes by name and
    // then removes both.
    const user = `User${whole(0, 9_998)}`;
    return {
      user,
      handle: user.toLowerCase(),
      text: worded(pick(MEMBERS_TEXTS)!, { community, artist: state.name }),
      likes: whole(0, 499),
      isAdmin: false,
      pfp: getRandomLocalPFP(),
    };
  });

/** Joins a listed community, or leaves it. */
export function toggleJoinCommunity(id: string): void {
  // Noted before the list changes, because the message below depends on how it was.
  const wasJoined = isJoined(id);
  state.joinedCommunities = wasJoined
    ? state.joinedCommunities.filter((joined) => joined !== id)
    : [...state.joinedCommunities, id];
  updateUI();
  if (wasJoined) showToast('Left', 'You left the community.');
  else showToast('Joined', 'You joined the community!', 'success');
}
