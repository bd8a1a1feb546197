/*
 * Draws the picture of whoever does a job on a song, taking hired people's faces from a map built
 * once, when the module loads.
 */
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import { Avatar } from '../../ui/avatar';
import { facesAtWork } from '../../world/artists/faces';
import { ROSTERS } from './new-session';

/**
 * Matches "Drum Pack" and "Drum Pack 2", but not "Drum Packard".
 */
const isPack = ({ name }: { name: string }) => / Pack\b/.test(name);

const crew = Object.values(ROSTERS)
  .flat()
  .filter((each) => each.cost > 0 && !isPack(each));
/**
 * The set keeps a name that stands in several rosters from being passed twice.
 */
const faces = facesAtWork([...new Set(crew.map(({ name }) => name))]);

/** Somebody who works on a song. What costs nothing, the player does. */
export const CrewFace = ({ of, size }: { of: { name: string; cost: number }; size: number }) =>
  of.cost > 0 ? (
    <Avatar name={of.name} picture={faces.get(of.name)} size={size} square={isPack(of)} />
  ) : (
    <Avatar name={getPlayerPlatformName()} picture={getPlayerPlatformAvatar()} size={size} />
  );
