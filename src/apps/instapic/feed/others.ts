import { chance, pick, uniform, whole } from '../../../core/chance';
import { state } from '../../../core/state';
import { getRandomLocalCover } from '../../../data/pictures';
import { faceOf } from '../../../world/artists/account-picture';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { CAPTIONS } from './others.data';

/** A post by another artist, which fills up a short home feed. It is never stored. */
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
  const artists = [...FAKE_ARTISTS];
  const captions: string[] = [...CAPTIONS];
  const take = (list: string[]) => list.splice(list.indexOf(pick(list)!), 1)[0] ?? '';
  return Array.from({ length: Math.min(count, artists.length) }, () => {
    const artist = take(artists);
    return {
      id: uniform(0, 1),
      artist,
      face: faceOf({ name: artist }),
      img: getRandomLocalCover(),
      caption: take(captions),
      likes: whole(0, 49_999),
      week: state.week - whole(0, 7),
      isVerified: chance(0.4),
    };
  });
}
