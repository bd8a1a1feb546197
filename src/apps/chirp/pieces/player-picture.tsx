/*
 * Draws the player's avatar, with name and picture read from the profile on each render.
 */
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { Avatar } from '../../../ui/avatar';

export const PlayerPicture = ({ size, ring }: { size?: number; ring?: boolean }) => (
  <Avatar name={getPlayerPlatformName()} picture={getPlayerPlatformAvatar()} size={size} ring={ring} />
);
