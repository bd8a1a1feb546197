import { canonicalChirpHandle } from '../../common/accounts';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';

/**
 * The attached picture, if the post may show it: others show the player's face or artwork only where they speak of
 * the player or of that very work.
 */
export function chirpRelevantPostImage({ postImg, isPlayer, text }: ChirpPost): string | null {
  if (!postImg) return null;
  if (isPlayer || mentionsPlayer(text.toLowerCase())) return postImg;
  const pictured = [...state.songs, ...state.projects].filter((work) => work.coverArt === postImg);
  if (pictured.length === 0 && postImg !== state.avatar) return postImg;
  const isNamed = pictured.some(({ title }) => title && text.toLowerCase().includes(title.toLowerCase()));
  return isNamed ? postImg : null;
}

function mentionsPlayer(text: string): boolean {
  const name = state.name.toLowerCase();
  return (
    name !== '' && (text.includes(name) || text.includes(`@${canonicalChirpHandle(name).toLowerCase()}`))
  );
}
