import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import type { SeasonNominee } from '../../../core/record/stage';
import { Avatar } from '../../../ui/avatar';
import { artistPortrait } from '../../../world/artists/account-picture';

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
export function Face({ of, size, cover, class: look }: FaceProps) {
  const picture = of.isPlayer
    ? cover || getPlayerPlatformAvatar()
    : (artistPortrait('', of.artist) ?? of.img);
  return <Avatar name={nameOf(of)} picture={picture} size={size} square={Boolean(cover)} class={look} />;
}
