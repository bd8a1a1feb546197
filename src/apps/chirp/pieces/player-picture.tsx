import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { Avatar } from '../../../ui/avatar';

/** The player as they look today. */
export const PlayerPicture = ({ size, ring }: { size?: number; ring?: boolean }) => (
  <Avatar name={getPlayerPlatformName()} picture={getPlayerPlatformAvatar()} size={size} ring={ring} />
);
