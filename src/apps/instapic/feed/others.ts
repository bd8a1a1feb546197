import { chance, pick, uniform, whole } from '../../../core/chance';
import { state } from '../../../core/state';
import { getRandomLocalCover, getRandomLocalPFP } from '../../../data/pictures';
import { FAKE_ARTISTS } from '../../../world/artists/pool';

/** A post by another artist in the home feed. It is never stored. */
export interface OthersPost {
  id: number;
  artist: string;
  face: string;
  img: string;
  likes: number;
  week: number;
  isVerified: boolean;
}

/**
 * Random posts by other artists. Call it only when the feed is opened: every call finds other ones, which would replace
 * those that the player is looking at.
 */
export const someOthers = (count: number): OthersPost[] =>
  Array.from({ length: count }, () => ({
    id: uniform(0, 1),
    artist: pick(FAKE_ARTISTS) ?? '',
    face: getRandomLocalPFP(),
    img: getRandomLocalCover(),
    likes: whole(0, 49_999),
    week: state.week - whole(0, 7),
    isVerified: chance(0.4),
  }));
