import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { Avatar } from '../../../ui/avatar';
import css from '../instapic.module.css';

interface FaceProps {
  name?: string;
  picture?: string;
  size: number;
  /** A coloured ring if there is a story, a grey one if there is none. */
  ring?: 'story' | 'none';
}

/** A profile picture. Without a name, it is the player's. */
export function Face({
  name = getPlayerPlatformName(),
  picture = getPlayerPlatformAvatar(),
  size,
  ring,
}: FaceProps) {
  const face = <Avatar name={name} picture={picture} size={size} />;
  return ring ? <span class={ring === 'story' ? css.ring : css.noRing}>{face}</span> : face;
}
