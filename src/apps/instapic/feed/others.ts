import { chance, uniform, whole } from '../../../core/chance';
import type { InstapicPost } from '../../../core/record/social';
import { state } from '../../../core/state';
import { getRandomLocalCover } from '../../../data/pictures';
import { faceOf } from '../../../world/artists/account-picture';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { CAPTIONS } from './others.data';

/** A post by another artist in the home feed. It is never stored. */
export interface OthersPost {
  id: number;
  artist: string;
  face: string;
  img: string;
  caption: string;
  likes: number;
  week: number;
  isVerified: boolean;
}

/**
 * Random posts by other artists. Call it only when the feed is opened: every call finds other ones, which would replace
 * those that the player is looking at.
 */
export function someOthers(count: number): OthersPost[] {
  const nextArtist = dealing(FAKE_ARTISTS);
  const nextCaption = dealing(CAPTIONS);
  return Array.from({ length: FAKE_ARTISTS.length > 0 ? count : 0 }, () => {
    const artist = nextArtist();
    return {
      id: uniform(0, 1),
      artist,
      face: faceOf({ name: artist }),
      img: getRandomLocalCover(),
      caption: nextCaption(),
      likes: whole(0, 49_999),
      week: state.week - whole(0, 7),
      isVerified: chance(0.4),
    };
  });
}

/** Draws from all of them in random order before one comes again. */
function dealing(all: readonly string[]): () => string {
  let left: string[] = [];
  return () => {
    if (left.length === 0) left = [...all];
    return left.splice(whole(0, left.length - 1), 1)[0] ?? '';
  };
}

type FeedEntry = { own: InstapicPost } | { other: OthersPost };

/**
 * The home feed: a post by somebody else after every second one of the player, and as many more as a short feed needs.
 * They are as old as the post above them.
 */
export function feedOf(
  posts: readonly InstapicPost[],
  others: readonly OthersPost[],
  least: number,
): FeedEntry[] {
  const between = others.values();
  const feed: FeedEntry[] = [];
  const addOther = (fields?: Partial<OthersPost>) => {
    const { value } = between.next();
    if (value) feed.push({ other: { ...value, ...fields } });
    return value;
  };
  for (const [place, own] of posts.entries()) {
    feed.push({ own });
    if (place % 2 === 1) addOther({ week: own.week });
  }
  while (feed.length < least && addOther());
  return feed;
}
