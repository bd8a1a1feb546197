import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import type { SeasonNominee } from '../../../core/record/stage';
import { Avatar } from '../../../ui/avatar';
import { Icon } from '../../../ui/icon';
import { faceOf } from '../../../world/artists/account-picture';

export const nameOf = ({ isPlayer, artist }: SeasonNominee): string =>
  isPlayer ? getPlayerPlatformName() : artist || 'Nominee';

/** The title of the nominated work alone. On the night, the name of its artist is stored with it. */
export function workOf({ title, artist }: SeasonNominee): string {
  const end = `" — ${artist}`;
  return title.startsWith('"') && title.endsWith(end) ? title.slice(1, -end.length) : title;
}

interface FaceProps {
  of: SeasonNominee;
  size: number;
  /** Shown for the player instead of their current picture. */
  cover?: string | null;
  class?: string;
}

/** The picture of a nominee. */
export function Face({ of, size, cover, class: look = '' }: FaceProps) {
  const picture = of.isPlayer ? cover || getPlayerPlatformAvatar() : faceOf({ name: of.artist, img: of.img });
  if (!picture) {
    const shape = {
      width: `${size}px`,
      height: `${size}px`,
      borderRadius: '50%',
      fontSize: `${0.4 * size}px`,
    };
    return (
      <span class={`icon-tile ${look}`} style={shape}>
        <Icon name="user" />
      </span>
    );
  }
  return <Avatar name={nameOf(of)} picture={picture} size={size} square={Boolean(cover)} class={look} />;
}
