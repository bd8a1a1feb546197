import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { Avatar } from '../../../ui/avatar';
import css from '../instapic.module.css';

interface FaceProps {
  name?: string;
  picture?: string;
  size: number;
  /** In the light of a story, or in a grey ring where there could be one. */
  ring?: 'story' | 'none';
}

/** Somebody on Instapic: the player, where nobody is named. */
export function Face({
  name = getPlayerPlatformName(),
  picture = getPlayerPlatformAvatar(),
  size,
  ring,
}: FaceProps) {
  const face = <Avatar name={name} picture={picture} size={size} />;
  return ring ? <span class={ring === 'story' ? css.ring : css.noRing}>{face}</span> : face;
}
