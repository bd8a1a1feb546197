import { timeAgo } from '../../../common/time-ago';
import { whole } from '../../../core/chance';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { chartCover, getRandomLocalCover } from '../../../data/pictures';
import { sentence } from '../../../i18n/sentence';
import { faceOf } from '../../../world/artists/account-picture';

/** One picture of a story. */
export interface Frame {
  picture: string;
  /** How long ago it was posted. Empty if that is unknown. */
  age: string;
}

/** Stories without a photo show one of these first covers, chosen by their id. */
const FIRST_COVERS = 32;

/** The player's stories, newest first. */
export const ownFrames = (): Frame[] =>
  state.instapicStories.length === 0
    ? [{ picture: getPlayerPlatformAvatar(), age: '' }]
    : state.instapicStories
        .map(({ id, img, week }) => ({
          picture: img || chartCover((Math.floor(id) % FIRST_COVERS) + 1),
          age: week === undefined ? '' : timeAgo(week),
        }))
        .reverse();

/**
 * The story of another artist: their portrait first, then random pictures. Call it only when the story is opened,
 * because every call finds other pictures.
 */
export const framesOf = (artist: string): Frame[] =>
  Array.from({ length: whole(1, 3) }, (_, place) => ({
    picture: place === 0 ? faceOf({ name: artist }) : getRandomLocalCover(),
    age: place === 0 ? 'Just now' : sentence`${2 * place}h ago`,
  }));
