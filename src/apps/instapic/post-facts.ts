import { sameId } from '../../core/ids';
import { count } from '../../core/numbers';
import type { InstapicPost } from '../../core/record/social';
import { state } from '../../core/state';

/** In letters. */
export const LONGEST_CAPTION = 2_200;

export const postWith = (id: InstapicPost['id']): InstapicPost | undefined =>
  state.instapicPosts.find((post) => sameId(post.id, id));

/** Posts that are not archived, newest first. */
export const shownPosts = (): InstapicPost[] => state.instapicPosts.filter(({ igArchived }) => !igArchived);

export const photosOf = ({ img, images }: Pick<InstapicPost, 'img' | 'images'>): string[] => {
  const several = (images ?? []).filter((photo) => photo !== null && photo !== '') as string[];
  return several.length > 0 ? several : img ? [img] : [];
};

/** How many people have seen a post. A new post has reached people before its views are first counted. */
export const seenBy = ({ views, stats, reach }: InstapicPost): number =>
  count(views) || count(stats?.views) || count(reach);

export const isMagazine = ({ id, mediaKey = '' }: InstapicPost): boolean =>
  String(id).startsWith('maginsta_') || mediaKey.startsWith('magazine_');

/** Posters, magazine covers and dance artwork are shown whole, because they have text near their edges. */
export function isPrinted(post: InstapicPost): boolean {
  const { id, projectId, campaignId } = post;
  if (isMagazine(post) || String(id).startsWith('albuminsta_')) return true;
  if (campaignId === undefined) return projectId !== undefined;
  return state.danceChallenges.some((dance) => sameId(dance.id, campaignId));
}

const MOST = 18;

/** The newest posts. Among them, the pinned ones come first, from the oldest to the newest. */
export function gridPosts(): InstapicPost[] {
  const posts = shownPosts().slice(0, MOST);
  const pinned = posts.filter(({ igPinned }) => igPinned).reverse();
  return [...pinned, ...posts.filter(({ igPinned }) => !igPinned)];
}
