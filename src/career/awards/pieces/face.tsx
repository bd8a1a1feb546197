import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import type { SeasonNominee } from '../../../core/record/stage';
import { Avatar } from '../../../ui/avatar';
import { artistPortrait } from '../../../world/artists/account-picture';

export const nameOf = ({ isPlayer, artist }: SeasonNominee): string =>
  isPlayer ? getPlayerPlatformName() : artist || 'Nominee';

/** The title of the nominated work in quotes. Empty if the artist is nominated. */
export function workOf({ title, artist, isPlayer }: SeasonNominee): string {
  if (!title || title === artist || (isPlayer && title === getPlayerPlatformName())) return '';
  return title.startsWith('"') ? title : `“${title}”`;
}

/** The picture of a nominee. */
export function Face({ of, size, class: look }: { of: SeasonNominee; size: number; class?: string }) {
  const picture = of.isPlayer ? getPlayerPlatformAvatar() : (artistPortrait('', of.artist) ?? of.img);
  return <Avatar name={nameOf(of)} picture={picture} size={size} class={look} />;
}

/** The picture of a nominee, with their name and work. */
export const Nominee = ({ of, size }: { of: SeasonNominee; size: number }) => (
  <>
    <Face of={of} size={size} />
    <span class="min-w-0 flex-1">
      <b dir="auto" class="block font-[650] leading-tight">
        {nameOf(of)}
      </b>
      <span dir="auto" class="small block">
        {workOf(of)}
      </span>
    </span>
  </>
);
