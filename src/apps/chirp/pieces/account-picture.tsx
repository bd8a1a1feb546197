/*
 * Wraps the shared `Avatar` for Chirp: one component gets name and picture from its caller and
 * styles them by tick, the other reads both from the player's profile.
 */
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { Avatar } from '../../../ui/avatar';
import type { TickKind } from '../ticks';
import css from './pieces.module.css';

interface AccountPictureProps {
  name: string;
  picture: string;
  size?: number;
  /** A gold tick makes the picture square, a silver one gives it a border. */
  tick?: TickKind | null;
}

export function AccountPicture({ name, picture, size = 42, tick }: AccountPictureProps) {
  // A blue tick, null and no tick all give an empty class and a picture that isn't square.
  const rim = tick === 'gold' ? css.goldRim : tick === 'silver' ? css.silverRim : '';
  return <Avatar name={name} picture={picture} size={size} square={tick === 'gold'} class={rim} />;
}

export const PlayerPicture = ({ size, ring }: { size?: number; ring?: boolean }) => (
  <Avatar name={getPlayerPlatformName()} picture={getPlayerPlatformAvatar()} size={size} ring={ring} />
);
