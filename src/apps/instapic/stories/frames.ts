import { whole } from '../../../core/chance';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import { state } from '../../../core/state';
import { chartCover, getRandomLocalPFP } from '../../../data/pictures';

/** Stories without a photo show one of these first covers, chosen by their id. */
const FIRST_COVERS = 32;

/** The pictures of the player's stories, oldest first. */
export const ownFrames = (): string[] =>
  state.instapicStories.length === 0
    ? [getPlayerPlatformAvatar()]
    : state.instapicStories.map(({ id, img }) => img || chartCover((Math.floor(id) % FIRST_COVERS) + 1));

/**
 * The story of another artist: one to three random pictures. Call it only when the story is opened, because every call
 * finds other pictures.
 */
export const someFrames = (): string[] => Array.from({ length: whole(1, 3) }, getRandomLocalPFP);
