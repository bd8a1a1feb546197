import { canonicalChirpHandle } from '../../common/accounts';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { drawnPicture } from '../../imaging/cards/chart-poster';
import { ownCoverIn } from './voices/chart-picture';

/**
 * The attached picture, if the post may show it. Others may only show the player's face or artwork in posts about the
 * player or that work.
 */
export function chirpRelevantPostImage(post: ChirpPost): string | null {
  const { postImg } = post;
  if (!postImg) return null;
  const ownCover = ownCoverIn(postImg);
  if (ownCover !== undefined) return ownCover;
  return isRelevant(postImg, post) ? drawnPicture(postImg) : null;
}

function isRelevant(picture: string, { isPlayer, text }: ChirpPost): boolean {
  if (isPlayer || mentionsPlayer(text.toLowerCase())) return true;
  const pictured = [...state.songs, ...state.projects].filter((work) => work.coverArt === picture);
  if (pictured.length === 0 && picture !== state.avatar) return true;
  return pictured.some(({ title }) => title && text.toLowerCase().includes(title.toLowerCase()));
}

function mentionsPlayer(text: string): boolean {
  const name = state.name.toLowerCase();
  return (
    name !== '' && (text.includes(name) || text.includes(`@${canonicalChirpHandle(name).toLowerCase()}`))
  );
}
